namespace Meta.BattlePass;

/// <summary>A level took 150 points in version 0, and takes 230 since: a season that runs keeps its levels.</summary>
sealed class WiderLevelsMigration(StatesSerializer serializer) : FirstMigration<QuestBattlePassState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<QuestBattlePassState>(text);
        state.points = int.CreateSaturating(state.points * 230L / 150);
        return serializer.Serialize(state);
    }
}

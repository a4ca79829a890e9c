namespace Data.Roulettes;

/// <summary>The first tasks about lucky things, and the seasons of the pass that follows them.</summary>
public sealed class ExtraItemQuestConfig : Definition, IDefinitionSingle
{
    public Lock? OpenLock { get; init; }
    public required QuestBattlePassConfig StartQuestBattlePassConfig { get; init; }

    /// <summary>They follow the first season, in turn and for ever.</summary>
    public required IReadOnlyList<QuestBattlePassConfig> RegularQuestBattlePassConfig { get; init; }
    public int RegularOfferShowAfterDayCount { get; init; }

    /// <summary>Each unit of it that is spent is a point.</summary>
    public required GameResourceBase ChallengeResource { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }
    public required IReadOnlyList<TaskBase> Tasks { get; init; }

    public required BattlePassShopData StartBattlePassShopData { get; init; }
    public required BattlePassShopData BattlePassShopData { get; init; }
    public required BattlePassShopData StartSuperBattlePassShopData { get; init; }
    public required BattlePassShopData SuperBattlePassShopData { get; init; }
    public required BattlePassShopData StartDoubleBattlePassShopData { get; init; }
    public required BattlePassShopData DoubleBattlePassShopData { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (RegularQuestBattlePassConfig.Count == 0) fault("no season follows the first");
    }
}

namespace Meta.Leaderboards;

/// <summary>Older saves do not know the place that the player last saw. It becomes his present one.</summary>
sealed class SupplyRunLeaderboardMigration(
    StatesSerializer serializer, DefaultSupplyRunLeaderboardConfig config, Lazy<LevelScenarioProgressModule> progress)
    : FirstMigration<SupplyRunLeaderboardState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<SupplyRunLeaderboardState>(text);
        var board = state.leaderboard;
        board.lastPlayerPlace = 1 + board.leaderboardBotDataList.Count(bot => bot.leaderboardPoints >= board.leaderboardPoints);
        board.unseenLeaderboardPoints = 0;
        if (config.defaultEpisodeConfig is { } episode) progress.Value.ResetProgress(episode.id);
        return serializer.Serialize(state);
    }
}

namespace Modes;

/// <summary>What was drawn for a giga grind run, which has no episode.</summary>
/// <param name="LevelNumber">The difficulty, from 1.</param>
/// <param name="Levels">The scene of each stage.</param>
public sealed record GigaGrindPlan(GigaGrindLevelingData LevelingData, int LevelNumber, IReadOnlyList<string> Levels)
{
    public int TotalStages => Levels.Count;
}

/// <summary>What the stages of a giga grind run share, kept as the run's extra data.</summary>
public sealed class GigaGrindBattleRunData
{
    /// <summary>The special drops that nobody carries yet; null until the first stage has drawn them.</summary>
    public Queue<GigaGrindRewardsByGrade.Pair>? Rewards { get; set; }
    public int StagesRewardsCount { get; set; }

    /// <summary>What the win paid besides the drops.</summary>
    public IReadOnlyList<IRewardCellData> Granted { get; set; } = [];
}

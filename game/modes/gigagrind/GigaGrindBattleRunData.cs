namespace Modes;

/// <summary>What the stages of a giga grind run share, kept as the run's extra data.</summary>
public sealed class GigaGrindBattleRunData
{
    public required GigaGrindLevelingData LevelingData { get; init; }

    /// <summary>The difficulty, from 1.</summary>
    public int LevelNumber { get; init; }

    /// <summary>The scene of each stage.</summary>
    public IReadOnlyList<string> Levels { get; init; } = [];
    public int CurrentStage { get; set; }
    public int TotalStages => Levels.Count;

    /// <summary>The special drops that nobody carries yet; null until the first stage has drawn them.</summary>
    public Queue<GigaGrindRewardsByGrade.Pair>? Rewards { get; set; }
    public int StagesRewardsCount { get; set; }

    /// <summary>What the win paid besides the drops.</summary>
    public IReadOnlyList<IRewardCellData> Granted { get; set; } = [];
}

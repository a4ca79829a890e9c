using Battle;
using Data.GameResources;
using Data.Locks;

namespace Levels;

/// <summary>What the stages of a giga grind run share, kept as the run's extra data.</summary>
public sealed class GigaGrindBattleRunData
{
    public required GigaGrindLevelingData LevelingData { get; init; }
    /// <summary>What a special monster of each grade drops.</summary>
    public required IReadOnlyList<GigaGrindReward> RewardsByGrade { get; init; }
    /// <summary>While it is open, the pass's special monsters come too.</summary>
    public Lock? PassRewardsLock { get; init; }

    public int LevelNumber { get; init; }
    /// <summary>The scene of each stage.</summary>
    public IReadOnlyList<string> Levels { get; init; } = [];
    public int CurrentStage { get; set; }
    public int TotalStages => LevelingData.StagesCount;

    /// <summary>The special drops that nobody carries yet; null until the first stage has drawn them.</summary>
    public Queue<GigaGrindReward>? Rewards { get; set; }
    public int StagesRewardsCount { get; set; }
}

/// <summary>A special drop, and the effect that marks its carrier.</summary>
public sealed record GigaGrindReward(Grade Grade, DropData Drop, AttachmentData? Vfx);

/// <summary>One difficulty of the giga grind.</summary>
public sealed class GigaGrindLevelingData
{
    public sealed record SpecialMonster(Grade Grade, int Min, int Max);
    public sealed record RandomEnemy(EnemyTemplate Enemy, int Weight) : IRandomByWeight;

    public int StagesCount { get; init; }
    public SpecialMonster[] Rewards { get; init; } = [];
    public SpecialMonster[] PassRewards { get; init; } = [];
    public float RandomEnemyProbability { get; init; }
    public RandomEnemy[] RandomEnemies { get; init; } = [];
    public BoosterEffectData[] OverrideStageBoosters { get; init; } = [];
}

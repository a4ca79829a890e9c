namespace Data.Episodes;

/// <summary>One difficulty of an episode: with s stars it is entry 3 - s. Modes count their lists in their own ways.</summary>
public sealed class Leveling
{
    public Lock? condition { get; init; }
    public LevelingReward? reward { get; init; }
    public IReadOnlyList<EnemyBooster> enemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> foraAllEnemyBoosters { get; init; } = [];
    public float waveCapacityMultiplier { get; init; } = 1;
    /// <summary>Foes whose strength follows the player's might are never made for less than this.</summary>
    public int leastMight { get; init; }
    public IReadOnlyList<RewardMult>? rewardScales { get; init; }
    public IReadOnlyList<RewardSetting>? overrideQuickFarmsRewards { get; init; }

    public sealed class EnemyBooster
    {
        public EnemyTag Tag { get; init; }
        public IReadOnlyList<BoosterEffectData> Boosters { get; init; } = [];
    }

    public sealed class RewardMult
    {
        public required GameResourceBase GameResourceBase { get; init; }
        public float Multiplier { get; init; } = 1;
    }
}

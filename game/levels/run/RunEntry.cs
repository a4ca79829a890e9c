namespace Levels;

/// <summary>What the entry chose for a run. Nothing changes it afterwards, so a stage that is begun again takes it over whole.</summary>
public sealed record RunEntry(EpisodeType episodeType, EpisodeConfig? levelsOrderConfig)
{
    /// <summary>The difficulty: 0 for the plain episode.</summary>
    public int starsCount { get; init; }

    public MightType mightType { get; init; }

    /// <summary>Foes whose strength follows the player's might are never made for less than this.</summary>
    public int leastMight { get; init; }

    public bool shouldDisableEpisodePowerRequirement { get; init; }
    public FinishScenarioData? finishScenarioData { get; init; }
    public float waveCapacityMultiplier { get; init; } = 1;
    public IReadOnlyList<Leveling.RewardMult> rewardsMultipliers { get; init; } = [];
    public IReadOnlyList<Leveling.EnemyBooster> enemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> forAllEnemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> playerBoosters { get; init; } = [];

    public string idForAnalytics { get; init; } = "";
    public int? trainIndex { get; init; }

    /// <summary>The id of the boss, in a boss rush.</summary>
    public string? bossId { get; init; }

    /// <summary>What only the run's mode understands. It must not change either.</summary>
    public object? modeData { get; init; }

    /// <summary>The same run at one of the difficulties that an episode or a mode lists.</summary>
    public RunEntry At(Leveling difficulty) => Boosted(difficulty.enemyBoosters, []) with
    {
        waveCapacityMultiplier = difficulty.waveCapacityMultiplier,
        rewardsMultipliers = difficulty.rewardScales ?? [],
        leastMight = difficulty.leastMight,
        forAllEnemyBoosters = [.. forAllEnemyBoosters, .. difficulty.foraAllEnemyBoosters],
    };

    /// <summary>The same run with more boosters, after those that foes and hero have already.</summary>
    public RunEntry Boosted(IEnumerable<Leveling.EnemyBooster> foes, IEnumerable<BoosterEffectData> hero) => this with
    {
        enemyBoosters = [.. enemyBoosters, .. foes],
        playerBoosters = [.. playerBoosters, .. hero],
    };
}

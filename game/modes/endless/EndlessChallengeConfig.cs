namespace Data.EndlessChallenge;

/// <summary>The ladder of the endless challenge, which is climbed anew each day.</summary>
public sealed class EndlessChallengeConfig : Definition, IDefinitionSingle
{
    /// <summary>The number of property cards in the window, and of slots in every pool.</summary>
    public const int PropertyCount = 3;

    public Lock? OpenLock { get; init; }
    public IReadOnlyList<Stage> Stages { get; init; } = [];
    public MightType MightType { get; init; }
    public int MaxPropertyRemoveCount { get; init; } = 1;
    public int MaxRerollPerStage { get; init; } = 1;
    public bool DisablePowerRequirementsInEpisodeConfig { get; init; }

    /// <summary>
    /// A stage that lists no episodes draws among so many of the campaign: the last ones, in its order, that the player has won.
    /// </summary>
    public int RecentEpisodeCount { get; init; } = 3;

    /// <summary>Examples of what can be won, shown until the draw.</summary>
    public IReadOnlyList<RewardList> RewardsList { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        if (Stages.Count == 0 || Stages.Any(stage => stage.RandomPropertyPools.Count == 0))
            fault("it needs stages, and each of them a pool");
        foreach (var slots in Stages.SelectMany(stage => stage.RandomPropertyPools).Select(pool => pool.RandomPropertySlots))
            if (slots.Count != PropertyCount || slots.Any(slot => slot.RandomProperties.Count == 0))
                fault($"a pool has {PropertyCount} slots, and none of them is empty");
    }
}

public sealed record RewardList(IReadOnlyList<ResourceRewardData> rewards);

public sealed class Stage
{
    public IReadOnlyList<RandomEpisode> RandomEpisodes { get; init; } = [];
    public IReadOnlyList<RandomPropertyPool> RandomPropertyPools { get; init; } = [];
    public float WaveCapacityMultiplier { get; init; } = 1;
    /// <summary>Added whatever is drawn, so that each stage is harder than the one before.</summary>
    public IReadOnlyList<Leveling.EnemyBooster> EnemyBoosters { get; init; } = [];
}

public sealed class RandomEpisode : IRandomByWeight
{
    public int Weight { get; init; } = 1;
    public required EpisodeConfig EpisodeConfig { get; init; }
    public Lock? PickLock { get; init; }
}

public sealed class RandomPropertyPool : Definition, IRandomByWeight
{
    public int Weight { get; init; } = 1;
    public IReadOnlyList<RandomPropertySlot> RandomPropertySlots { get; init; } = [];
}

public sealed class RandomPropertySlot
{
    public IReadOnlyList<RandomProperty> RandomProperties { get; init; } = [];
}

public sealed class RandomProperty : IRandomByWeight
{
    public int Weight { get; init; } = 1;
    public required ChallengeProperty ChallengeProperty { get; init; }
}

/// <summary>Something that changes a battle, and what a win with it pays.</summary>
public sealed class ChallengeProperty : Definition, ILocalizableItem, IWithRewards
{
    [Names(Asset.Picture)] public required string Icon { get; init; }
    public IReadOnlyList<Leveling.EnemyBooster> EnemyBoosters { get; init; } = [];
    public IReadOnlyList<BoosterEffectData> PlayerBoosters { get; init; } = [];
    public RewardSetting? Reward { get; init; }

    /// <summary>The skulls on its card.</summary>
    public int Difficulty { get; init; }
    public float WaveCapacityMultiplier { get; init; } = 1;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => Reward == null ? [] : [[Reward]];

    public RunEntry AddTo(RunEntry entry) => entry.Boosted(EnemyBoosters, PlayerBoosters) with
    {
        waveCapacityMultiplier = entry.waveCapacityMultiplier * WaveCapacityMultiplier,
    };
}

/// <summary>Doubles what both kinds of challenge pay, for good.</summary>
public sealed class ChallengeRewardsPassShopData : ByRealShopData, IWithOwnGoods, IDefinitionSingle;

namespace Data.Episodes;

/// <summary>One playable battle: its levels in order, what it costs, what opens it and what it pays.</summary>
public class EpisodeConfig : Definition, ILocalizableItem, IWithRewards
{
    /// <summary>The key of all its saved statistics: never renamed.</summary>
    public required string id { get; init; }
    public int episodeNumber { get; init; }
    public Lock? episodeLock { get; init; }
    public required IReadOnlyList<LevelData> levels { get; init; }

    public Lock? firstStarLock { get; init; }
    public Lock? secondStarLock { get; init; }
    public Lock? thirdStarLock { get; init; }

    public IReadOnlyList<Leveling> leveling { get; init; } = [];
    public PowerRequirement? powerRequirement { get; init; }

    [Names(Asset.Picture)] public string episodeImage { get; init; } = "";

    /// <summary>Pictures of what the episode unlocks, paired by index with <see cref="rewardsKey"/>.</summary>
    [Names(Asset.Picture)] public IReadOnlyList<string> rewardsImages { get; init; } = [];
    [Names(Asset.Text)] public IReadOnlyList<string> rewardsKey { get; init; } = [];

    /// <summary>None: the entry is free.</summary>
    public PriceData.PriceElement? enterCost { get; init; }

    /// <summary>
    /// Paid as they stand. A mode whose rewards are to grow with the player's progress picks them in OnRunWon with PickScaledRewards.
    /// </summary>
    public ResourceRewardList winRewards { get; init; } = new();
    public IReadOnlyList<ResourceRewardData> firstCompleteRewards { get; init; } = [];
    public IReadOnlyList<RewardSetting> quickFarmRewards { get; init; } = [];

    /// <summary>With fewer enemies alive than this, arrows point to them.</summary>
    public int? enemiesCountToShowTargets { get; init; }
    public EpisodeOffersSet? episodeOffersSet { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    [Names(Asset.Text)] public string? LockDescLocalizationKey => episodeLock?.DescLocalizationKey;
    public string SOId => Id;

    /// <summary>The levels that have a number, a place on the track and a chest: all but the bonus levels.</summary>
    public IReadOnlyList<LevelData> Stages => field ??= [.. levels.Where(level => !level.isBonus)];

    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
        [.. levels.Select(level => level.levelingReward)
            .Concat(leveling.Select(entry => entry.reward)).OfType<LevelingReward>().Select(r => r.rewards),
            quickFarmRewards,
            .. leveling.Select(entry => entry.overrideQuickFarmsRewards).OfType<IReadOnlyList<IRewardSetting>>()];

    protected override void Check(Action<string> fault)
    {
        if (enterCost is { count: 0 }) fault("a free episode has no enterCost");
        if (levels.All(level => level.isBonus)) fault("it needs a level that is no bonus level");
        if (levels.Any(level => level is { isBonus: true, levelingReward: not null })) fault("a bonus level has no chest");
        if (powerRequirement is { buffModificationType: Battle.ModificatorType.InversePlus }
            or { debuffModificationType: Battle.ModificatorType.InversePlus })
            fault("the steps of a power requirement are Abs, Pct or PctStack");
        if (rewardsImages.Count != rewardsKey.Count) fault("rewardsImages and rewardsKey must be equally long");
    }

    /// <summary>Also checks each scene with the level data that the episode plays there instead of its own.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (all.GetAllOf<EpisodeConfig>().FirstOrDefault(episode => episode.id == id) is { } first && first != this)
            fault($"{first} has the id \"{id}\" already: what is saved of one would count for both");
        if (winRewards is { rewards.Count: > 0, DropsCount: 0, GuaranteedDropsCount: 0 })
            fault("its winRewards draw nothing: they need a \"dropsCount\", or what is always given goes into \"onTop\"");
        else if (winRewards.MayMissGuaranteed)
            fault("what its winRewards guarantee may come twice or not at all: what is always given goes into \"onTop\"");
        foreach (var level in levels)
        {
            if (all.TryGet<Levels.SceneData>(level.sceneName) is not { } scene) continue;
            var names = new Levels.SceneCheck(scene.Build(new Node(), static _ => { }), all, message => fault($"{scene.Id}: {message}"));
            names.CheckLevel(level.overrideLevelData);
            foreach (var entry in level.transformActiveList) names.CheckObject(entry.TransformName, "transformActiveList");
        }
    }

    /// <summary>One stage of an episode.</summary>
    public sealed class LevelData
    {
        [Names<Levels.SceneData>] public required string sceneName { get; init; }

        /// <summary>Not counted among the run's levels for progress.</summary>
        public bool isBonus { get; init; }
        public int expReward { get; init; }

        /// <summary>What its chest holds; that is given once.</summary>
        public LevelingReward? levelingReward { get; init; }

        /// <summary>Played instead of the scene's own.</summary>
        public BaseLevelData? overrideLevelData { get; init; }
        public string? overrideSaveName { get; init; }
        public IReadOnlyList<TransformsToActivate> transformActiveList { get; init; } = [];

        /// <summary>The key of its wins and deaths; levels of the same save name share them.</summary>
        public string GetSaveName() => overrideSaveName ?? sceneName;
    }
}

/// <summary>What a stage's chest or a difficulty gives.</summary>
public sealed class LevelingReward : Definition
{
    public required IReadOnlyList<RewardSetting> rewards { get; init; }
}

/// <summary>An object of a level's scene. When the stage begins, it is switched on if the lock is open, and off if not.</summary>
public sealed class TransformsToActivate
{
    public Lock? Lock { get; init; }
    public required string TransformName { get; init; }
}

/// <summary>The id under which an episode's statistics are saved.</summary>
sealed class EpisodeIdAttribute() : NamesMemberAttribute(typeof(EpisodeConfig), nameof(EpisodeConfig.id), "episode has the id");

/// <summary>The name under which a level's wins and deaths are saved.</summary>
sealed class LevelNameAttribute()
    : NamesMemberAttribute(typeof(EpisodeConfig.LevelData), nameof(EpisodeConfig.LevelData.GetSaveName), "level is saved as");

namespace Data.GigaGrind;

/// <summary>The giga grind: its scenes, its difficulties, and what its energy buys.</summary>
public sealed class GigaGrindConfig : Definition, IDefinitionSingle
{
    /// <summary>The scenes from which a run's stages are drawn. Each plays its own level, which must be a plain battle.</summary>
    public required IReadOnlyList<Level> LevelsPool { get; init; }
    public required IReadOnlyList<GigaGrindLevelingData> Leveling { get; init; }
    public required PriceData.PriceElement StartGrindPrice { get; init; }

    /// <summary>What the hero gets in a run whose start spent the energy.</summary>
    public IReadOnlyList<EnergyBoosterData> EnergyBoosters { get; init; } = [];
    public Lock? PassRewardsLock { get; init; }

    public RestorableGameResource Energy => (RestorableGameResource)StartGrindPrice.Res;

    protected override void Check(Action<string> fault)
    {
        if (Leveling.Count == 0) fault("it needs a difficulty");
        if (StartGrindPrice.Res is not RestorableGameResource) fault("the price must be of a resource that comes back");
        if (Leveling.Any(entry => entry.StagesCount > LevelsPool.Count)) fault("a difficulty has more stages than there are scenes");
    }

    public sealed class Level
    {
        [Names<SceneData>] public required string SceneName { get; init; }
        public Lock? Lock { get; init; }
    }

    public sealed record EnergyBoosterData(BoosterEffectData EnergyBooster, int StackCount);
}

/// <summary>One difficulty of the giga grind.</summary>
public sealed class GigaGrindLevelingData
{
    public int StagesCount { get; init; }

    /// <summary>The might for which its foes are made; it is only shown.</summary>
    public int Might { get; init; }

    /// <summary>The chance, in each stage, that one of these guests comes.</summary>
    public float RandomEnemyProbability { get; init; }
    public GigaGrindRandomEnemies? RandomEnemies { get; init; }

    /// <summary>Gives the difficulty its name and picture, and may change its battles.</summary>
    public EndlessChallenge.RandomProperty? SpecialProperty { get; init; }

    /// <summary>In place of the scenes' own.</summary>
    public IReadOnlyList<BoosterEffectData> OverrideStageBoosters { get; init; } = [];
    public IReadOnlyList<SpecialMonsterWithDrop> Rewards { get; init; } = [];

    /// <summary>More drops, while the pass's lock is open.</summary>
    public IReadOnlyList<SpecialMonsterWithDrop> PassRewards { get; init; } = [];
    public IReadOnlyList<ResourceRewardData> FirstTimeReward { get; init; } = [];

    public sealed record SpecialMonsterWithDrop(Grade Grade, int Min, int Max)
    {
        /// <summary>
        /// The fewest and the most that fall in a run, in window and battle: Min and Max as the hero's boosters change them, plus one.
        /// </summary>
        public (int Fewest, int Most) CountFor(BoosterEffectsHolder hero) =>
            ((int)hero.Modified(ParamType.GigaGrindRewards, Min) + 1, (int)hero.Modified(ParamType.GigaGrindRewards, Max) + 1);
    }
}

public sealed class GigaGrindRandomEnemies : Definition
{
    public required IReadOnlyList<RandomEnemy> Enemies { get; init; }

    public sealed record RandomEnemy(EnemyTemplate Enemy, int Weight) : IRandomByWeight;
}

/// <summary>What a special monster of each grade drops, and the effect that marks it.</summary>
public sealed class GigaGrindRewardsByGrade : Definition, IDefinitionSingle
{
    public required IReadOnlyList<Pair> Data { get; init; }

    public Pair this[Grade grade] => Data.First(pair => pair.Grade == grade);

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var promised = all.Get<GigaGrindConfig>().Leveling.SelectMany(entry => entry.Rewards.Concat(entry.PassRewards));
        foreach (var grade in promised.Select(monster => monster.Grade).Except(Data.Select(pair => pair.Grade)))
            fault($"{grade} drops are promised, and none are here");
    }

    public sealed class Pair
    {
        public required Grade Grade { get; init; }
        public required DropData Drop { get; init; }
        public AttachmentData? Vfx { get; init; }

        /// <summary>Stands for the drop before it has fallen.</summary>
        [Names(Asset.Picture)] public required string Icon { get; init; }
    }
}

/// <summary>The rewards pass: for this period, runs have its drops, too.</summary>
public sealed class GigaGrindRewardsPassShopData : ByRealShopData, IWithOwnGoods, IDefinitionRoot
{
    public required SerializedTime ActivationPeriod { get; init; }
}

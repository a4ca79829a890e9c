namespace Battle;

/// <summary>The boosters that hits of one weapon may hand out.</summary>
public sealed class BoosterChanceData
{
    /// <summary>From 0 to 1.</summary>
    public float boosterChance { get; init; }
    /// <summary>How many weighted picks a lucky hit makes.</summary>
    public int boostersCount { get; init; }
    public BoosterWeighElement[] boosters { get; init; } = [];

    public sealed class BoosterWeighElement : IRandomByWeight
    {
        public int weight { get; init; }
        public BoosterElement[] boosters { get; init; } = [];

        int IRandomByWeight.Weight => weight;
    }

    public sealed class BoosterElement
    {
        public BoosterEffectData[] booster { get; init; } = [];
        public BoosterTarget target { get; init; }
        public float targetVariable { get; init; }
    }
}

namespace Data.Gadgets;

/// <summary>A property that can be drawn for an extra item.</summary>
public sealed class RandomProperty : Definition, IRandomByWeight
{
    public int Weight { get; init; } = 1;
    public IReadOnlyList<BoosterEffectData> Boosters { get; init; } = [];
    public int MinStacksCount { get; init; } = 1;

    /// <summary>The number of stacks that is drawn stays below this, unless MinStacksCount is the same.</summary>
    public int MaxStacksCount { get; init; } = 1;
    public float MightPerStack { get; init; }

    /// <summary>A share of the might, once, whatever the stacks.</summary>
    public float? PctMight { get; init; }
    public bool InGuaranteedList { get; init; }
    public float PerStackModifierForDescription { get; init; } = 1;

    /// <summary>The tag by which the filter finds it.</summary>
    public required string PropertyTag { get; init; }

    [Names(Asset.Text)] public string LocalizationKey => Id + "_desc";
    [Names(Asset.Text)] public string TagTitleKey => PropertyTag + "_title";

    public int DrawStacks(Random random) => random.Next(MinStacksCount, MaxStacksCount);

    protected override void Check(Action<string> fault)
    {
        if (MinStacksCount < 1 || MaxStacksCount < MinStacksCount) fault("stacks begin at 1, and the bound is not below the least");
    }
}

/// <summary>The properties that the items of a set can have at each grade, and the points that they give the set.</summary>
public sealed class RandomStatsPerGradeData : Definition
{
    public sealed class PerGradeConfig
    {
        public required Grade Grade { get; init; }
        public int PropertiesCount { get; init; }

        /// <summary>The points that one worn item gives its set.</summary>
        public int SetBonus { get; init; }

        /// <summary>Saves hold places in this list: add to its end, and never reorder it.</summary>
        public List<RandomProperty> Properties { get; init; } = [];
    }

    public List<PerGradeConfig> PerGradeData { get; init; } = [];

    public PerGradeConfig? At(Grade grade)
    {
        foreach (var entry in PerGradeData)
            if (entry.Grade == grade) return entry;
        return null;
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var entry in PerGradeData)
        {
            int guaranteed = entry.Properties.Exists(property => property.InGuaranteedList) ? 1 : 0;
            if (entry.PropertiesCount > guaranteed && entry.Properties.TrueForAll(property => property.InGuaranteedList))
                fault($"{entry.Grade} has nothing to draw its further properties from");
        }
    }
}

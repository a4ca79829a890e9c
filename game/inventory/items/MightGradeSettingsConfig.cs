namespace Data.Inventory;

/// <summary>What levels are worth at each grade. The items of one slot usually share one.</summary>
public sealed class MightGradeSettingsConfig : Definition
{
    public required IReadOnlyList<MightGradeSettings> PerGradeSettings { get; init; }
}

/// <summary>An item's might at one grade, and the boosters of which it gets a stack with each level.</summary>
public sealed class MightGradeSettings
{
    public required Grade Grade { get; init; }
    public IReadOnlyList<BoosterEffectData> PerLevelStackableBoosters { get; init; } = [];

    /// <summary>The stacks that level 0 already has.</summary>
    public int StartPerLevelStacksCount { get; init; } = 1;
    public int BasePower { get; init; } = 1;
    public int PowerPerLevel { get; init; } = 1;
    public float? PowerPctStack { get; init; }

    public int StacksAt(int level) => StartPerLevelStacksCount + level;
}

namespace Data.Inventory;

/// <summary>What the worn items of one set give together, level by level.</summary>
public sealed class ExtraItemSetConfig : Definition
{
    public sealed class Config
    {
        [Names(Asset.Text)] public required string LocalizationKey { get; init; }

        /// <summary>The points that open this level.</summary>
        public int BonusCount { get; init; }

        /// <summary>The hero gets them once for each extra item that she wears, of whatever set.</summary>
        public IReadOnlyList<BoosterEffectData> Boosters { get; init; } = [];
        public float? PowerPctStack { get; init; }
    }

    public IReadOnlyList<Config> Data { get; init; } = [];
    public RandomStatsPerGradeData? RandomStats { get; init; }
}

/// <summary>What an extra item leaves when it is taken apart, and what a new one costs.</summary>
public sealed class GlobalExtraItemCraftConfig : Definition, IDefinitionSingle
{
    public sealed class PerGradeConfig
    {
        public required Grade Grade { get; init; }
        public IReadOnlyList<ResourceRewardData> Components { get; init; } = [];
        public required PriceData RandomExtraItemCraftPrice { get; init; }
    }

    public required List<PerGradeConfig> PerGradeData { get; init; }

    public PerGradeConfig? GetPerGradeConfig(Grade grade)
    {
        foreach (var entry in PerGradeData)
            if (entry.Grade == grade) return entry;
        return null;
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var grade in GradeUtils.MainGrades)
            if (GetPerGradeConfig(grade)?.RandomExtraItemCraftPrice is not { IsValid: true }) fault($"{grade} needs a price");
    }
}

/// <summary>What an entry of the scrapbook pays.</summary>
public sealed class GlobalExtraItemArchiveConfig : Definition, IDefinitionSingle
{
    public sealed class PerGrade
    {
        public required Grade Grade { get; init; }
        public required ResourceRewardData Reward { get; init; }
    }

    public required List<PerGrade> PerGradeData { get; init; }

    /// <summary>The text for a property that each item draws for itself.</summary>
    [Names(Asset.Text)] public required string RandomPropertyLockLey { get; init; }

    public PerGrade? GetPerGradeConfig(Grade grade) => PerGradeData.Find(entry => entry.Grade == grade);

    protected override void Check(Action<string> fault)
    {
        foreach (var grade in GradeUtils.MainGrades)
            if (GetPerGradeConfig(grade) == null) fault($"{grade} needs a reward");
    }
}

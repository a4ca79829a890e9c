namespace Data.Skins;

/// <summary>How a hero grows: by levels, and by stars that raise the highest level.</summary>
public sealed class SkinProgressionConfig : Definition
{
    public required PerLevelEvolveData PerLevelEvolveData;
    /// <summary>The first is the step without a star.</summary>
    public required IReadOnlyList<EvolveSettings> EvolveParams;

    [Names(Asset.Text)]
    public IEnumerable<string> StarKeys =>
        Enumerable.Range(1, EvolveParams.Count - 1).Select(KeysOf).SelectMany(keys => new[] { keys.Title, keys.Desc });

    public (string Title, string Desc) KeysOf(int step) => ($"{Id}{step}_title", $"{Id}{step}_desc");

    protected override void Check(Action<string> fault)
    {
        if (EvolveParams.Count == 0) fault("the step without a star is missing");
        if (EvolveParams.Skip(1).Any(step => step.Price == null)) fault("every star needs a price");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        int highest = EvolveParams.Select(step => step.LevelsPerEvolve).DefaultIfEmpty().Max();
        var priced = all.GetAllOf<SkinProgressionPriceTable>().SelectMany(table => table.Rows).Select(row => row.Level);
        if (Enumerable.Range(1, highest).Except(priced).ToArray() is [var missing, ..])
            fault($"its levels go up to {highest}, but the SkinProgressionPriceTable has no price for level {missing}");
    }
}

/// <summary>One step of a hero's evolution.</summary>
public sealed class EvolveSettings
{
    /// <summary>Only those of the current step apply.</summary>
    public IReadOnlyList<BoosterEffectData> Boosters = [];
    /// <summary>The price of this step. A player who can pay the alternative price pays that instead.</summary>
    public PriceData? Price, AlternativePrice;
    /// <summary>The highest level at this step.</summary>
    public required int LevelsPerEvolve;
    public float Might;
    /// <summary>Its might counts while another hero is chosen, too.</summary>
    public bool ShouldAlwaysConsiderMight;
}

/// <summary>What a hero's levels give, and what they are paid with.</summary>
public sealed class PerLevelEvolveData : Definition
{
    public IReadOnlyList<BoosterEffectData> StartBoosters = [];
    /// <summary>Stacked once for each level.</summary>
    public IReadOnlyList<BoosterEffectData> PerLevelBoosters = [];
    public float StartMight, PerLevelMight;
    public required GameResourceBase Res1, Res2;
}

/// <summary>What it costs to reach one level, for heroes from Common to Legendary.</summary>
[GooglePageRef("SkinProgressionPriceConfig")]
public sealed class SkinProgressionPriceConfig
{
    public const int Grades = 5;

    public required int Level;
    public required int[] Res1, Res2;

    public int GetRes1Count(Grade grade) => Res1[Column(grade)];
    public int GetRes2Count(Grade grade) => Res2[Column(grade)];

    static int Column(Grade grade) => grade switch
    {
        Grade.Common => 0,
        Grade.Uncommon => 1,
        Grade.Rare => 2,
        Grade.Epic => 3,
        Grade.Legendary => 4,
        _ => throw new ArgumentOutOfRangeException(nameof(grade)),
    };
}

public sealed class SkinProgressionPriceTable : Definition, IDefinitionSingle
{
    public required IReadOnlyList<SkinProgressionPriceConfig> Rows;

    protected override void Check(Action<string> fault)
    {
        Rows.Select(row => row.Level).CheckLevels(fault);
        foreach (var row in Rows)
            if (row.Res1.Length != SkinProgressionPriceConfig.Grades || row.Res2.Length != SkinProgressionPriceConfig.Grades)
                fault($"level {row.Level} needs an amount for each grade from Common to Legendary");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var (before, row) in Rows.Zip(Rows.Skip(1)))
            foreach (var (costBefore, cost) in before.Res1.Concat(before.Res2).Zip(row.Res1.Concat(row.Res2)))
                LevelRows.CheckCost(row.Level, cost, costBefore, fault);
    }
}

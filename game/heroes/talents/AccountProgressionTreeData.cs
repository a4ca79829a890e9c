namespace Meta.AccountProgression;

public enum TreeType { First = 0, Second = 1 }

/// <summary>The talents: two columns, with a row for each account level.</summary>
public sealed class AccountProgressionTreeData : Definition, IDefinitionSingle
{
    public required IReadOnlyList<LvlData> perLvlDataFirstColumn, perLvlDataSecondColumn;
    /// <summary>Opens their window.</summary>
    public Lock? windowLock;
    [Names(Asset.Text)] public string? OpensKey => windowLock?.DescLocalizationKey;

    protected override void Check(Action<string> fault)
    {
        if (perLvlDataFirstColumn.DistinctBy(row => row.lvl).Count() != perLvlDataFirstColumn.Count)
            fault("the first column has two rows of one level");
        if (perLvlDataFirstColumn.Any(row => row.data.Count == 0)) fault("a row of the first column is empty");
        if (perLvlDataSecondColumn.Any(row => row.data.Count != 1)) fault("rows of the second column hold one talent each");
        if (perLvlDataFirstColumn.SelectMany(row => row.data).Any(talent => talent.template is AccountProgressionTreeTemplateBooster))
            fault("a talent with a booster does nothing in the first column: it belongs into the second");
        foreach (int lvl in perLvlDataSecondColumn.Select(row => row.lvl).Except(perLvlDataFirstColumn.Select(row => row.lvl)))
            fault($"the second column's row of level {lvl} is passed over: the first column has none of that level");
    }
}

/// <summary>The talents of one column at one account level, in the order of buying.</summary>
public sealed class LvlData
{
    public required int lvl;
    public required IReadOnlyList<TemplateData> data;
}

public sealed class TemplateData
{
    public required AccountProgressionTreeTemplate template;
    public double templateValue;
    public required PriceData price;
    /// <summary>Its might.</summary>
    public int power;

    /// <summary>Its value as the player reads it: shares as percent.</summary>
    public double ShownValue => template is AccountProgressionTreeTemplateParams { IsPercent: true } ? templateValue * 100 : templateValue;
}

/// <summary>What a kind of talent does and looks like. Its icon is grey until the talent can be bought.</summary>
public abstract class AccountProgressionTreeTemplate : Definition
{
    public required string localizationKey;
    [Names(Asset.Picture)] public required string icon;
    /// <summary>The icon until it is bought, if that is another one.</summary>
    [Names(Asset.Picture)] public string? iconInactive;

    [Names(Asset.Text)] public string TitleKey => localizationKey + "_title";
    [Names(Asset.Text)] public string DescKey => localizationKey + "_desc";
}

/// <summary>Changes one of the hero's statistics.</summary>
public sealed class AccountProgressionTreeTemplateParams : AccountProgressionTreeTemplate
{
    public required ParamType parmaType;
    public required ModificatorType modificatorType;
    /// <summary>Changes only how its value is written.</summary>
    public ModificatorType? displayAs;

    public bool IsPercent => modificatorType is ModificatorType.Pct or ModificatorType.PctStack
        || displayAs is not (null or ModificatorType.Abs);

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (parmaType.ChangesNothing()) fault($"{parmaType} changes nothing in the game");
    }
}

/// <summary>Gives the hero a booster for every run; in the second column only.</summary>
public sealed class AccountProgressionTreeTemplateBooster : AccountProgressionTreeTemplate
{
    public required BoosterEffectData boosterEffectData;
}

/// <summary>Has no effect of its own, but counts for locks that ask how many talents are bought.</summary>
public sealed class AccountProgressionTreeTemplateEmpty : AccountProgressionTreeTemplate;

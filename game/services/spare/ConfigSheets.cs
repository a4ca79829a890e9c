namespace Services;

/// <summary>A spreadsheet from which tools take settings. The game reads none.</summary>
public sealed class ConfigSpreadSheet : IdsCollection<ConfigSheet>
{
    public string id { get; init; } = "";
    public string displayName { get; init; } = "";

    public IReadOnlyList<ConfigSheet> Collection => collection;
}

public sealed class ConfigSheet : Definition
{
    public required ConfigSpreadSheet spreadSheet { get; init; }
    public string id { get; init; } = "";
    public string displayName { get; init; } = "";

    public string SpreadSheetId => spreadSheet.id;
    public string SheetId => id;
}

/// <summary>The property by which a tool narrows the ids that it offers for this member.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IdSearchFilterAttribute(string propertyName) : Attribute
{
    public string PropertyName => propertyName;
}

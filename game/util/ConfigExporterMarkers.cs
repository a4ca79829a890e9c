namespace Util;

// For a tool that fills tables from a spreadsheet. The game reads none of these.

/// <summary>The spreadsheet's page that holds the rows of this class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class GooglePageRef(string name, bool reversed = false) : Attribute
{
    public string Name => name;
    public bool Reversed => reversed;
}

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DefaultIfEmpty(object? defaultValue) : Attribute
{
    public object? DefaultValue => defaultValue;
}

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NewIfEmpty : Attribute;

namespace Services;

/// <summary>The behaviours that a member of the settings may hold.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReferenceBehavioursAttribute(params string[] ids) : Attribute
{
    public IReadOnlyList<string> Ids => ids;
}

[AttributeUsage(AttributeTargets.Class)]
public sealed class ReferenceServiceAttribute(string id, bool excludeSelf = true) : Attribute
{
    public string Id => id;
    public bool ExcludeSelf => excludeSelf;
}

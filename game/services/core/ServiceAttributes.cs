namespace Services;

/// <summary>The name under which a behaviour presents itself.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ReferenceBehaviourAttribute(string? id, Type? behaviourType = null) : Attribute
{
    public string? Id => id;
    public Type? BehaviourType => behaviourType;
}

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

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresServiceAttribute(Type requiredType) : Attribute
{
    public Type RequiredType => requiredType;
}

/// <summary>Stands in for something outside.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DummyAPIAttribute : Attribute;

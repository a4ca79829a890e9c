namespace Services;

/// <summary>The name under which a behaviour presents itself.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ReferenceBehaviourAttribute(string? id, Type? behaviourType = null) : Attribute
{
    public string? Id => id;
    public Type? BehaviourType => behaviourType;
}

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresServiceAttribute(Type requiredType) : Attribute
{
    public Type RequiredType => requiredType;
}

/// <summary>Marks a class that stands in for an interface outside of the game.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DummyAPIAttribute : Attribute;

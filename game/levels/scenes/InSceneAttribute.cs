namespace Levels;

/// <summary>
/// The string of this field, or each of its strings, is the name of an object of the scene. One that leads nowhere is a fault.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class InSceneAttribute : Attribute
{
    public virtual string Wanted => "object";
    public virtual bool Fits(Node found) => true;
}

/// <summary>The object must be a T, or have one.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InSceneAttribute<T> : InSceneAttribute where T : class
{
    public override string Wanted => typeof(T).Name;
    public override bool Fits(Node found) => found.Get<T>() != null;
}

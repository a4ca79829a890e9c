using System.Reflection;

namespace Engine.Content;

/// <summary>
/// Marks a string that finds data by something other than an id, such as a weapon's tag, or the name under which a level's wins are saved.
/// At least one `holder` in use must have that string in its `member`. `what` words the fault: "weapon has the tag".
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public abstract class NamesMemberAttribute(Type holder, string member, string what) : NamesAttribute(Asset.Definition)
{
    readonly MemberInfo member = holder.GetMember(member)[0];

    public override Type Kind => holder;

    internal string What => what;

    internal IEnumerable<string?> In(object one) => !holder.IsInstanceOfType(one) ? [] : Read(one) switch
    {
        IEnumerable<string?> several => several,
        var single => [single as string],
    };

    object? Read(object one) => member switch
    {
        FieldInfo field => field.GetValue(one),
        PropertyInfo property => property.GetValue(one),
        _ => ((MethodInfo)member).Invoke(one, null),
    };
}

/// <summary>Collects the marked strings during the audit. They can only be checked when all definitions in use have been seen.</summary>
sealed class MemberNames
{
    readonly List<(NamesMemberAttribute Names, string Name, Definition Owner)> met = [];

    public void Add(NamesMemberAttribute names, string name, Definition owner) => met.Add((names, name, owner));

    /// <summary>The strings that no holder has, each with the text of its fault.</summary>
    public IEnumerable<(string Name, Definition Owner, string Fault)> Unknown(IReadOnlyCollection<object> seen)
    {
        foreach (var alike in met.GroupBy(one => one.Names.What))
        {
            var known = seen.SelectMany(alike.First().Names.In).ToHashSet();
            foreach (var (_, name, owner) in alike.Where(one => !known.Contains(one.Name)))
                yield return (name, owner, $"no {alike.Key} \"{name}\"");
        }
    }
}

using System.Reflection;

namespace Engine.Content;

/// <summary>
/// What data is found by although it is not its id: one `holder` in use must have this as its `member`, or among that. A tag of weapons is
/// one, or the name under which a level's wins are saved. `what`: "weapon has the tag", for the fault.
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

/// <summary>Those names that the audit has met. They can be looked up once all has been seen.</summary>
sealed class MemberNames
{
    readonly List<(NamesMemberAttribute Names, string Name, Definition Owner)> met = [];

    public void Add(NamesMemberAttribute names, string name, Definition owner) => met.Add((names, name, owner));

    /// <summary>With what is missing.</summary>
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

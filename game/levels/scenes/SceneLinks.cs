using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Levels;

/// <summary>
/// Finds the names of scene objects in a behaviour's settings. Which members of a class hold names is found out only once.
/// </summary>
static class SceneLinks
{
    public readonly record struct Link(string Field, string Name, InSceneAttribute Wanted);

    /// <summary>A member marked [InScene], or else one with settings of its own, such as the leaves of a gate.</summary>
    sealed record Holder(MemberInfo Member, InSceneAttribute? Wanted)
    {
        public object? Read(object settings) =>
            Member is FieldInfo field ? field.GetValue(settings) : ((PropertyInfo)Member).GetValue(settings);
    }

    static readonly ConcurrentDictionary<Type, Holder[]> holdersByType = [];

    public static IEnumerable<Link> In(object settings)
    {
        foreach (var holder in holdersByType.GetOrAdd(settings.GetType(), HoldersOf))
        {
            var held = holder.Read(settings);
            if (holder.Wanted is { } wanted)
            {
                foreach (string? name in held as string[] ?? [(string)held!])
                    if (!string.IsNullOrEmpty(name)) yield return new(holder.Member.Name, name, wanted);
            }
            else if (held is IEnumerable parts)
            {
                foreach (var part in parts)
                    foreach (var link in In(part)) yield return link;
            }
        }
    }

    static Holder[] HoldersOf(Type type) =>
    [
        .. from member in type.GetMembers(BindingFlags.Public | BindingFlags.Instance)
           let wanted = member.GetCustomAttribute<InSceneAttribute>()
           where wanted != null || member is FieldInfo { FieldType: { IsArray: true } list } && IsSetting(list.GetElementType()!)
           select new Holder(member, wanted),
    ];

    static bool IsSetting(Type part) => part is { IsClass: true, IsAbstract: false } && part.Assembly == typeof(SceneLinks).Assembly
        && !part.IsAssignableTo(typeof(Definition)) && !part.IsAssignableTo(typeof(LifecycleObject));
}

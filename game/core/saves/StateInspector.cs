using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using IronwakeServerShared.Services;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Core;

/// <summary>
/// The range of a saved number, or of the numbers in a saved list or map. One outside of it is brought into it on loading.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class WithinAttribute(double min, double max = double.MaxValue) : Attribute
{
    public double Min => min;
    public double Max => max;
}

/// <summary>On a <see cref="TimeMark"/> from which paid days are counted: a wrong clock that is put right takes none of them.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class PaidAttribute : Attribute;

/// <summary>
/// Goes through a state that was just read. A null where the code expects none makes it a damaged one; numbers and members of enumerations
/// are brought into range, and so are dates. Without a range of its own, a whole
/// number is at least -1, which says "none", and any other is finite.
/// </summary>
sealed class StateInspector(IContractResolver contracts)
{
    /// <summary>`Since`: the member with the beginning, if this one is an end that is marked with [Since].</summary>
    sealed record Member(JsonProperty Property, NullabilityInfo Nullability, WithinAttribute? Range, JsonProperty? Since, bool IsPaid);

    readonly ConcurrentDictionary<Type, Member[]> members = [];

    public IEnumerable<Type?> TypesHeldBy(Type holder) =>
        members.GetOrAdd(holder, MembersOf).Select(member => member.Property.PropertyType);

    public void Inspect(object holder, TimeRepair timeRepair)
    {
        foreach (var (property, nullability, range, since, isPaid) in members.GetOrAdd(holder.GetType(), MembersOf))
        {
            var value = property.ValueProvider!.GetValue(holder);
            var repaired = since != null ? timeRepair.Repaired((DateTime)value!, since.ValueProvider!.GetValue(holder))
                : isPaid ? timeRepair.Repaired((TimeMark)value!, isPaid)
                : Repair(value, nullability, range, property.PropertyName!, timeRepair);
            if (repaired != null && !ReferenceEquals(repaired, value) && property.Writable)
                property.ValueProvider.SetValue(holder, repaired);
        }
    }

    /// <summary>The value itself, unless another has to be stored in its place.</summary>
    object? Repair(object? value, NullabilityInfo? nullability, WithinAttribute? range, string name, TimeRepair timeRepair)
    {
        var inner = nullability?.ElementType ?? nullability?.GenericTypeArguments.LastOrDefault();
        switch (value)
        {
            case null when nullability?.ReadState == NullabilityState.NotNull:
                throw new JsonSerializationException($"{name} lacks a value");
            case null or string:
                return value;
            case Enum:
                return IsMember(value) ? value : Enum.GetValues(value.GetType()).GetValue(0);
            case TimeMark mark:
                return timeRepair.Repaired(mark) is var past && past != mark ? past : value;
            case DateTime end:
                return timeRepair.Repaired(end) is var sooner && sooner != end ? sooner : value;
            case int or long or short:
                return Clamped(value, range?.Min ?? -1, range?.Max ?? double.MaxValue);
            case float or double:
                return Clamped(value, range?.Min ?? float.MinValue, Math.Min(range?.Max ?? double.MaxValue, float.MaxValue));
            case IDictionary map:
                foreach (var key in map.Keys.Cast<object>().ToArray())
                    if (map[key] is var held && Repair(held, inner, range, name, timeRepair) is var repaired
                        && !ReferenceEquals(repaired, held))
                        map[key] = repaired;
                return value;
            case IList list:
                for (int i = 0; i < list.Count; i++)
                    if (list[i] is var held && Repair(held, inner, range, name, timeRepair) is var repaired
                        && !ReferenceEquals(repaired, held))
                        list[i] = repaired;
                return value;
            case IEnumerable items:
                foreach (var item in items) Repair(item, inner, range, name, timeRepair);
                return value;
            case ValueType when value.GetType().Assembly != typeof(object).Assembly:
                var copy = System.Runtime.CompilerServices.RuntimeHelpers.GetObjectValue(value);
                Inspect(copy, timeRepair);
                return copy.Equals(value) ? value : copy;
            default:
                Inspect(value, timeRepair);
                return value;
        }
    }

    static bool IsMember(object value) => Enum.IsDefined(value.GetType(), value) || value.GetType().IsDefined(typeof(FlagsAttribute));

    static object Clamped(object number, double min, double max)
    {
        double value = Convert.ToDouble(number);
        return value >= min && value <= max
            ? number : Convert.ChangeType(Math.Clamp(double.IsNaN(value) ? 0 : value, min, max), number.GetType());
    }

    /// <summary>
    /// The members that a saved text can fill. Computed ones are left out, as they may need the others to be sound. Ends come first,
    /// because their repair needs the beginning as it was saved.
    /// </summary>
    Member[] MembersOf(Type type)
    {
        if (type.Assembly == typeof(object).Assembly || contracts.ResolveContract(type) is not JsonObjectContract contract) return [];
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var nullability = new NullabilityInfoContext();
        return
        [
            .. from property in contract.Properties
               where property is { Ignored: false, Readable: true }
               let member = property.DeclaringType!.GetMember(property.UnderlyingName!, MemberTypes.Property | MemberTypes.Field, Any)[0]
               where property.Writable || member is FieldInfo
                   || property.DeclaringType!.GetField($"<{member.Name}>k__BackingField", Any) != null
               let info = member is PropertyInfo known ? nullability.Create(known) : nullability.Create((FieldInfo)member)
               let since = member.GetCustomAttribute<SinceAttribute>() is { } end ? contract.Properties[end.Beginning] : null
               orderby since == null
               select new Member(
                   property, info, member.GetCustomAttribute<WithinAttribute>(), since, member.IsDefined(typeof(PaidAttribute))),
        ];
    }
}

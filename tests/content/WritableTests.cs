/*
 * Finds by reflection the members that JSON can set on the game's data classes and writes a small
 * file for each, to see that DefinitionReader accepts it. The search starts at the subclasses of
 * Definition; Note follows the member types it meets and puts new classes into a queue, together
 * with a Place that can wrap a value of the class in a whole definition. Sample and Values write
 * the least JSON that should be valid. The files are read together at the end, and faults past the
 * first line fail the test.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace Tests.Content;

/// <summary>The shipped content fills only some of what can be written. Here the reader makes one of everything.</summary>
public class WritableTests
{
    /// <summary>`In` writes the value of a class where a definition has one.</summary>
    sealed record Place(Type Definition, Func<string, string> In);

    /// <summary>
    /// A constructor parameter, field or property that can be written, under the name it has in
    /// JSON.
    /// </summary>
    sealed record Slot(string Name, Type Type);

    static readonly Assembly game = typeof(GameContent).Assembly;
    static readonly TypeIndex types = TypeIndex.Of(game);

    /// <summary>They wrap data, and no file names them.</summary>
    static readonly Type[] madeByCode = [typeof(ScaledRewardSetting), typeof(PitStopAngelUnit), typeof(PitStopShopUnit)];

    /// <summary>
    /// Classes whose members are still to be looked into. A class enters only when it is first
    /// added to `places`, so it is handled once and classes that refer to each other do not loop
    /// forever.
    /// </summary>
    readonly Queue<Type> open = [];
    readonly Dictionary<Type, Place> places = [];

    [Fact]
    public void Every_member_of_every_data_class_can_be_written()
    {
        // A definition is the outermost object of its file, so its values need no wrapping.
        foreach (var type in game.GetTypes().Where(type => type.IsSubclassOf(typeof(Definition)))) Note(type, new(type, values => values));
        var files = new List<DefinitionFile>();
        // The queue grows while it is emptied, as Note adds the classes that the slots lead to.
        while (open.TryDequeue(out var type))
            foreach (var slot in SlotsOf(type))
            {
                var place = places[type];
                // Wraps from the inside out: a value of the slot's type goes into an object of
                // this class, which this class's own place puts into the definition.
                Note(slot.Type, new(place.Definition, value => place.In(Values(type, slot, value))));
                // An unknown member, in a line of its own, is a fault that keeps the reader from checking whether the values make sense.
                var text = "{ \"?\": 0,\n" + place.In(Values(type, slot, Sample(slot.Type)))[1..];
                files.Add(new($"{place.Definition.Name}/{type.Name}.{slot.Name}.json", () => new StringReader(text)));
            }
        // Keeps the test from passing because reflection found little or nothing.
        Assert.True(files.Count > 4000, $"only {files.Count} members were found");
        DefinitionReader.ReadMore(files, game, new()).Faults.Where(fault => fault.Line > 1).Select(fault => $"{fault}").AssertNone();
    }

    /// <summary>Notes a class and those that derive from it, to be looked into later.</summary>
    void Note(Type type, Place place)
    {
        type = Meant(type);
        if (HeldBy(type) is { } held)
        {
            // Goes on with the element type, or with the value type of a map, and wraps the value
            // to match: `{ "1": value }` for a map with string keys, `[value]` for a list.
            Note(held[^1], new(place.Definition, value => place.In(held is [var key, _] ? $"{{ {Key(key)}: {value} }}" : $"[{value}]")));
            return;
        }
        // Simple values, enums and types from outside the game have no members to follow. Sample
        // writes them directly.
        if (type.Assembly != game || type.IsEnum || type.IsValueType || type.ContainsGenericParameters) return;
        if (!type.IsAbstract && !madeByCode.Contains(type) && places.TryAdd(type, place)) open.Enqueue(type);
        // Heirs can stand where the base is expected, but must say which class they are.
        // Definitions are left out here because the test has already noted them as roots.
        foreach (var heir in types.HeirsOf(type).Except(madeByCode)
            .Where(heir => !heir.IsAbstract && !heir.IsSubclassOf(typeof(Definition))))
            if (places.TryAdd(heir, Named(heir))) open.Enqueue(heir);

        // Cuts off the opening brace to put "Kind" first: `{ "Count": 1 }` becomes an object with
        // "Kind" and then "Count".
        Place Named(Type heir) => new(place.Definition, values => place.In($"{{ \"Kind\": \"{heir.Name}\", {values[1..]}"));
    }

    /// <summary>The least that can be written for a class, with one more member.</summary>
    static string Values(Type type, Slot more, string value)
    {
        // The member under test is taken out of the required ones, as writing it twice would be a
        // fault of its own.
        var others = Required(type).Where(slot => slot.Name != more.Name).Select(Written);
        return $"{{ {string.Join(", ", others.Prepend($"\"{more.Name}\": {value}"))} }}";
    }

    static string Written(Slot slot) => $"\"{slot.Name}\": {Sample(slot.Type, isShort: true)}";

    /// <summary>`isShort`: a list is empty, as some classes need lists of their own kind.</summary>
    static string Sample(Type type, bool isShort = false)
    {
        type = Meant(type);
        if (type == typeof(string)) return "\"1\"";
        if (type == typeof(bool)) return "true";
        if (type == typeof(UDateTime)) return "\"03/05/2025 14:07:09\"";
        if (type == typeof(TimeSpan)) return "\"00:01:30\"";
        if (type == typeof(Vector2)) return "[1, 2]";
        if (type == typeof(Vector3)) return "[1, 2, 3]";
        if (type.IsEnum) return $"\"{Enum.GetNames(type)[0]}\"";
        if (type.IsPrimitive || type == typeof(decimal) || type == typeof(SerializedTime)) return "1";
        if (HeldBy(type) is [var key, var value]) return isShort ? "{}" : $"{{ {Key(key)}: {Sample(value)} }}";
        if (HeldBy(type) is [var item]) return isShort ? "[]" : $"[{Sample(item)}]";
        // An abstract class cannot be made, so its first concrete heir stands in and is named by
        // "Kind" below.
        if ((type.IsAbstract ? Concrete(type) : type) is not { } made) return "null";       // no class of this kind can be named
        // Goes down through required members alone, with their lists empty. It comes to an end as
        // long as no class requires itself, directly or through others.
        var required = Required(made).Select(Written);
        return $"{{ {string.Join(", ", made == type ? required : required.Prepend($"\"Kind\": \"{made.Name}\""))} }}";
    }

    /// <summary>
    /// Looks through wrappers that do not show in JSON: `int?` is written as an int, and a
    /// Blueprint of a class as that class.
    /// </summary>
    static Type Meant(Type type) => Nullable.GetUnderlyingType(type) is { } value ? value
        : type.IsAssignableTo(typeof(Blueprint)) ? type.GenericTypeArguments[0]
        : type;

    static Type? Concrete(Type type) =>
        type == typeof(Definition) ? typeof(AudioConfig) : types.HeirsOf(type).FirstOrDefault(heir => !heir.IsAbstract);

    static string Key(Type type) => type.IsEnum ? Sample(type) : "\"1\"";

    /// <summary>What a list or a map holds; null for anything else.</summary>
    static Type[]? HeldBy(Type? type) => type switch
    {
        { IsArray: true } => [type.GetElementType()!],
        { GenericTypeArguments: [_, ..] and var held } when type.IsAssignableTo(typeof(IEnumerable))
            && (held.Length == 1 || IsMap(type)) => held,
        null => null,
        _ when type.Assembly != game || type.IsSubclassOf(typeof(Definition)) => null,
        _ => HeldBy(type.BaseType),
    };

    /// <summary>
    /// Called only for types with generic arguments, as GetGenericTypeDefinition throws for others.
    /// </summary>
    static bool IsMap(Type type) => type.GetGenericTypeDefinition() is var map
        && (map == typeof(Dictionary<,>) || map == typeof(IReadOnlyDictionary<,>));

    static IEnumerable<Slot> SlotsOf(Type type)
    {
        // Parameters count only where there is a single public constructor; with several, none are
        // taken.
        var parameters = type.GetConstructors() is [var only]
            ? only.GetParameters().Select(one => new Slot(one.Name!, one.ParameterType)) : [];
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(IsOpen).Where(field => !field.IsInitOnly);
        // An `init` accessor counts as a public setter here, so such properties are included.
        var properties = type.GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .Where(IsOpen).Where(one => one.SetMethod is { IsPublic: true });
        // A parameter and the property it fills differ at most in case, like `count` and `Count`,
        // and are one slot. Parameters come first, so their spelling is kept.
        return parameters.Concat(fields.Select(one => new Slot(one.Name, one.FieldType)))
            .Concat(properties.Select(one => new Slot(one.Name, one.PropertyType)))
            .DistinctBy(slot => slot.Name, StringComparer.OrdinalIgnoreCase);
    }

    static bool IsOpen(MemberInfo member) => !member.IsDefined(typeof(JsonIgnoreAttribute));

    /// <summary>
    /// The language marks `required` members with this attribute. GetMember respects case, so a
    /// parameter `count` does not find a property `Count`.
    /// </summary>
    static IEnumerable<Slot> Required(Type type) =>
        SlotsOf(type).Where(slot => type.GetMember(slot.Name).Any(member => member.IsDefined(typeof(RequiredMemberAttribute))));
}

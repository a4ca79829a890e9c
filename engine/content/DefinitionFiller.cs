/*
 * Turns the tree of written values for one definition into objects by reflection. Fill hands the
 * tree to SetMembers, which looks up each name in the ClassSchema and has Read turn the value into
 * the member's type. Convert picks the way by type and comes back through Object, List and Map for
 * what is nested. Below Read, a wrong value is thrown; Read catches it, notes it in Faults and
 * returns a marker that its callers skip. Ids are looked up in the provider at once, so it must
 * already know the definitions that are referred to.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine.Content;

/// <summary>
/// Gives one definition the values that are written for it. A wrong value is noted as a fault, and the others are still read. The JSON
/// library could do this too, but takes a second to find out about so many classes.
/// </summary>
sealed class DefinitionFiller(Definition definition, DefinitionsProvider all, TypeIndex types)
{
    sealed class WrongValue(string message) : Exception(message)
    {
        public string? MissingId { get; init; }
    }

    /// <summary>
    /// A marker of its own, compared by reference, because null is a proper value for a member.
    /// </summary>
    static readonly object faulty = new();

    public List<Fault> Faults { get; } = [];

    /// <summary>The definition, and those that are written in place within it.</summary>
    public List<Definition> Filled { get; } = [definition];

    /// <summary>
    /// The definition needs its Place beforehand: faults, and definitions written in place, take
    /// their file from it.
    /// </summary>
    public void Fill(WrittenValue values)
    {
        if (values.IsObject) SetMembers(definition, values);
        else AddFault(values, $"the values of a {definition.GetType().Name} belong here");
    }

    /// <summary>`faulty` when it is wrong.</summary>
    object? Read(WrittenValue value, Type type)
    {
        // WrongValue is caught first to keep its MissingId. The other catch takes what
        // constructors and converters throw, and looks beneath the wrapper that reflection puts
        // around it.
        try { return Convert(value, type); }
        catch (WrongValue e) { Faults.Add(new(definition.Place.File, value.Line, e.Message) { MissingId = e.MissingId }); }
        catch (Exception e) { AddFault(value, Fault.WithoutPath(e.GetBaseException().Message)); }
        return faulty;
    }

    object? Convert(WrittenValue value, Type type)
    {
        // A null for a plain value type goes on and is refused further down: for an int,
        // ReadScalar throws.
        if (value.Token == JsonToken.Null && (!type.IsValueType || Nullable.GetUnderlyingType(type) != null)) return null;
        if (type.IsValueType) type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(Vector2) || type == typeof(Vector3)) return Vector(value, flat: type == typeof(Vector2));
        // This comes before the tests for lists and objects, because what is written has the shape
        // of the blueprint's object, not of the blueprint.
        if (type.IsAssignableTo(typeof(Blueprint))) return BlueprintOf(value, type);
        if (value.IsList) return List(value, type);
        if (value.IsObject) return IsMap(type) ? Map(value, type) : Object(value, type);
        bool refers = type.IsAssignableTo(typeof(Definition)) || !type.IsValueType && types.HasHeirs(type);
        return refers ? FindReferred(value, type) : ReadScalar(value.Value, type);
    }

    /// <summary>
    /// A definition inside another one is written as its id, or in place where nothing else needs it and no save names it.
    /// </summary>
    Definition FindReferred(WrittenValue value, Type type)
    {
        if (value.Value is not string id) throw new WrongValue($"a {type.Name}, or the id of one, belongs here");
        var found = all.Find(id) ?? throw new WrongValue($"there is no {type.Name} \"{id}\"") { MissingId = id };
        return type.IsInstanceOfType(found) ? found : throw new WrongValue($"\"{id}\" is a {found.GetType().Name}, not a {type.Name}");
    }

    /// <summary>Makes the object once right away, so that faults in it are found.</summary>
    object BlueprintOf(WrittenValue value, Type type)
    {
        var thing = type.GenericTypeArguments[0];
        // Kept from before the first conversion, as that one works on the value itself. Each later
        // call converts a fresh copy with a filler of its own, so only the faults of this first
        // try reach Faults.
        var kept = value.Copy();
        _ = Convert(value, thing);
        return Activator.CreateInstance(type, () => new DefinitionFiller(definition, all, types).Convert(kept.Copy(), thing)!)!;
    }

    /// <summary>
    /// "Kind" says which class to make, where others derive from the member's class. Without it, the member's own class is made.
    /// </summary>
    object Object(WrittenValue values, Type type)
    {
        if (type.IsEnum || type.IsAssignableTo(typeof(ICollection)) || type.Namespace?.Split('.')[0] == nameof(System))
            throw new WrongValue($"a {type.Name} has no members to write");
        // "Kind" is taken only where there is a choice of class. Elsewhere it stays among the
        // parts and counts as a member's name like any other.
        if ((type.IsAbstract || type.IsAssignableTo(typeof(Definition)) || types.HasHeirs(type)) && values.TakeKind() is { } kind)
            type = types.Find(kind, type, out var wrong) ?? throw new WrongValue(wrong);
        if (type.IsAbstract) throw new WrongValue($"\"Kind\" must say which {type.Name} this is");
        var schema = ClassSchema.Of(type);
        var arguments = schema.DefaultArguments();
        // A slot without a Member is a constructor's parameter. One that is faulty or not written
        // keeps its default, or null if it has none, so that the object can still be made and its
        // other values checked.
        if (arguments.Length > 0)
            foreach (var value in values.Parts)
                if (schema.Find(value.Name) is { Member: null } slot && Read(value, slot.Type) is var read && read != faulty)
                    arguments[slot.Place] = read;
        var made = schema.Make(arguments);
        if (made is Definition inPlace)
        {
            inPlace.Place = (definition.Place.File, values.Line);
            if (inPlace is IDefinitionSingle && all.FindSingle(type) is { } usual) inPlace.Id = usual.Id;       // it replaces that one
            Filled.Add(inPlace);
        }
        // Goes through the same parts again, and passes over those that the constructor took.
        SetMembers(made, values);
        return made;
    }

    void SetMembers(object holder, WrittenValue values)
    {
        var schema = ClassSchema.Of(holder.GetType());
        foreach (var value in values.Parts)
        {
            // Null means an unknown name, which is a fault. A slot without a Member was the
            // constructor's and is skipped silently.
            var slot = schema.Find(value.Name);
            if (slot == null) AddFault(value, $"a {holder.GetType().Name} has no \"{value.Name}\"");
            if (slot?.Member == null || Read(value, slot.Type) is var read && read == faulty) continue;
            // A setter may refuse the value with an exception, which becomes a fault on the
            // value's line.
            try { slot.Set(holder, read); }
            catch (Exception e) { AddFault(value, e.Message); }
        }
        // Names are compared by way of the schema, so "speed" satisfies a required Speed. A null
        // counts as missing, but a faulty value counts as written, which spares it a second fault.
        foreach (var name in schema.Required)
            if (!values.Parts.Exists(value => value.Token != JsonToken.Null && schema.Find(value.Name)?.Name == name))
                AddFault(values, $"a {holder.GetType().Name} needs its \"{name}\"");
    }

    object List(WrittenValue values, Type type)
    {
        // For a string or an int no item type is found, so a list written there is refused as a
        // whole.
        var item = ItemOf(type) ?? throw new WrongValue($"a {type.Name} belongs here, not a list");
        var read = values.Parts.ConvertAll(value => Read(value, item));
        // Faulty items are dropped only after all have been read, so each gets its own fault.
        read.RemoveAll(static one => one == faulty);
        var array = Array.CreateInstance(item, read.Count);
        for (int i = 0; i < read.Count; i++) array.SetValue(read[i], i);
        // An array will do for T[], IEnumerable<T> or IReadOnlyList<T>. List<T> and HashSet<T> are
        // made from it by their constructor below.
        if (type.IsInstanceOfType(array)) return array;
        if (type.GetConstructor([typeof(IEnumerable<>).MakeGenericType(item)]) is { } takesAll) return takesAll.Invoke([array]);
        var collection = Activator.CreateInstance(type)!;       // a class of the game that derives from a list or a set
        var add = typeof(ICollection<>).MakeGenericType(item).GetMethod("Add")!;
        foreach (var one in read) add.Invoke(collection, [one]);
        return collection;
    }

    IDictionary Map(WrittenValue values, Type type)
    {
        var held = type.GenericTypeArguments;
        var map = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(held) : type)!;
        // A faulty value costs only its own entry. A key that can't be read throws out of the
        // loop, and the whole map is faulty. Of two equal keys the later wins.
        foreach (var value in values.Parts)
            if (Read(value, held[1]) is var read && read != faulty) map[ReadScalar(value.Name, held[0])!] = read;
        return map;
    }

    static object Vector(WrittenValue value, bool flat)
    {
        int count = flat ? 2 : 3;
        if (!value.IsList || value.Parts.Count != count) throw new WrongValue($"{count} numbers belong here");
        float At(int i) => (float)ReadScalar(value.Parts[i].Value, typeof(float))!;
        return flat ? new Vector2(At(0), At(1)) : (object)new Vector3(At(0), At(1), At(2));
    }

    /// <summary>Times, dates and whatever brings a converter of its own are left to the JSON library.</summary>
    static object? ReadScalar(object? value, Type type)
    {
        // The only way through for a bool: the last test below turns away whatever else is written
        // for one.
        if (type == value?.GetType()) return value;
        // Six hex digits without a prefix: "FFDE52" gives 0xFFDE52, which is 16768594. A uint
        // written as a number goes on to the conversion below.
        if (type == typeof(uint) && value is string color)
            return color.Length == 6 && uint.TryParse(color, NumberStyles.AllowHexSpecifier, null, out uint rgb)
                ? rgb : throw new WrongValue($"\"{color}\" is no number, and no colour as \"FFDE52\" is one");
        if (type.IsEnum)
            return Enum.TryParse(type, $"{value}", ignoreCase: true, out var member)
                ? member : throw new WrongValue($"\"{value}\" is no {type.Name}");
        if (!type.IsPrimitive && type != typeof(decimal)) return new JValue(value).ToObject(type);
        if (value is string && type != typeof(bool)) throw new WrongValue($"a number belongs here, without quotes, not \"{value}\"");
        // A fraction is let through only for types that can hold one, since ChangeType would round
        // 2.5 to 2 for an int without a word. A whole number that is too large, as 300 for a byte,
        // makes ChangeType throw, and Read notes that.
        bool fits = value is long || value is double && (type == typeof(float) || type == typeof(double) || type == typeof(decimal));
        return fits && type != typeof(bool)
            ? System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture)
            : throw new WrongValue($"\"{value}\" is no {type.Name}");
    }

    /// <summary>
    /// Climbs the base classes until one has a single type argument: a class that derives from
    /// List&lt;int&gt; gives int. A dictionary has two, so it gives null.
    /// </summary>
    static Type? ItemOf(Type? list) => list switch
    {
        null => null,
        { IsArray: true } => list.GetElementType(),
        { GenericTypeArguments: [var item] } when list.IsAssignableTo(typeof(IEnumerable)) => item,
        _ => ItemOf(list.BaseType),
    };

    /// <summary>
    /// Only these two types themselves. A class that derives from Dictionary is no map here, and
    /// Object refuses it as a collection.
    /// </summary>
    static bool IsMap(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() is var map &&
        (map == typeof(Dictionary<,>) || map == typeof(IReadOnlyDictionary<,>));

    void AddFault(WrittenValue value, string message) => Faults.Add(new(definition.Place.File, value.Line, message));
}

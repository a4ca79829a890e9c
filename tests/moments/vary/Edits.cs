using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Moments;

/// <summary>
/// Changes that an author could make, always in the same order: first those in texts, then in turn a copy, a misspelt name and another
/// value. In each round every sort of value is changed once, however often it is written, and the most dangerous changes come first. New
/// content elsewhere alters none of them.
/// </summary>
public sealed partial class Edits
{
    /// <summary>
    /// `Sort`: the same for all that is written for one member of one class. `Holder`: the id of its definition, if others share the file.
    /// </summary>
    sealed record Place(string File, string Sort, string? Holder, JToken Token)
    {
        /// <summary>The member for which it is written, alone or in a list.</summary>
        public string Member { get; } = Token.Ancestors().OfType<JProperty>().First().Name;
    }

    readonly string content;
    readonly DefinitionsProvider all;
    readonly Place[][] sorts;
    readonly ILookup<string, string> textsOfMember;
    readonly ILookup<string, Type> enumsOfMember;
    readonly HashSet<string> members;

    public Edits(string content)
    {
        this.content = content;
        all = new GameContent(content).Definitions;
        var places = Directory.GetDirectories(Path.Combine(content, "definitions"))
            .Where(area => Path.GetFileName(area) != "services")        // its stand-ins say in the log what they lack
            .SelectMany(area => Directory.GetFiles(area, "*.json", SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal).SelectMany(PlacesIn).ToArray();
        sorts = [.. places.GroupBy(place => place.Sort).OrderBy(sort => ChanceOf(sort.Key).Next()).Select(sort => sort.ToArray())];
        textsOfMember = places.Where(place => place.Token.Type == JTokenType.String).Select(place => (place.Member, Text: $"{place.Token}"))
            .Distinct().ToLookup(one => one.Member, one => one.Text);
        var held = typeof(GameContent).Assembly.GetTypes().SelectMany(MembersOf).ToArray();
        members = held.Select(member => member.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        enumsOfMember = held
            .SelectMany(
                held => held.Type.GenericTypeArguments.Append(held.Type.GetElementType()).Append(held.Type),
                (held, type) => (held.Name, Type: type))
            .Where(held => held.Type is { IsEnum: true }).ToLookup(held => held.Name, held => held.Type!, StringComparer.OrdinalIgnoreCase);
    }

    public IEnumerable<Edit> All() => InTexts().Concat(InTurn(Copies(), Misspelt(), InDefinitions()));

    static IEnumerable<Edit> InTurn(params IEnumerable<Edit>[] kinds)
    {
        List<IEnumerator<Edit>> left = [.. kinds.Select(kind => kind.GetEnumerator())];
        while (left.Count > 0)
        {
            left.RemoveAll(kind => !kind.MoveNext());
            foreach (var kind in left) yield return kind.Current;
        }
    }

    /// <summary>One definition of each class whose definitions lie together in one file.</summary>
    IEnumerable<Edit> Copies() =>
        from kind in sorts.SelectMany(sort => sort).Where(place => place.Holder != null).GroupBy(place => Path.GetFileName(place.File))
        orderby ChanceOf(kind.Key).Next()
        let place = ChanceOf("a copy of " + kind.Key).Pick(kind.DistinctBy(place => place.Holder).ToArray())
        select new Copied(place.File, place.Holder!);

    /// <summary>One name of each sort, also where it is a dictionary's key.</summary>
    IEnumerable<Edit> Misspelt()
    {
        foreach (var sort in sorts)
        {
            var place = ChanceOf("misspelt " + sort[0].Sort).Pick(sort);
            if (place.Token is JValue { Value: string { Length: > 1 } name })
                yield return new ChangedValue(place.File, place.Token.Path, $"misspelt, {name}", _ => Misspelt(name));
            if (place.Token.Parent is JProperty { Parent: JObject map } key && !members.Contains(key.Name))
                yield return new ChangedValue(place.File, map.Path, $"misspelt, {key.Name}", old => WithMisspelt((JObject)old, key.Name));
        }
    }

    static JObject WithMisspelt(JObject map, string key) => new(map.Properties().Select(property =>
        property.Name == key ? new JProperty(Misspelt(key), property.Value) : property));

    /// <summary>The last two letters are swapped; if they are alike, one lacks.</summary>
    static string Misspelt(string name) => name[^1] == name[^2] ? name[..^1] : name[..^2] + name[^1] + name[^2];

    IEnumerable<Edit> InDefinitions()
    {
        for (int round = 0, found = 1; found > 0; round++)
        {
            found = 0;
            foreach (var sort in sorts)
            {
                var random = ChanceOf(sort[0].Sort);
                var place = random.Pick(sort);
                var (way, value) = WaysFor(place, random).ElementAtOrDefault(round);
                if (way == null) continue;
                found++;
                yield return new ChangedValue(place.File, place.Token.Path, $"{way}, {Short(place.Token)} > {Short(value)}", _ => value);
            }
        }
    }

    /// <summary>The most dangerous first; null for what is left out.</summary>
    IEnumerable<(string Way, JToken? Value)> WaysFor(Place place, Random random)
    {
        if (place.Token.Parent is JProperty) yield return ("left out", null);
        switch (place.Token)
        {
            case JArray { Count: > 0 } list:
                yield return ("emptied", new JArray());
                if (list.Count > 1) yield return ("the first only", new JArray(list[0]));
                yield return ("one twice", new JArray(list.Append(random.Pick(list.ToArray()))));
                break;
            case JValue { Value: bool flag }:
                yield return ("turned", !flag);
                break;
            case JValue { Value: long or double } number:
                foreach (double other in new[] { 0, 1, (double)number * 2, (double)number * 10, (double)number - 1 })
                    if (other >= 0 && other != (double)number) yield return ("another number", number.Value is long ? (long)other : other);
                break;
            case JValue { Value: string text }:
                if (Color().IsMatch(text)) yield return ("a colour as in texts", "#" + text);
                string[] others = [.. OthersThan(text, place.Member).Where(other => other != text)];
                if (others is not []) yield return ("another one", random.Pick(others));
                break;
        }
    }

    /// <summary>Definitions of the same class, members of the same enumeration, or else what is written for that member anywhere.</summary>
    IEnumerable<string> OthersThan(string text, string member) =>
        all.TryGet<Definition>(text) is { } named
            ? all.GetAllOf<Definition>().Where(one => one.GetType() == named.GetType()).Select(one => one.Id)
        : enumsOfMember[member].FirstOrDefault(kind => Enum.TryParse(kind, text, true, out _)) is { } kind ? Enum.GetNames(kind)
        : textsOfMember[member];

    /// <summary>Each slip once. It is the same in all languages: else `check` finds it when it compares them.</summary>
    IEnumerable<Edit> InTexts()
    {
        var texts = Directory.GetFiles(Path.Combine(content, "texts", "en")).Order(StringComparer.Ordinal)
            .SelectMany(
                path => JObject.Parse(File.ReadAllText(path)).Properties(), (path, text) => (File: Path.GetFileName(path), text.Value))
            .ToArray();
        (string, string)[] slips =
            [("{0}", "{1}"), ("{0}", "{0"), ("{0}", "{count}"), ("<color=#FFDE52>", "<color=orange>"), ("<color=#", "<color=")];
        return from slip in slips
               let text = ChanceOf(slip.Item2).Pick(texts.Where(text => $"{text.Value}".Contains(slip.Item1)).ToArray())
               select new ChangedValue(
                   "texts/*/" + text.File, text.Value.Path, $"{slip.Item1} > {slip.Item2}",
                   old => $"{old}".Replace(slip.Item1, slip.Item2));
    }

    /// <summary>All but "Kind" and "Like", which are no values, and the ids of a file that holds many definitions.</summary>
    IEnumerable<Place> PlacesIn(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        bool holdsMany = TypeIndex.Of(typeof(GameContent).Assembly).Named(name) is not [];
        string kind = holdsMany ? name : Path.GetFileName(Path.GetDirectoryName(path)!);
        return from token in JObject.Parse(File.ReadAllText(path)).Descendants()
               where token is not JProperty && token.Parent is not JProperty { Name: "Kind" or "Like" }
               let names = token.AncestorsAndSelf().OfType<JProperty>().Select(member => member.Name).Reverse()
               let members = names.Skip(holdsMany ? 1 : 0).ToArray()
               where members is not []
               let sort = $"{kind}.{string.Join('.', members)} {token.Parent is JArray}"
               select new Place(Path.GetRelativePath(content, path), sort, holdsMany ? names.First() : null, token);
    }

    static Random ChanceOf(string what) => new(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(what))));

    static IEnumerable<(string Name, Type Type)> MembersOf(Type type) =>
        type.GetFields().Select(field => (field.Name, field.FieldType))
            .Concat(type.GetProperties().Select(property => (property.Name, property.PropertyType)));

    static string Short(JToken? value)
    {
        string text = value?.ToString(Formatting.None) ?? "";
        return text.Length > 70 ? text[..70] + "..." : text;
    }

    [GeneratedRegex("^[0-9A-F]{6}$")] private static partial Regex Color();
}

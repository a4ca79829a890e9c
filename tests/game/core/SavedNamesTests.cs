using Newtonsoft.Json.Serialization;

namespace Tests.Game.Core;

/// <summary>A save knows members by their names: one that is renamed begins anew for every player, and nothing complains.</summary>
public sealed class SavedNamesTests
{
    static readonly DefaultContractResolver contracts = new();
    static readonly Type[] all = typeof(IState).Assembly.GetTypes();

    /// <summary>
    /// The list holds every name that a save can have. A missing member gets its old name back, as a JsonProperty, or a migration that
    /// knows that name; then its line is deleted. A new member gets a line.
    /// </summary>
    [Fact]
    public void Whatever_was_saved_keeps_its_name()
    {
        string[] listed = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "fixtures", "saved-names.txt"));
        string[] now = [.. KindsOf(typeof(IState)).SelectMany(state => NamesIn(state, state.FullName!, []))];
        listed.Except(now).Select(name => $"saves still call it {name}")
            .Concat(now.Except(listed).Select(name => $"new, and not yet in tests/fixtures/saved-names.txt: {name}")).AssertNone();
    }

    static IEnumerable<Type> KindsOf(Type type) => all.Where(kind => !kind.IsAbstract && kind.IsAssignableTo(type));

    /// <summary>The names of all that a type holds. `above`: the types that it is held by.</summary>
    static IEnumerable<string> NamesIn(Type type, string path, Type[] above)
    {
        if (above.Contains(type)) return [path];
        return contracts.ResolveContract(type) switch
        {
            { Converter: not null } => [path],
            JsonArrayContract list => NamesIn(list.CollectionItemType!, path + "[]", above),
            JsonDictionaryContract map =>
            [
                .. map.DictionaryKeyType!.IsEnum ? Enum.GetNames(map.DictionaryKeyType).Select(key => $"{path}{{{key}}}") : [],
                .. NamesIn(map.DictionaryValueType!, path + "{}", above),
            ],
            JsonObjectContract members =>
            [
                .. type.IsAbstract ? KindsOf(type).Select(kind => $"{path}: {kind.FullName}") : [],
                .. members.Properties.Where(member => !member.Ignored)
                    .SelectMany(member => NamesIn(member.PropertyType!, $"{path}.{member.PropertyName}", [.. above, type])),
            ],
            _ => [path],
        };
    }
}

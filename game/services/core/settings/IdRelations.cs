/*
 * Holds two list-backed collections that content can be written into and that are searched from
 * front to back. IdRelations maps many keys to one shared value and finds it by the key object or
 * by the key's Id, both through TryFind. IdsCollection keeps single definitions and finds them by
 * Id. Neither builds an index, so a lookup costs a walk through the list, and order decides
 * between duplicates.
 */
using System.Collections;
using Newtonsoft.Json;

namespace Services;

/// <summary>Groups of definitions that share a value, written as a list of keys and value. The first group that has a key counts.</summary>
public sealed class IdRelations<TKey, TValue> : List<IdRelations<TKey, TValue>.Element> where TKey : Definition
{
    public sealed record Element(IReadOnlyList<TKey> Keys, TValue Value);

    /// <summary>
    /// Flattened over the groups, so a key that stands in two of them comes twice.
    /// </summary>
    public IEnumerable<TKey> Keys => this.SelectMany(element => element.Keys);
    public IEnumerable<TValue> Values => this.Select(element => element.Value);

    /// <summary>
    /// Lets a collection initializer write a group as { keys, value }.
    /// </summary>
    public void Add(TKey[] keys, TValue value) => Add(new(keys, value));

    /// <summary>
    /// For a value type a missing key gives the default, such as 0, just like a stored 0;
    /// TryGetValue tells them apart.
    /// </summary>
    public TValue? GetValue(TKey key) => TryGetValue(key, out var value) ? value : default;
    public bool TryGetValue(TKey key, out TValue value) => TryFind(key, static (one, key) => one == key, out value);
    public bool TryGetValue(string keyName, out TValue value) => TryFind(keyName, static (one, name) => one.Id == name, out value);

    /// <summary>
    /// With the groups [a, b] = 1 and [b, c] = 2, b gives 1 and c gives 2. `wanted` is passed along
    /// so that the matching lambdas can be static and capture nothing.
    /// </summary>
    bool TryFind<T>(T wanted, Func<TKey, T, bool> matches, out TValue value)
    {
        foreach (var (keys, shared) in this)
            for (int i = 0; i < keys.Count; i++)
            {
                if (!matches(keys[i], wanted)) continue;
                value = shared;
                return true;
            }
        value = default!;
        return false;
    }
}

/// <summary>Definitions in an order, found by id.</summary>
[JsonObject]
public abstract class IdsCollection<T> : Definition, IEnumerable<T> where T : Definition
{
    /// <summary>
    /// Json.NET would read an enumerable class as a bare array; JsonObject makes it read this
    /// member by name.
    /// </summary>
    public List<T> collection { get; init; } = [];

    public void Add(T item) => collection.Add(item);

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (collection.Count == 0) fault("it needs something in its \"collection\"");
    }

    public bool TryGetByName(string name, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? item)
    {
        foreach (var one in collection)
        {
            if (one.Id != name) continue;
            item = one;
            return true;
        }
        item = null;
        return false;
    }

    public IEnumerator<T> GetEnumerator() => collection.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

using System.Collections;

namespace Services;

/// <summary>Works out each value once, when it is first asked for. A null key gives the default value.</summary>
public sealed class DictionaryCache<T, T2>(Func<T, T2> create) : IEnumerable<KeyValuePair<T, T2>> where T : notnull
{
    readonly Dictionary<T, T2> cache = [];

    public T2? this[T? key]
    {
        get => key == null ? default : cache.TryGetValue(key, out var known) ? known : cache[key] = create(key);
        set => cache[key!] = value!;
    }

    public IEnumerator<KeyValuePair<T, T2>> GetEnumerator() => cache.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

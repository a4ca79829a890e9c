/*
 * Walks lists by index and a dictionary by its own struct enumerator, so that no enumerator has to
 * be put on the heap; an empty collection gives 0.
 */
namespace Util;

/// <summary>Counts and sums for per-frame code: with a static lambda they allocate nothing.</summary>
public static class FastQuery
{
    public static int FastSum<T>(this IReadOnlyList<T> list, Func<T, int> value)
    {
        int sum = 0;
        for (int i = 0; i < list.Count; i++) sum += value(list[i]);
        return sum;
    }

    public static int FastCount<T>(this IReadOnlyList<T> list, Func<T, bool> predicate)
    {
        int count = 0;
        for (int i = 0; i < list.Count; i++) if (predicate(list[i])) count++;
        return count;
    }

    /// <summary>
    /// Asks for the concrete Dictionary because foreach through an interface would box the
    /// enumerator. The predicate must not add entries, or the loop throws.
    /// </summary>
    public static int FastCount<TKey, TValue>(
        this Dictionary<TKey, TValue> map, Func<KeyValuePair<TKey, TValue>, bool> predicate) where TKey : notnull
    {
        int count = 0;
        foreach (var entry in map) if (predicate(entry)) count++;
        return count;
    }
}

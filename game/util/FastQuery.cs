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

    public static int FastCount<T>(this IReadOnlyList<T> list, Func<T, bool> counts)
    {
        int count = 0;
        for (int i = 0; i < list.Count; i++) if (counts(list[i])) count++;
        return count;
    }

    public static int FastCount<TKey, TValue>(
        this Dictionary<TKey, TValue> map, Func<KeyValuePair<TKey, TValue>, bool> counts) where TKey : notnull
    {
        int count = 0;
        foreach (var entry in map) if (counts(entry)) count++;
        return count;
    }
}

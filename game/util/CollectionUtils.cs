namespace Util;

public static class CollectionUtils
{
    public static void Shuffle<T>(this IList<T> list, Random random)
    {
        for (int n = list.Count; n > 1; n--)
        {
            int other = random.Next(n);
            (list[other], list[n - 1]) = (list[n - 1], list[other]);
        }
    }

    /// <summary>Each is drawn by itself, so the same one may come again.</summary>
    public static IEnumerable<T> TakeRandom<T>(this IReadOnlyList<T> list, int count, Random random)
    {
        for (int i = 0; i < count; i++) yield return random.Pick(list);
    }

    public static IEnumerable<T> WhereNot<T>(this IEnumerable<T> source, Func<T, bool> predicate) => source.Where(item => !predicate(item));

    public static void AddRange<T>(this ICollection<T> target, IEnumerable<T> source)
    {
        ArgumentNullException.ThrowIfNull(target);
        ArgumentNullException.ThrowIfNull(source);
        foreach (var item in source) target.Add(item);
    }

    /// <summary>Whether `start` can be reached from itself by following `next`, in one step or more.</summary>
    public static bool LeadsToItself<T>(this T start, Func<T, IEnumerable<T>> next) where T : class
    {
        var seen = new HashSet<T>();
        var ahead = new Stack<T>(next(start));
        while (ahead.TryPop(out var one))
        {
            if (one == start) return true;
            if (seen.Add(one)) foreach (var further in next(one)) ahead.Push(further);
        }
        return false;
    }

    /// <summary>Those that occur most often, with how often that is.</summary>
    public static Dictionary<T, int> FindMostFrequentElements<T>(this IEnumerable<T>? list) where T : notnull
    {
        var counts = (list ?? []).CountBy(item => item).ToArray();
        int most = counts.Length == 0 ? 0 : counts.Max(c => c.Value);
        return counts.Where(c => c.Value == most).ToDictionary();
    }
}

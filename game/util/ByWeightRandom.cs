namespace Util;

public interface IRandomByWeight
{
    int Weight { get; }
}

/// <summary>The one weighted pick. Each takes exactly one draw, whatever the list holds, so that seeded sequences stay in step.</summary>
public static class ByWeightRandom
{
    /// <summary>Null when the list is empty or all of it is excluded; the first one when all weights are 0.</summary>
    public static T? RandomElementByWeight<T>(this IReadOnlyList<T> list, Random random, ICollection<T>? exclude = null)
        where T : IRandomByWeight =>
        list.RandomElementByWeight(random, out _, exclude);

    public static T? RandomElementByWeight<T>(this IReadOnlyList<T> list, Random random, out int index, ICollection<T>? exclude = null)
        where T : IRandomByWeight =>
        Pick(list, static option => option.Weight, random, exclude, out index);

    public static (T1 Item, T2 Value) RandomElementByWeight<T1, T2>(
        this IReadOnlyList<(T1, T2)> list, Random random, ICollection<(T1, T2)>? exclude = null)
        where T1 : IRandomByWeight => Pick(list, static pair => pair.Item1.Weight, random, exclude, out _);

    static T? Pick<T>(IReadOnlyList<T> list, Func<T, int> weight, Random random, ICollection<T>? exclude, out int index)
    {
        int total = 0, first = -1;
        for (int i = 0; i < list.Count; i++)
        {
            if (exclude?.Contains(list[i]) == true) continue;
            total = checked(total + weight(list[i]));
            if (first < 0) first = i;
        }
        float threshold = total * (float)random.NextDouble(), sum = 0;
        for (index = 0; index < list.Count; index++)
            if (exclude?.Contains(list[index]) != true && (sum += weight(list[index])) >= threshold) return list[index];
        index = Math.Max(first, 0);
        return first < 0 ? default : list[first];
    }
}

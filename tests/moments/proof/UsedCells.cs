using System.Reflection;

namespace Moments;

/// <summary>Moves the items of a list on by one, and back: each must look in a used cell as it did in its first one.</summary>
static class UsedCells
{
    const float Settling = 0.4f;

    /// <summary>So high that a list has a cell for each of its items, and not only for those in view.</summary>
    const float Unrolled = 100_000;

    /// <summary>Left out, because these cells also show which one is chosen, and the choice does not move on with the items.</summary>
    static readonly Type[] withChoice = [typeof(ExchangeItemView), typeof(DailyMission), typeof(SkinCard)];

    static readonly MethodInfo check = typeof(UsedCells).GetMethod(nameof(Check), BindingFlags.NonPublic | BindingFlags.Static)!;

    public static IEnumerable<string> Read(Tester tester, Window window) =>
        from list in window.FindAll<Element>().ToArray()
        let kind = list.GetType().GetInterface(typeof(ICells<,>).Name)?.GetGenericArguments()
        where kind != null && !withChoice.Contains(kind[1]) && list is { Alive: true, ActiveInTree: true }
        from fault in (IEnumerable<string>)check.MakeGenericMethod(kind).Invoke(null, [tester, list])!
        select $"{window.GetType().Name}: {fault}";

    static IEnumerable<string> Check<TItem, TCell>(Tester tester, ICells<TItem, TCell> list) where TCell : Element, IShows<TItem>
    {
        TItem[] items = [.. list.Items];
        if (items.Length < 2) yield break;
        var scroll = list as Scroll;
        float height = scroll?.Height ?? 0;
        scroll?.Height = Unrolled;
        var fresh = Show(items);
        var turned = Show([.. items[1..], items[0]]);
        var again = Show(items);
        scroll?.Height = height;
        for (int i = 0; i < items.Length; i++)
        {
            if (fresh[i] is not { } before) continue;
            foreach (var now in new[] { turned[i == 0 ? ^1 : i - 1], again[i] })
                if (now != null && !now.SequenceEqual(before)) yield return $"a used {typeof(TCell).Name} {Difference(before, now)}";
        }

        string[]?[] Show(TItem[] shown)
        {
            tester.Do(() => list.Show(shown));
            tester.Wait(Settling);
            return [.. shown.Select((_, i) => list.CellOf(i) is { ActiveInTree: true } cell ? [.. LookOf(cell)] : (string[]?)null)];
        }
    }

    static string Difference(string[] before, string[] now)
    {
        int first = before.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count();
        return $"shows {now.ElementAtOrDefault(first) ?? "nothing"} for {before.ElementAtOrDefault(first) ?? "nothing"}";
    }

    /// <summary>All that it shows, with the colours but without digits, because numbers may still be counting.</summary>
    static IEnumerable<string> LookOf(Element element)
    {
        if (!element.Active) return [];
        return element.Children.OfType<Element>().SelectMany(LookOf).Prepend(Look.Of(element, WithoutDigits)).OfType<string>();
    }

    static string WithoutDigits(string text) => string.Concat(text.Where(letter => !char.IsDigit(letter)));
}

using System.Collections;

namespace Moments;

/// <summary>
/// What can be chosen in a window: parts of one class that lie side by side and can be tapped, and whatever an arrow leads to.
/// </summary>
static class Choices
{
    /// <summary>`Id`: the id of what it shows, or null if that has none.</summary>
    public sealed record Thing(string? Id, Action Choose);

    const string Page = "page";

    /// <summary>
    /// Parts that are no choice for the main button: purses, pages, filters, what a tap only explains or buys at once, and neighbours,
    /// whose cheers go to the server.
    /// </summary>
    static readonly Type[] notChoices =
    [
        typeof(GameResourceView), typeof(Tab), typeof(TabRow), typeof(FilterSelectButton),
        typeof(MissionRewardPoint), typeof(ButtonAbilityTemplate), typeof(GigaGrindBoosterView),
        typeof(GlobalLeaderboardPlaceView), typeof(EpisodeCell),
    ];

    /// <summary>
    /// The kinds of things that can be chosen, by the names of their classes. A main screen has none, because it has no main button.
    /// </summary>
    public static string[] KindsIn(Window? window)
    {
        if (window is null or ResourcesHud) return [];
        var kinds = Groups(window).Select(group => group.Key);
        return [.. ArrowIn(window) == null ? kinds : kinds.Append(Page)];
    }

    /// <summary>The things of that kind, in the order in which they lie in the window.</summary>
    public static Thing[] In(Window window, string kind) => kind == Page
        ? [new(null, () => { }), new(null, () => ArrowIn(window)?.Click())]
        : [.. Groups(window).Where(group => group.Key == kind).SelectMany(group => group)];

    static IEnumerable<IGrouping<string, Thing>> Groups(Window window) =>
        from button in Tappable(window)
        let part = PartAround(button, window)
        where part != null
        group button by part into buttons
        group new Thing(IdOf(buttons.Key), buttons.First().Click) by buttons.Key.GetType().Name into things
        where things.Count() > 1
        select things;

    /// <summary>The outermost part around a button that has others of its class beside it.</summary>
    static Element? PartAround(Button button, Window window)
    {
        Element? thing = null;
        for (Element part = button; part != window; part = (Element)part.Parent!)
            if (part.GetType().Assembly == typeof(IronwakeGame).Assembly && HasLikesBeside(part)) thing = part;
        return Array.Exists(notChoices, kind => kind.IsInstanceOfType(thing)) ? null : thing;
    }

    static bool HasLikesBeside(Element part) =>
        part.Parent!.Children.Any(other => other != part && other.Active && other.GetType() == part.GetType());

    static string? IdOf(Element cell)
    {
        if (cell.Parent?.GetType().GetInterface(typeof(ICells<,>).Name) is not { } list) return null;
        var items = ((IEnumerable)list.GetProperty(nameof(ICells<,>.Items))!.GetValue(cell.Parent)!).Cast<object>();
        var cellOf = list.GetMethod(nameof(ICells<,>.CellOf))!;
        object item = items.Where((_, i) => cellOf.Invoke(cell.Parent, [i]) == cell).First();
        return item.GetType().GetProperty("Id")?.GetValue(item) as string;
    }

    static Button? ArrowIn(Window window) =>
        Tappable(window).FirstOrDefault(button => button.Children is [Picture { Art: "page_next" or "page_back" }]);

    static IEnumerable<Button> Tappable(Window window) =>
        window.FindAll<Button>().Where(button => button is { ActiveInTree: true, Interactable: true, Clicked: not null });
}

/*
 * At start ResourceSpendButtons registers one hub entry per schedule index, each with a factory
 * that builds a ResourcesHudResourceSpendButton bound to that index. The button stores nothing
 * about the event itself: availability, mark, countdown and icon are asked of the injected modules
 * by that index.
 */
namespace UI.ResourceSpend;

/// <summary>There while the spending event of a schedule is on.</summary>
public sealed class ResourcesHudResourceSpendButton(int scheduleIndex, string? door)
    : HubButton(Tone.Green, "hub_market", "spend_title", door)
{
    [Inject] readonly ResourceSpendModule spending = null!;
    [Inject] readonly ResourceSpendQuestsModule quests = null!;
    [Inject] readonly ResourceSpendOffersModule offers = null!;
    [Inject] readonly ResourceSpendSnakeOffersModule chain = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public override bool Available => spending.IsOn(scheduleIndex);

    protected override string? Mark =>
        offers.ShouldShowPoi(scheduleIndex) || quests.ShouldShowPoi(scheduleIndex) || chain.ShouldShowPoi(scheduleIndex) ? "!" : null;

    protected override void Open() => windows.Show<ResourceSpendQuestsWindow>(window => window.SetParameters(scheduleIndex));

    protected override void Awake()
    {
        base.Awake();
        ShowCountdown(() => spending.TimeLeft(scheduleIndex));
    }

    protected override void Refresh()
    {
        base.Refresh();
        // Without a config for the schedule the icon stays as it was.
        if (spending.ConfigOf(scheduleIndex) is { } config) Sign.Art = config.IconInHud;
    }
}

/// <summary>One button for each schedule of spending events; the first introduces them.</summary>
sealed class ResourceSpendButtons(ResourceSpendModule spending, HubEntries entries) : IStart
{
    const int FirstPlace = 50;

    public void Start()
    {
        foreach (var (i, index) in spending.ScheduleIndices.Index())
        {
            string? door = i == 0 ? "JumbleSale_Door" : null;
            // The place follows the position in the list, while the id and the button use the
            // schedule's own index: indices 3 and 7 would give ResourceSpend3 at place 50 and
            // ResourceSpend7 at 51.
            entries.Add($"ResourceSpend{index}", new(HubSide.Left, FirstPlace + i, () => new ResourcesHudResourceSpendButton(index, door)));
        }
    }
}

/*
 * Builds the row of tabs for the autumn festival's pages and remembers which page was last
 * reported. The pages call SaveLastOpenedTab when they are shown, and OpenLastTabHalloweenWindow
 * turns the saved value back into a window. A tab names its window and takes its mark from the
 * module behind it.
 */
namespace UI.Festivals;

/// <summary>
/// The values are not places in the row: Offers is 1, but its tab stands last. The wheels have a
/// tab but no value, so their page can't be saved as the last one.
/// </summary>
public enum HalloweenTabType { BattlePass = 0, Offers = 1, Quests = 2, Farm = 3 }

/// <summary>Remembers the page that was open last, for as long as the dock stands.</summary>
public sealed class HalloweenTabsHelper(UiWindowsManager windows)
{
    /// <summary>
    /// Starts as BattlePass, the value 0, so the pass opens if no page has been saved yet.
    /// </summary>
    HalloweenTabType lastTab;

    public void SaveLastOpenedTab(HalloweenTabType tab) => lastTab = tab;

    /// <summary>
    /// A new value in HalloweenTabType needs a case here, or opening it throws.
    /// </summary>
    public Window OpenLastTabHalloweenWindow() => lastTab switch
    {
        HalloweenTabType.BattlePass => windows.Show<HalloweenBattlePassWindow>(),
        HalloweenTabType.Offers => windows.Show<HalloweenOffersWindow>(),
        HalloweenTabType.Quests => windows.Show<HalloweenQuestsWindow>(),
        HalloweenTabType.Farm => windows.Show<PumpkinFarmWindow>(),
        _ => throw new InvalidOperationException($"there is no page {lastTab}"),
    };
}

public static class HalloweenTabs
{
    /// <summary>
    /// Makes new tabs at each call, as each page has a row of its own. The order here is the order
    /// of the tabs.
    /// </summary>
    public static TabRow Row() => new(new BattlePassHalloweenTab(), new QuestsHalloweenTab(),
        new FarmHalloweenTab(), new RouletteHalloweenTab(), new OfferHalloweenTab());
}

sealed class BattlePassHalloweenTab() : WindowTab<HalloweenBattlePassWindow>("ticket_paid", "festival_pass")
{
    [Inject] readonly HalloweenBattlePassModule pass = null!;

    protected override bool ShouldShowPoi => pass.ShouldShowPoi;
}

sealed class QuestsHalloweenTab() : WindowTab<HalloweenQuestsWindow>("hub_notes", "festival_tasks")
{
    [Inject] readonly HalloweenQuestsModule quests = null!;

    protected override bool ShouldShowPoi => quests.ShouldShowPoi;
}

sealed class RouletteHalloweenTab() : WindowTab<HalloweenRouletteWindow>("prize_wheel", "wheel_tab")
{
    [Inject] readonly HalloweenRouletteModule wheels = null!;

    protected override bool ShouldShowPoi => wheels.ShouldShowPoi;
}

sealed class OfferHalloweenTab() : WindowTab<HalloweenOffersWindow>("gift", "festival_offers")
{
    [Inject] readonly HalloweenModule halloween = null!;

    protected override bool ShouldShowPoi => halloween.ShouldShowOfferPoi;
}

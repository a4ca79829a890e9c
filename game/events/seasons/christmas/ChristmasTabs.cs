/*
 * Builds the row of tabs that the winter festival's pages share, and remembers which page was
 * shown last. A tab names the window it leads to and takes its mark from the module behind that
 * page; the windows report to ChristmasTabsHelper when they are shown.
 */
namespace UI.Festivals;

/// <summary>
/// The values are not places in the row: Offers is 1 here, but stands third in Row.
/// </summary>
public enum ChristmasTabType { BattlePass = 0, Offers = 1, Quests = 2 }

/// <summary>Remembers the page that was open last, for as long as the dock stands.</summary>
public sealed class ChristmasTabsHelper
{
    /// <summary>
    /// Until a page has been shown this is BattlePass, the value 0.
    /// </summary>
    public ChristmasTabType LastTab { get; private set; }

    public void SaveLastOpenedTab(ChristmasTabType tab) => LastTab = tab;
}

public static class ChristmasTabs
{
    /// <summary>
    /// Makes new tabs at each call, because each page builds a row of its own.
    /// </summary>
    public static TabRow Row() => new(new BattlePassChristmasTab(), new QuestsChristmasTab(), new OffersChristmasTab());
}

sealed class BattlePassChristmasTab() : WindowTab<ChristmasBattlePassWindow>("ticket_paid", "festival_pass")
{
    [Inject] readonly ChristmasBattlePassModule pass = null!;

    protected override bool ShouldShowPoi => pass.ShouldShowPoi;
}

sealed class QuestsChristmasTab() : WindowTab<ChristmasQuestsWindow>("hub_notes", "festival_tasks")
{
    [Inject] readonly ChristmasQuestsModule quests = null!;

    protected override bool ShouldShowPoi => quests.ShouldShowPoi;
}

sealed class OffersChristmasTab() : WindowTab<ChristmasOffersWindow>("gift", "festival_offers")
{
    [Inject] readonly ChristmasModule christmas = null!;

    protected override bool ShouldShowPoi => christmas.ShouldShowOfferPoi;
}

/*
 * Shows what a quick ride brings and the ways to get one. The buttons only call PatrolModule; the
 * window then redraws on the events that follow, not in the click itself. Refresh reads everything
 * anew from the module and the perks, and ShowFuel picks the button for the right column.
 */
namespace UI.Patrol;

/// <summary>
/// Hours of the tram at once. One button is for the day's rides for fuel, then for the club's free ones, then for joining the club.
/// </summary>
public sealed partial class QuickPatrolWindow : PanelWindow
{
    [Inject] readonly PatrolModule patrol = null!;
    [Inject] readonly PatrolPerks perks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override void Awake()
    {
        buy.Clicked = BuyQuickPatrol;
        free.Clicked = () => patrol.TryGetQuickPatrolForFree();
        joinClub.Clicked = () => windows.Show<MonthlyCardsWindow>();
        ad.Setup("QuickPatrol", _ => patrol.TryGetQuickPatrolForAd(), inGame: false);
        // These four cover what the window depends on: a claim lowers a counter, a balance decides
        // about the price, a card changes the perks, and a new day fills the counters.
        Listen<PatrolClaimedEvent>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
        Listen<DayResetEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        // Whole hours, rounded down: 12,600 seconds are shown as 3.
        text.Say("patrol_quick_text", patrol.QuickPatrolTime / 3600);
        rewards.UpdateContents(patrol.GetQuickRewards(), animate: false);
        ShowFuel();
        ad.SetInteractable(patrol.CanGetQuickPatrolForAd);
        ShowLeft(adsLeft, patrol.RemainingQuickPatrolsForAds);
        adBadge.Mark = patrol.CanClaimQuickPatrolForAdAsForFree ? "!" : null;
        fuelBadge.Mark = patrol.CanGetQuickPatrolForFree || patrol.CanBuyAndClaimQuickPatrol ? "!" : null;
    }

    void ShowFuel()
    {
        buy.Active = patrol.RemainingQuickPatrolsForEnergy.Left > 0;
        // The three flags build on each other, so their order matters. With no fuel rides, no free
        // ones and an inactive provider, the club is offered; without such a provider, `free` is
        // shown but can't be pressed.
        joinClub.Active = !buy.Active && !patrol.CanGetQuickPatrolForFree && perks.HasDisabledFreeQuickPatrolCount;
        free.Active = !buy.Active && !joinClub.Active;
        free.Interactable = patrol.CanGetQuickPatrolForFree;
        if (patrol.Config.QuickPatrolPrice is { } price) buy.Setup(price);
        // First can't fail here, because joinClub is active only if there is an inactive entry.
        if (joinClub.Active) clubIcon.Art = perks.FreeQuickPatrolsData.First(entry => !entry.IsActive).Icon ?? "hub_club";
        // Without any active free rides a counter would read 0 of 0, so an invitation takes its
        // place.
        if (joinClub.Active && perks.MaxEnabledFreeQuickPatrolCount == 0) fuelLeft.Say("patrol_quick_club");
        else ShowLeft(fuelLeft, buy.Active ? patrol.RemainingQuickPatrolsForEnergy : patrol.RemainingFreeQuickPatrols);
    }

    static void ShowLeft(Text label, (int Left, int Max) rides) => label.Say("patrol_quick_left", rides.Left, rides.Max);

    void BuyQuickPatrol()
    {
        // A failed purchase leads to the shop only if the first part of the price is a resource
        // that restores itself. A missing or empty price, or another resource, ends here.
        if (patrol.TryBuyQuickPatrol() || patrol.Config.QuickPatrolPrice?.price is not [{ res: RestorableGameResource fuel }, ..]) return;
        windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(fuel));
    }
}

/*
 * Connects the window's elements to the club. Awake sets the handlers and timers, OnShow starts
 * sales that are due, and Refresh picks what to show from membership and claim state. Claiming
 * publishes VipCardUpdateEvent, which brings the window back to Refresh.
 */
namespace UI.MonthlyCards;

/// <summary>The Biscuit Club: the card with its perks, the gifts of the day, and the club's shelf.</summary>
public sealed partial class MonthlyCardsWindow : PanelWindow
{
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly ResettableModule resets = null!;
    [Inject] readonly IReadOnlyList<IVipSale> sales = null!;

    protected override void Awake()
    {
        claimBtn.Clicked = club.TryClaimDailyRewards;
        foldBtn.Clicked = () => SetActiveDropDown(!perks.Active);
        rewardTimer.TimeLeft = resets.GetTimeUntilDayReset;
        membershipTimer.TimeLeft = () => club.TryGetTimeLeft(out var left) ? left : default;
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        foreach (var sale in sales) sale.BeginIfDue();
    }

    /// <summary>
    /// Harmless when there is nothing to claim, as the club then returns at once.
    /// </summary>
    protected override void HandleEnterKey() => club.TryClaimDailyRewards();

    protected override void Refresh()
    {
        bool isMember = club.IsCardActive;
        membershipTimer.Active = isMember;
        durationText.Active = !isMember;
        priceBtn.Active = !isMember;
        claimBtn.Active = club.CanClaim;
        rewardTimer.Active = isMember && !club.CanClaim;
        gifts.Show(club.GetDailyRewards());
        // The timer is active just for a member who has claimed today, so it doubles as the
        // claimed mark. This must follow both the timer's update and gifts.Show.
        foreach (var gift in gifts.Cells) gift.IsClaimed = rewardTimer.Active;
    }

    void SetActiveDropDown(bool unfolded)
    {
        perks.Active = unfolded;
        foldArrow.Turn = unfolded ? 90 : -90;
    }
}

/*
 * Runs a calendar that the shop sells, from purchase to the last gift. Handle opens it, Claim
 * gives one gift, and the daily Reset allows the next. Once its days are over, the gifts that are
 * left go into a letter. Both ways of giving pass through Take, which marks a day as claimed
 * before its rewards are handed on.
 */
using IronwakeServerShared.Services;

namespace Meta.DailyRewards;

public sealed class ThreeDaysOfferState : StateBase
{
    /// <summary>
    /// False at first, so the first gift can be taken on the day of purchase.
    /// </summary>
    public bool todayWasClaimed { get; set; }
    public bool wasPurchased { get; set; }

    /// <summary>When the first gift was claimed, not when the calendar was bought.</summary>
    public TimeMark startDate { get; set; }
    public List<int> claimedDays { get; set; } = [];
}

/// <summary>A calendar that is bought once. What is not claimed within its days comes as a letter.</summary>
public sealed class ThreeDaysOfferModule(
    ThreeDaysOfferState state, GlobalThreeDaysOfferConfig config, RewardSaveModule rolls, RewardsApplier applier, ITimeProvider time,
    SavesManager saves, EventBroker events)
    : MetaModuleBase<ThreeDaysOfferState>(state), ICalendar,
        IPurchaseHandler<ThreeDaysOfferShopData>, IUnclaimedRewardsToMailModule, IDailyResettable
{
    public bool WasPurchased => State.wasPurchased;
    public bool ShouldShowPoi => DayToClaim != null;
    public int DayCount => config.dailyRewards.Count;
    public int ClaimedCount => State.claimedDays.Count;
    /// <summary>
    /// Days that were missed do not move this on: it depends on what was claimed, not on the date.
    /// </summary>
    public int? DayToClaim => WasPurchased && !State.todayWasClaimed ? config.FirstUnclaimed(State.claimedDays) : null;

    public bool WasClaimed(int day) => State.claimedDays.Contains(day);
    public List<IRewardCellData> GiftOf(int day) => rolls.Preview(config, config.SettingsOf(day), RewardSource.ThreeDaysOffer);

    public void Claim()
    {
        if (DayToClaim is not { } day) return;
        // Marking the day and granting its gift are saved together, so neither is kept without the
        // other.
        using var step = saves.InOneStep();
        applier.Grant(Take(day), RewardSource.ThreeDaysOffer);
        events.Publish(new CalendarChangedEvent());
    }

    public bool CanSell(ThreeDaysOfferShopData item) => !WasPurchased;

    public void Handle(ThreeDaysOfferShopData item, Purchase purchase)
    {
        // Must be read before the flag is set. A second purchase is in vain: ShopModule does not
        // count it, and StoreConnector answers a paid order with a letter.
        purchase.IsInVain |= WasPurchased;
        State.wasPurchased = true;
        State.SetChanged();
        events.Publish(new CalendarChangedEvent());
    }

    public void Reset()
    {
        State.todayWasClaimed = false;
        State.SetChanged();
        events.Publish(new CalendarChangedEvent());
    }

    /// <summary>A calendar of which nothing was ever claimed has no start date, and so counts as over.</summary>
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        // With three days and a first claim on Monday at 10:00, the calendar is over on Thursday
        // at 10:00.
        bool isOver = WasPurchased && State.startDate.IsDue(TimeSpan.FromDays(DayCount), time);
        // Take adds to the claimed days while this runs, which is harmless because the loop goes
        // over the range. Afterwards nothing is unclaimed, so the next call finds nothing left.
        List<ResourceRewardData> left = isOver ? [.. Enumerable.Range(1, DayCount).Where(day => !WasClaimed(day)).SelectMany(Take)] : [];
        if (left.Count > 0) rolls.RemoveAllRewards(config);
        return config.LocalMailItemTemplate.TryWrite(left, time.GetTime(), out mailItems);
    }

    List<ResourceRewardData> Take(int day)
    {
        // Only the first gift sets the date; later ones must not, or the end would move with each
        // claim.
        if (!State.startDate.IsSet) State.startDate = time.GetTime();
        State.claimedDays.Add(day);
        State.todayWasClaimed = true;
        State.SetChanged();
        // The arguments match those of GiftOf, and must go on doing so for the gift shown to be
        // the gift given.
        return rolls.GetRewards(config, config.SettingsOf(day), RewardSource.ThreeDaysOffer);
    }
}

/*
 * Decides when an offer to end advertisements may appear and records its purchase. Two offers are
 * kept apart: the full-price one, limited per day by counters in NoAdsState, and the reduced ones,
 * limited per session by a dictionary in memory. The Can properties just read, so the caller has
 * to report what happened through MarkNoAdsOfferShown, IncrementShowCountInMeta and OnAdShown, or
 * the limits never take hold. Purchases and restored purchases both end in Grant.
 */
namespace Meta.NoAds;

/// <summary>Which reduced offer the dock shows.</summary>
public enum NoAdsInMeta { None = 0, Offer50 = 1, Offer80 = 2 }

public sealed class NoAdsState : StateBase
{
    public bool noAdsBought { get; set; }
    public int noAdsOfferShowCountToday { get; set; }

    /// <summary>Despite its name, a running count since the day began.</summary>
    public long cummulativeAdWatchedAtStartOfDay { get; set; }
}

/// <summary>Knows whether the end of advertisements was bought, and how often it may be offered.</summary>
public sealed class NoAdsModule(NoAdsState state, NoAdsConfig config, LocksResolver locks, Scope account)
    : MetaModuleBase<NoAdsState>(state), INoAdsProvider, IPurchaseHandler<NoAdsShopData>, IDailyResettable, IStart
{
    /// <summary>
    /// Not part of the state, so it starts empty with each new module. Each kind of offer has its
    /// own count.
    /// </summary>
    readonly Dictionary<NoAdsInMeta, int> showCountInMetaPerSession = [];

    public bool NoAds => State.noAdsBought;

    /// <summary>The offer at the full price, in front of an advertisement. It stops once there is a reduced one.</summary>
    public bool CanShowNoAdsOffer
    {
        get
        {
            if (!locks.IsUnlocked(config.shopLock)) return false;
            if (locks.IsUnlocked(config.byNoAdsLock) || GetActualNoAdsWindowInMeta() != NoAdsInMeta.None) return false;
            if (State.noAdsOfferShowCountToday == 0) return true;
            if (State.noAdsOfferShowCountToday >= config.maxToShowDefaultBundleOfferPerDay) return false;
            int delay = config.cumulativeAdsWatchedCountPerDayDelay;
            long watched = State.cummulativeAdWatchedAtStartOfDay;
            // With the defaults of 10 and 2, the second offer of a day comes at 10, 20 or 30
            // watched advertisements, but not at 7; once it is marked, the limit of 2 stops the
            // rest. Zero watched is excluded because 0 % 10 is 0 too. A delay of 0 is handled
            // apart, as it would divide by zero.
            return delay == 0 ? watched == 0 : watched > 0 && watched % delay == 0;
        }
    }

    /// <summary>
    /// The pattern names the kind and rejects None in one step. With a maximum of 1 the offer may
    /// come up once; with 0, the default, it does not come up.
    /// </summary>
    public bool CanShowActualOfferInMeta => GetActualNoAdsWindowInMeta() is var kind and not NoAdsInMeta.None
        && showCountInMetaPerSession.GetValueOrDefault(kind) < config.maxShowCountInMetaPerSession;

    public NoAdsInMeta GetActualNoAdsWindowInMeta()
    {
        if (locks.IsUnlocked(config.byNoAdsLock)) return NoAdsInMeta.None;
        // Tested before the 50 lock, so when both are open the larger reduction wins.
        if (locks.IsUnlocked(config.noAdsWindow80Lock)) return NoAdsInMeta.Offer80;
        return locks.IsUnlocked(config.noAdsWindow50Lock) ? NoAdsInMeta.Offer50 : NoAdsInMeta.None;
    }

    public void IncrementShowCountInMeta(NoAdsInMeta kind) =>
        showCountInMetaPerSession[kind] = showCountInMetaPerSession.GetValueOrDefault(kind) + 1;

    void IStart.Start() => account.Listen<PurchaseRestoredEvent>(restored =>
    {
        // Skips the grant when it is already owned, which avoids marking the state as changed for
        // nothing.
        if (restored.ShopData is NoAdsShopData && !NoAds) Grant();
    });

    bool IPurchaseHandler.SellsOneAtATime => true;
    public bool CanSell(NoAdsShopData item) => !NoAds;

    public void Handle(NoAdsShopData item, Purchase purchase)
    {
        // Must come before Grant, or each purchase would find NoAds true and be marked as in vain.
        // The |= keeps a mark that was set earlier.
        purchase.IsInVain |= NoAds;
        Grant();
    }

    /// <summary>For good.</summary>
    public void Grant()
    {
        State.noAdsBought = true;
        State.SetChanged();
    }

    public void MarkNoAdsOfferShown()
    {
        State.noAdsOfferShowCountToday++;
        State.SetChanged();
    }

    public void OnAdShown()
    {
        State.cummulativeAdWatchedAtStartOfDay++;
        State.SetChanged();
    }

    /// <summary>
    /// Clears the two daily counters, so the next offer counts as the day's first. The purchase and
    /// the session counts are left as they are.
    /// </summary>
    public void Reset()
    {
        State.noAdsOfferShowCountToday = 0;
        State.cummulativeAdWatchedAtStartOfDay = 0;
        State.SetChanged();
    }
}

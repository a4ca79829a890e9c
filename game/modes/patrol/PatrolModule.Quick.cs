/*
 * Offers quick rides in three ways: for fuel, for an advertisement and free. Each has its own
 * counter in the saved state, and all three end in TryGetQuickPatrol, which uses up one ride and
 * claims the fixed time through the shared Claim. Reset fills the counters for a new day, and
 * Handle adds rides when a card is bought.
 */
namespace Meta.PatrolSystem;

// Quick trams: a few a day pay a fixed time at once, and never touch the running ride.
partial class PatrolModule : IDailyResettable, IPurchaseHandler<VIPCardConfig>
{
    /// <summary>
    /// The names go to analytics as text, so renaming a value changes the data there.
    /// </summary>
    public enum QuickPatrolClaimMethod { Fuel = 0, MonthlyPass = 1, RewardedVideo = 2 }

    public int QuickPatrolTime => config.QuickPatrolTime + perks.QuickPatrolIncreaseTime;
    public (int Left, int Max) RemainingQuickPatrolsForEnergy => (State.quickPatrolForEnergyLeft, config.QuickPatrolsForFuel);
    public (int Left, int Max) RemainingQuickPatrolsForAds => (State.quickPatrolForAdsLeft, config.QuickPatrolsForAds);
    /// <summary>
    /// Left is saved, while Max is worked out from the perks at each call. A perk that changes
    /// moves Max at once, but not Left.
    /// </summary>
    public (int Left, int Max) RemainingFreeQuickPatrols => (State.freeQuickPatrolsLeft, perks.MaxEnabledFreeQuickPatrolCount);

    public bool CanBuyQuickPatrol => config.QuickPatrolPrice is { } price && resources.Has(price);
    public bool CanBuyAndClaimQuickPatrol => State.quickPatrolForEnergyLeft > 0 && CanBuyQuickPatrol;
    public bool CanGetQuickPatrolForAd => State.quickPatrolForAdsLeft > 0;
    public bool CanClaimQuickPatrolForAdAsForFree => CanGetQuickPatrolForAd && perks.NoAdsActive;
    public bool CanGetQuickPatrolForFree => State.freeQuickPatrolsLeft > 0;
    /// <summary>
    /// A ride for an advertisement counts here only if the perk spares the player from watching it.
    /// </summary>
    public bool CanClaimAnyQuickPatrol => CanBuyAndClaimQuickPatrol || CanGetQuickPatrolForFree || CanClaimQuickPatrolForAdAsForFree;

    public List<IRewardCellData> GetQuickRewards() => cargo.GetRewardsByTime(QuickPatrolTime, RewardSource.QuickPatrol);

    public bool TryBuyQuickPatrol()
    {
        // Opened before the payment, so that the price and the reward belong to one step of
        // saving. TryGetQuickPatrol opens another inside it.
        using var step = saves.InOneStep();
        // The check comes first, so nothing is spent without a ride left; it also proves that the
        // price isn't null.
        bool paid = CanBuyAndClaimQuickPatrol && resources.TrySpend(config.QuickPatrolPrice!, "QuickPatrol");
        return TryGetQuickPatrol(paid, () => State.quickPatrolForEnergyLeft--, QuickPatrolClaimMethod.Fuel);
    }

    /// <summary>Called when the advertisement has been shown.</summary>
    public bool TryGetQuickPatrolForAd() =>
        TryGetQuickPatrol(CanGetQuickPatrolForAd, () => State.quickPatrolForAdsLeft--, QuickPatrolClaimMethod.RewardedVideo);

    public bool TryGetQuickPatrolForFree() =>
        TryGetQuickPatrol(CanGetQuickPatrolForFree, () => State.freeQuickPatrolsLeft--, QuickPatrolClaimMethod.MonthlyPass);

    public void Reset()
    {
        State.quickPatrolForEnergyLeft = config.QuickPatrolsForFuel;
        State.quickPatrolForAdsLeft = config.QuickPatrolsForAds;
        State.freeQuickPatrolsLeft = perks.MaxEnabledFreeQuickPatrolCount;
        State.SetChanged();
    }

    /// <summary>A new member of the club gets the extra rides at once, not only after midnight.</summary>
    public void Handle(VIPCardConfig item, Purchase purchase)
    {
        // Adds to what is left instead of setting it: 1 left and 2 extra make 3. A card without
        // extra rides adds 0.
        State.freeQuickPatrolsLeft += item.ExtraQuickPatrols ?? 0;
        State.SetChanged();
    }

    bool TryGetQuickPatrol(bool condition, Action useUp, QuickPatrolClaimMethod method)
    {
        if (!condition) return false;
        using var step = saves.InOneStep();
        // The ride is used up before the claim, so that listeners to the claim's events already
        // read the lower count.
        useUp();
        State.SetChanged();
        Claim(PatrolType.Quick, QuickPatrolTime, RewardSource.QuickPatrol);
        analytics.TrackEvent("quickPatrolRewardCollected", ("collectionMethod", method.ToString()), ("noAdsActive", perks.NoAdsActive));
        return true;
    }
}

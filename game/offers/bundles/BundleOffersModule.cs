namespace Meta.BundleOffersSystem;

/// <summary>
/// The life of a bundle: it waits, is ready (adaptive ones only), runs from its first showing, and ends when bought or out of time.
/// </summary>
public sealed partial class BundleOffersModule(
    BundleOffersState state, GlobalBundleOffersConfig config,
    VariableBundleOffersModule choices, RewardSaveModule rolls, RewardsApplier applier,
    OfferRewards grants, LocksResolver locks, Lazy<IReadOnlyList<IBundleOfferMark>> marks,
    DefinitionsProvider definitions, TemporaryEventsModule schedules, ITimeProvider time,
    EventBroker events, Log log) : MetaModuleBase<BundleOffersState>(state), ITick
{
    readonly BundleOfferBase[] bundleOffers = [.. config.ByPriority];
    readonly HashSet<string> showedDuringThisSession = [], adaptiveReadyToShow = [];

    /// <summary>It is over for good.</summary>
    public bool IsShown(BundleOfferBase offer) => State.shownBundleOffers.Contains(offer.Id);

    public bool IsInProgress(BundleOfferBase offer) => TryGetTimeLeft(offer, out _);

    public bool WasShownDuringThisSession(BundleOfferBase offer) => showedDuringThisSession.Contains(offer.Id);

    public bool IsReadyToShow(BundleOfferBase? offer) => offer is not AdaptiveBundleOfferBase || adaptiveReadyToShow.Contains(offer.Id);

    /// <summary>`timeLeft` is TimeSpan.MinValue for an offer that does not run, and MaxValue for one without an end.</summary>
    public bool TryGetTimeLeft(BundleOfferBase offer, out TimeSpan timeLeft)
    {
        if (!State.currentBundleOffers.TryGetValue(offer.Id, out var start)) timeLeft = TimeSpan.MinValue;
        else timeLeft = offer.displayTimeEnabled ? start.Left(offer.displayTime, time) : TimeSpan.MaxValue;
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>For a countdown: zero when it does not run.</summary>
    public TimeSpan TimeLeft(BundleOfferBase offer) => TryGetTimeLeft(offer, out var left) ? left : TimeSpan.Zero;

    public bool IsCooldownComplete(AdaptiveBundleOfferBase offer) =>
        locks.IsUnlocked(offer.@lock) && (!State.lastStartTime.TryGetValue(offer.Id, out var start) || start.IsDue(offer.cooldown, time));

    public bool ShouldShowPoi(BundleOfferBase? offer)
    {
        for (int i = 0; offer != null && i < marks.Value.Count; i++)
            if (marks.Value[i].ShouldShowPoi(offer)) return true;
        return false;
    }

    /// <summary>Called when the offer's trigger has fired.</summary>
    public void AddReadyToShowAdaptiveBundle(string id)
    {
        adaptiveReadyToShow.Add(id);
        DropTriggersWithoutRoom();
    }

    public void RemoveReadyToShowAdaptiveBundle(string id) => adaptiveReadyToShow.Remove(id);

    public void RemoveShowedDuringThisSession(string id) => showedDuringThisSession.Remove(id);

    /// <summary>The first time, its clock starts. One that is over for good may still be looked at in the shop, and stays over.</summary>
    public void OnShowedBundle(BundleOfferBase offer)
    {
        if (!IsShown(offer) && State.currentBundleOffers.TryAdd(offer.Id, time.GetTime()))
        {
            State.SetChanged();
            if (offer is AdaptiveBundleOfferBase) StartAdaptive(offer);
            else events.Publish(new OnNotAdaptiveBundleShowed(offer));
            DropTriggersWithoutRoom();
        }
        showedDuringThisSession.Add(offer.Id);
    }

    public void RemoveBundle(BundleOfferBase offer)
    {
        if (offer is AdaptiveBundleOfferBase) showedDuringThisSession.Remove(offer.Id);
        else State.shownBundleOffers.Add(offer.Id);
        State.overrideData.Remove(offer.Id);
        choices.RemoveOverrideData(offer.Id);
        State.currentBundleOffers.Remove(offer.Id);
        State.SetChanged();
        rolls.RemoveAllRewards(offer);
        events.Publish(new OnBundleRemoved(offer));
    }

    void ITick.Tick(float dt)
    {
        if (State.currentBundleOffers.Count == 0) return;
        foreach (var offer in bundleOffers)
            if (!TryGetTimeLeft(offer, out var left) && left != TimeSpan.MinValue) RemoveBundle(offer);
    }

    void StartAdaptive(BundleOfferBase offer)
    {
        State.lastStartTime[offer.Id] = time.GetTime();
        adaptiveReadyToShow.Remove(offer.Id);
        events.Publish(new OnBundleShowed(offer));
    }
}

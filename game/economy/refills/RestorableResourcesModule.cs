/*
 * Lets restorable resources grow with time and sells batches of them from two limited stocks, one
 * for advertisements and one for purchases. For each resource the state holds three clocks and two
 * stock counts. Refill runs at the start and on each tick, and turns the time since each clock
 * into units or batches through CountDue. AddByAd and AddByPrice take from a stock and end in
 * Give, while Reset fills both stocks for a new day. Times shown to the player are worked out from
 * the same clocks.
 */
namespace Meta.RestorableResources;

public readonly record struct RestorableResourceAdOrBuy;

/// <summary>A module that raises the cap of energy.</summary>
public interface IEnergySettingsModifier
{
    int MaxEnergyModifier { get; }
}

/// <summary>Refills energy and its like with time. It also sells batches of them, whose stock refills with time and each day.</summary>
public sealed class RestorableResourcesModule(
    RestorableResourcesModuleState state, DefinitionsProvider definitions,
    GlobalCurrencySettings currencies, GameResourcesModule resources, RewardsApplier rewards,
    LocksResolver locks, ITimeProvider time, IReadOnlyList<IEnergySettingsModifier> modifiers,
    SavesManager saves, Scope account, EventBroker events)
    : MetaModuleBase<RestorableResourcesModuleState>(state), IStart, ITick, IDailyResettable
{
    readonly RestorableGameResource[] all = [.. definitions.GetAllOf<RestorableGameResource>()];

    /// <summary>
    /// The cast throws if the configured energy currency is of another type.
    /// </summary>
    public RestorableGameResource Energy => (RestorableGameResource)currencies.energyCurrency;

    public int GetMaxCount(RestorableGameResource resource)
    {
        int cap = resource.GetSettings(locks).Cap;
        // For any resource but energy the condition fails at once. A cap of 20 with modifiers of 5
        // and 10 becomes 35.
        for (int i = 0; resource == Energy && i < modifiers.Count; i++) cap += modifiers[i].MaxEnergyModifier;
        return cap;
    }

    /// <summary>
    /// False also for a count above the cap.
    /// </summary>
    public bool IsRestoring(RestorableGameResource resource) => resources.Count(resource) < GetMaxCount(resource);

    /// <summary>Zero while it is full.</summary>
    public TimeSpan GetTimeToRefresh(RestorableGameResource resource) =>
        IsRestoring(resource) ? RefillStateOf(resource).StartRefreshTime.Left(resource.GetSettings(locks).Interval, time) : default;

    /// <summary>
    /// All missing units but the next take a whole interval. With 2 of 5, ten minutes each and four
    /// minutes to the next one: 10 * (5 - 2 - 1) + 4 = 24 minutes.
    /// </summary>
    public TimeSpan GetTimeToFull(RestorableGameResource resource) => IsRestoring(resource)
        ? resource.GetSettings(locks).Interval * (GetMaxCount(resource) - resources.Count(resource) - 1) + GetTimeToRefresh(resource)
        : default;

    /// <summary>
    /// When it returns false, finishTime is DateTime.MinValue and means nothing.
    /// </summary>
    public bool IsRestoringEnergy(out DateTime finishTime)
    {
        finishTime = IsRestoring(Energy) ? time.GetTime() + GetTimeToFull(Energy) : DateTime.MinValue;
        return IsRestoring(Energy);
    }

    public int GetAdRecoveryPoints(RestorableGameResource resource) => RefillStateOf(resource).AvailableAdRecoveryPoints;
    public int GetBuyRecoveryPoints(RestorableGameResource resource) => RefillStateOf(resource).AvailablePurchases;
    public bool HasAdRecoveryPoints(RestorableGameResource resource) => GetAdRecoveryPoints(resource) > 0;
    public bool HasBuyRecoveryPoints(RestorableGameResource resource) => GetBuyRecoveryPoints(resource) > 0;
    /// <summary>
    /// While the stock is full, Refill keeps moving this clock to now, so the answer stays a whole
    /// interval ahead.
    /// </summary>
    public DateTime GetRefreshTimeForAdRecoveryPoint(RestorableGameResource resource) =>
        RefillStateOf(resource).LastAdRefreshTime.Time + resource.adSettings.timeToRestoreOneAdTimeSec;

    public TimeSpan GetTimeToRefreshAdRecoveryPoint(RestorableGameResource resource) =>
        GetRefreshTimeForAdRecoveryPoint(resource) - time.GetTime();
    public bool IsTimeToRefreshAdRecoveryPoint(RestorableGameResource resource) =>
        GetTimeToRefreshAdRecoveryPoint(resource) <= TimeSpan.Zero;

    /// <summary>What a batch of `count` gives after scaling.</summary>
    public ResourceRewardData GetBatch(RestorableGameResource resource, int count) =>
        rewards.PickScaledReward(new(resource, count), RewardSource.Restorable);

    /// <summary>After the advertisement was shown.</summary>
    public void AddByAd(RestorableGameResource resource)
    {
        if (!HasAdRecoveryPoints(resource)) return;
        var refillState = RefillStateOf(resource);
        // Compares the count before the decrement. Taking from a full stock starts the clock; with
        // a limit of 3, going from 2 to 1 leaves the wait that is already running alone.
        if (refillState.AvailableAdRecoveryPoints-- == resource.adSettings.maxAdCount) refillState.LastAdRefreshTime = time.GetTime();
        Give(resource, resource.adSettings.countPerAd);
    }

    public bool AddByPrice(RestorableGameResource resource)
    {
        if (!HasBuyRecoveryPoints(resource) || resource.priceSettings.price is not { } price) return false;
        // Payment, stock and batch belong to one save step, so a game that ends midway cannot keep
        // the one without the other.
        using var step = saves.InOneStep();
        // Comes before any change to the stock, so a failed payment leaves it as it was.
        if (!resources.TrySpend(price, "Restore" + resource.Id)) return false;
        var refillState = RefillStateOf(resource);
        if (refillState.AvailablePurchases-- == resource.priceSettings.maxBuyCount) refillState.LastPurchaseRefreshTime = time.GetTime();
        Give(resource, resource.priceSettings.countPerBuy);
        return true;
    }

    /// <summary>
    /// Leaves the clocks alone: the next Refill finds no room in the stocks and moves them to now.
    /// </summary>
    public void Reset()
    {
        foreach (var resource in all)
            (RefillStateOf(resource).AvailableAdRecoveryPoints, RefillStateOf(resource).AvailablePurchases) =
                (resource.adSettings.maxAdCount, resource.priceSettings.maxBuyCount);
        State.SetChanged();
    }

    void IStart.Start()
    {
        // The clock of a full resource runs along in memory only. It must be saved
        // with the first spending, or a restart would refill at once.
        account.Listen<GameResourceCountChanged>(e => { if (e.Resource is RestorableGameResource) State.SetChanged(); });
        // Credits the time spent away without waiting for a tick. The listener is registered
        // first, so that it hears of count changes from this refill too.
        Refill();
    }

    void ITick.Tick(float dt) => Refill();

    void Refill()
    {
        var now = time.GetTime();
        foreach (var resource in all)
        {
            var refillState = RefillStateOf(resource);
            var ads = resource.adSettings;
            var buys = resource.priceSettings;
            var interval = resource.GetSettings(locks).Interval;
            // The room is negative when the count is above the cap; CountDue treats that like a
            // full resource.
            if (CountDue(ref refillState.StartRefreshTime, now, interval, GetMaxCount(resource) - resources.Count(resource))
                is > 0 and var units)
            {
                // Moves on by the whole intervals that were paid out, not to now, so the rest
                // counts towards the next unit. After 25 minutes at ten each, 2 units come and 5
                // minutes are kept.
                refillState.StartRefreshTime = refillState.StartRefreshTime.Time + interval * units;
                resources.Add(resource, units, isLoot: false);
            }
            RefillStock(ref refillState.AvailableAdRecoveryPoints,
                ref refillState.LastAdRefreshTime, now, ads.timeToRestoreOneAdTimeSec, ads.maxAdCount);
            RefillStock(ref refillState.AvailablePurchases, ref refillState.LastPurchaseRefreshTime,
                now, buys.timeToRestoreOneBuyTimeSec, buys.maxBuyCount);
        }
    }

    /// <summary>Refills a stock of batches. Unlike for the resource itself, the part of an interval that has passed is lost.</summary>
    void RefillStock(ref int points, ref TimeMark since, DateTime now, TimeSpan interval, int most)
    {
        int due = CountDue(ref since, now, interval, most - points);
        // CountDue may have moved `since` even so. That is not marked as a change, or a full stock
        // would mark the state on every tick.
        if (due == 0) return;
        points += due;
        // Drops the rest: after 25 minutes at ten each, 2 batches come and 5 minutes are lost.
        since = now;
        State.SetChanged();
    }

    /// <summary>
    /// The whole intervals since `since`, at most `room`. Without room, or if `since` lies in the future, `since` becomes now.
    /// </summary>
    static int CountDue(ref TimeMark since, DateTime now, TimeSpan interval, int room)
    {
        // An interval of zero fills all the room at once and avoids a division by zero. The
        // minimum is taken in long, so the cast fits however much time has passed.
        if (room > 0 && since.Time <= now)
            return interval <= TimeSpan.Zero ? room : (int)Math.Min(room, (now - since.Time).Ticks / interval.Ticks);
        // Keeps the clock of a full stock at now, so that the first one taken waits a whole
        // interval. A time in the future, as after the device's clock was set back, starts a new
        // wait from now.
        since = now;
        return 0;
    }

    void Give(RestorableGameResource resource, int count)
    {
        // Picked once, so that what is added and what the event reports are the same. The caller
        // has already lowered the stock.
        var batch = GetBatch(resource, count);
        State.SetChanged();
        resources.Add(batch);
        events.Publish(new RestorableResourceAdOrBuy());
        events.Publish(new RewardsClaimedEvent(batch, "Restore" + resource.Id));
    }

    /// <summary>
    /// Makes the entry on first use, with both stocks full. Even a plain question such as
    /// GetAdRecoveryPoints can therefore add to the state and mark it as changed.
    /// </summary>
    RestorableResourcesModuleState.Settings RefillStateOf(RestorableGameResource resource)
    {
        if (State.data.TryGetValue(resource.Id, out var refillState)) return refillState;
        State.SetChanged();
        return State.data[resource.Id] =
            new() { AvailableAdRecoveryPoints = resource.adSettings.maxAdCount, AvailablePurchases = resource.priceSettings.maxBuyCount };
    }
}

/*
 * Keeps the day's tries and advertisements in a saved state. A battle's fee uses TrySpend and
 * Refund, the offer window uses TryBuy and TrySpendAds, and Reset refills both counts. Other code
 * follows through two events: OnSupplyRunLevelStarted after a try is spent, and OnSupplyRunUpdated
 * after the schedule changes. A change to the counts must be followed by SetChanged.
 */
namespace Meta.SupplyRunTriesController;

public sealed class SupplyRunState : StateBase
{
    public int availableCount { get; set; }
    public TimeMark lastUpdateTime { get; set; }
    public int availableAds { get; set; }
    public TimeMark lastAdWatched { get; set; }
}

sealed class SupplyRunStateBuilder(
    SupplyRunsGlobalConfig config, StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves)
    : StateProvider<SupplyRunState>(migrator, serializer, saves)
{
    protected override SupplyRunState MakeDefaultState()
    {
        // A new player begins with the same full counts that Reset gives.
        var state = new SupplyRunState { availableCount = config.maxTriesCount, availableAds = config.maxAdsAvailable };
        state.SetChanged();
        return state;
    }
}

/// <summary>The schedule of the supply runs has another event.</summary>
public readonly record struct OnSupplyRunUpdated;

public readonly record struct OnSupplyRunLevelStarted;

/// <summary>The day's tries at the Soup Run. What is left at midnight is not carried over.</summary>
public sealed class SupplyRunsModule(
    SupplyRunState state, Scope account, SupplyRunsGlobalConfig config, TemporaryEventsModule schedules, GameResourcesModule resources,
    LevelScenarioProgressModule progress, SavesManager saves) : MetaModuleBase<SupplyRunState>(state), IDailyResettable, IStart
{
    public SupplyRunTemporaryEventConfig? SupplyRunTemporaryEventConfig => schedules.Current<SupplyRunTemporaryEventConfig>();
    public int AvailableTriesCount => State.availableCount;
    public bool AdsAvailable => State.availableAds > 0;

    public bool HasPlayedToday() => State.availableCount < config.maxTriesCount;

    public bool TrySpend()
    {
        if (State.availableCount <= 0) return false;
        AddTries(-1);
        // Published after the count has fallen, so that listeners who ask HasPlayedToday see the
        // new number.
        account.Publish(new OnSupplyRunLevelStarted());
        return true;
    }

    /// <summary>For a run that never began.</summary>
    public void Refund() => AddTries(1);

    public bool TryBuy()
    {
        using var step = saves.InOneStep();
        // The limit is tested before the payment, so a refusal for full tries costs nothing. With
        // a maximum of 5, a purchase can succeed at 4 but not at 5.
        if (State.availableCount >= config.maxTriesCount || !resources.TrySpend(config.priceToBuyOneTry, "BuySupplyRun")) return false;
        AddTries(1);
        return true;
    }

    /// <summary>Called when the advertisement has been shown. Unlike a bought try, this one may exceed maxTriesCount.</summary>
    public bool TrySpendAds()
    {
        if (!AdsAvailable) return false;
        // AddTries marks the state as changed, which covers this decrement too.
        State.availableAds--;
        AddTries(1);
        return true;
    }

    public void Reset()
    {
        // Assigned and not added, so a count that advertisements raised to 6 also falls back to a
        // maximum of 5.
        State.availableCount = config.maxTriesCount;
        State.availableAds = config.maxAdsAvailable;
        State.SetChanged();
    }

    void IStart.Start() => account.Listen<WasEventChanged>(OnEventChanged);

    void OnEventChanged(WasEventChanged e)
    {
        if (!schedules.ChangesPlayed<SupplyRunTemporaryEventConfig>(e)) return;
        // Progress is cleared for the event that is current now. With none, nothing is cleared,
        // but the update is still published so that an open window can close itself.
        if (SupplyRunTemporaryEventConfig is { } eventConfig) progress.ResetProgress(eventConfig.EpisodeConfig.id);
        account.Publish(new OnSupplyRunUpdated());
    }

    void AddTries(int count)
    {
        State.availableCount += count;
        State.SetChanged();
    }
}

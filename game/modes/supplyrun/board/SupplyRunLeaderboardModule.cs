namespace Meta.Leaderboards;

public readonly record struct OnSupplyRunLeaderboardsUpdated;

/// <summary>The schedule of the supply runs has moved on, and the board that goes with its event is in force.</summary>
public readonly record struct OnSupplyRunLeaderboardCleared;

/// <summary>The old period is being cleared: the wheels that its soup turned forget their draws and their super points.</summary>
public readonly record struct SupplyRunRoulettesDropped;

/// <summary>The board of the Soup Run. Each new event clears it and begins its first day.</summary>
public sealed partial class SupplyRunLeaderboardModule
    : LeaderboardModuleBase<SupplyRunLeaderboardState>, IDailyResettable, IPurchaseHandler<SupplyRunShopConfig>
{
    readonly DefaultSupplyRunLeaderboardConfig defaultConfig;
    readonly TemporaryEventsModule schedules;
    readonly DefinitionsProvider definitions;
    readonly Current<BattleRunData> run;
    bool wasShopOpened;

    public SupplyRunLeaderboardModule(
        SupplyRunLeaderboardState state, LeaderboardServices services, DefaultSupplyRunLeaderboardConfig defaultConfig,
        TemporaryEventsModule schedules, DefinitionsProvider definitions, Current<BattleRunData> run) : base(state, services)
    {
        (this.defaultConfig, this.schedules, this.definitions, this.run) = (defaultConfig, schedules, definitions, run);
        services.Account.Listen<WasPastEventCleared>(PayWhatWasLeft);
        services.Account.Listen<WasEventChanged>(OnEventChanged);
    }

    public override LeaderboardConfig LeaderboardConfig =>
        schedules.Current<SupplyRunTemporaryEventConfig>()?.LeaderboardConfig ?? defaultConfig;

    public bool WasSupplyRunEverOpened() => HasStarted;
    public bool IsActivePeriod() => GetState() == LeaderboardState.Active;
    public bool IsLastDayOfActivePeriod() => IsActivePeriod() && GetTimeUntilEndOfLeaderboard() < TimeSpan.FromDays(1);
    public bool WasShopOpened() => wasShopOpened;
    public void MarkShopWasOpened() => wasShopOpened = true;

    /// <summary>Soup can be spent until the final places are no longer shown. The next event takes what is left.</summary>
    public bool IsSoupUsable() => schedules.Current<SupplyRunTemporaryEventConfig>() != null && GetState() != LeaderboardState.Inactive;
    public bool CanSell(SupplyRunShopConfig item) => IsSoupUsable();
    public void Handle(SupplyRunShopConfig item, Purchase purchase) => purchase.IsInVain |= !IsSoupUsable();

    public bool WasLeaderboardInfoShownToday() => State.wasLeaderboardShownToday;
    public void MarkLeaderboardInfoShownToday() => SetShownToday(true);
    public void Reset() => SetShownToday(false);
    public DateTime GetStartDayOfRouletteSpins() => GetActiveEndOfLeaderboard();
    public DateTime GetStartDayOfNewLeaderboard() => GetFullEndOfLeaderboard();
    public bool HasPlayedDuringCurrentLeaderboardCycle() => Period.leaderboardPoints > 0;
    public bool HasEnoughPointsForRoulettePush(int neededPoints) => GetCurrentResourceBalance() >= neededPoints;

    public override LeaderboardState GetStateWithStartDateUpdate()
    {
        var phase = base.GetStateWithStartDateUpdate();
        Services.Account.Publish(new OnSupplyRunLeaderboardsUpdated());
        return phase;
    }

    /// <summary>
    /// What a run collects after the board's end still counts, because it began in time. The prize is given only at the dock.
    /// </summary>
    protected override bool IsCounting => base.IsCounting || run.OrNull?.episodeType == EpisodeType.SupplyRun;

    protected override void DropRouletteInfo() => Services.Account.Publish(new SupplyRunRoulettesDropped());

    protected override void DropTempResAfterResetIfNeeded()
    {
        foreach (var resource in definitions.GetAllOf<SupplyRunLeaderboardResource>())
            if (resource.mustDropAfterSupplyRunLeaderboardReset) Services.Resources.TakeAllSilently(resource);
    }

    /// <summary>Gives a prize that no window has handed over, before the event is cleared.</summary>
    void PayWhatWasLeft(WasPastEventCleared e)
    {
        if (!schedules.EndsPlayed<SupplyRunTemporaryEventConfig>(e.ScheduleIndex)) return;
        if (schedules.Current<SupplyRunTemporaryEventConfig>() == null) return;
        if (TryFinishSeasonWithGettingRewards() is not { Count: > 0 } prize) return;
        Services.Account.Publish(new GameResources.RewardsClaimedEvent(prize, RewardSource.leaderboardRewards));
    }

    void OnEventChanged(WasEventChanged e)
    {
        if (!schedules.ChangesPlayed<SupplyRunTemporaryEventConfig>(e)) return;
        if (schedules.Current<SupplyRunTemporaryEventConfig>() is { } eventConfig)
        {
            ClearFullProgress(eventConfig.LeaderboardConfig);
            GetStateWithStartDateUpdate();
        }
        Services.Account.Publish(new OnSupplyRunLeaderboardCleared());
    }

    void SetShownToday(bool shown)
    {
        State.wasLeaderboardShownToday = shown;
        State.SetChanged();
    }
}

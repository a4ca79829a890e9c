/*
 * Derives the phase of the board from the whole days since the stored first day. GetState only
 * computes it; GetStateWithStartDateUpdate also begins the first period, or replaces one whose
 * cycle has run out, by ClearProgress and then FillLeaderboardPeriod. Clearing discards the
 * points, the bots and the claimed flag together, so a prize that is due must be claimed before
 * that call. Derived classes supply the config and decide what else is dropped with a period.
 */
namespace Meta.Leaderboards;

/// <summary>A board of bots that goes round in periods: on, finished, resting. This file has the calendar and the resets.</summary>
public abstract partial class LeaderboardModuleBase<TState> : MetaModuleBase<TState>, ILeaderboardModule where TState : LeaderboardStateBase
{
    protected LeaderboardModuleBase(TState state, LeaderboardServices services) : base(state)
    {
        Services = services;
        services.Account.Listen<GameResourceCountChanged>(Handle);
    }

    public abstract LeaderboardConfig LeaderboardConfig { get; }
    protected LeaderboardServices Services { get; }
    protected LeaderboardData Period => State.leaderboard;
    protected bool HasStarted => Period.startEventDate.IsSet;
    bool IsBaseProgressCleared => Period.leaderboardBotDataList.Count == 0 && Period.leaderboardPoints == 0;
    int CycleDays => LeaderboardConfig.CycleDays;
    int DaysSinceStart => (Services.Clock.GetDay() - Period.FirstDay).Days;

    public DateTime GetActiveEndOfLeaderboard() => Period.FirstDay.AddDays(LeaderboardConfig.periodInDays);
    public DateTime GetCompletedEndOfLeaderboard() => GetActiveEndOfLeaderboard().AddDays(LeaderboardConfig.completedPeriodInDays);
    public DateTime GetFullEndOfLeaderboard() => Period.FirstDay.AddDays(CycleDays);
    public TimeSpan GetTimeUntilEndOfLeaderboard() => GetActiveEndOfLeaderboard() - Services.Clock.GetTime();
    public TimeSpan GetTimeUntilCompletedEndOfLeaderboard() => GetCompletedEndOfLeaderboard() - Services.Clock.GetTime();
    public TimeSpan GetTimeUntilEndOfLeaderboardCooldown() => GetFullEndOfLeaderboard() - Services.Clock.GetTime();
    /// <summary>
    /// Counts on past the end of the cycle until a new period is filled, since no remainder is
    /// taken here.
    /// </summary>
    public int GetTodayNumberInPeriod() => DaysSinceStart + 1;
    public int GetAllLeaderboardsPeriodCount() => State.periodCount;

    public bool IsLeaderboardLocked() => !Services.Locks.IsUnlocked(LeaderboardConfig.activationLock);

    /// <summary>
    /// A board that does not repeat stays open through its whole cycle, resting days included, and
    /// closes after it.
    /// </summary>
    public bool IsLeaderboardUnlocked() =>
        !IsLeaderboardLocked() && (!HasStarted || LeaderboardConfig.isRepeatable || GetTimeUntilEndOfLeaderboardCooldown() > TimeSpan.Zero);

    /// <summary>After the end of its cycle: the state in the cycle that would be running now.</summary>
    public LeaderboardState GetState()
    {
        // With 5 active days, 1 completed day and a CycleDays of 7, days 0 to 4 are Active, day 5
        // is Completed, day 6 is Inactive and day 7 is Active again. A board that has not started
        // counts as day 0.
        int day = HasStarted ? DaysSinceStart % CycleDays : 0;
        if (day < LeaderboardConfig.periodInDays) return LeaderboardState.Active;
        return day < LeaderboardConfig.periodInDays + LeaderboardConfig.completedPeriodInDays
            ? LeaderboardState.Completed : LeaderboardState.Inactive;
    }

    public virtual LeaderboardState GetStateWithStartDateUpdate()
    {
        if (!HasStarted) FillLeaderboardPeriod(Services.Clock.GetDay());
        else if (DaysSinceStart >= CycleDays)
        {
            if (!IsBaseProgressCleared) ClearProgress();
            // Keeps the rhythm of the cycles after a long absence: 16 days after the start, with a
            // CycleDays of 7, the new first day lies 16 % 7 = 2 days back. This needs the old
            // start date, which ClearProgress carries over for that reason.
            FillLeaderboardPeriod(Services.Clock.GetDay().AddDays(-(DaysSinceStart % CycleDays)));
        }
        return GetState();
    }

    /// <summary>To be called before the board of a new event begins.</summary>
    public void ClearFullProgress(LeaderboardConfig config)
    {
        foreach (var band in config.prizeWinningPlaces) Services.Rolls.RemoveAllRewards(band);
        ClearProgress();
        // Without a start date the next GetStateWithStartDateUpdate begins a period today instead
        // of continuing the old rhythm.
        Period.startEventDate = default;
    }

    protected abstract void DropRouletteInfo();

    /// <summary>
    /// The base version takes only a SupplyRunLeaderboardResource; another resource that the config
    /// wants dropped keeps its balance and is logged as an error.
    /// </summary>
    protected virtual void DropTempResAfterResetIfNeeded()
    {
        var resource = LeaderboardConfig.templateResource;
        if (GetCurrentResourceBalance() == 0 || !LeaderboardConfig.mustDropTemplateResourceAfterReset) return;
        if (resource is SupplyRunLeaderboardResource) Services.Resources.TakeAllSilently(resource);
        else Services.Log.Error(resource.Id + " is not EventResource to drop!");
    }

    void ClearProgress()
    {
        // Both drops run while the old period is still in State; only then is it replaced.
        DropTempResAfterResetIfNeeded();
        DropRouletteInfo();
        // Period reads State.leaderboard anew at each use, so a reference kept from before this
        // line points to the old period. The period count lies outside and survives.
        State.leaderboard = new() { startEventDate = Period.startEventDate };
        State.SetChanged();
    }

    void FillLeaderboardPeriod(DateTime firstDay)
    {
        Period.startEventDate = firstDay;
        Period.leaderboardBotDataList = Services.Bots.CreateBotsForSave(LeaderboardConfig);
        // The player starts with 0 points and loses ties, so he begins behind all bots: 10th with
        // 9 of them.
        Period.lastPlayerPlace = Period.leaderboardBotDataList.Count + 1;
        // Counts periods that were filled, so cycles that passed unvisited in between add nothing.
        State.periodCount++;
        State.SetChanged();
    }
}

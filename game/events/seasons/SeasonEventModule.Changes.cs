namespace Meta.SeasonEvent;

// Starting a season, and announcing its further schedules and its end.
partial class SeasonEventModule
{
    /// <summary>True: what the festivals kept is to be cleared. What listeners change is saved in one step with it.</summary>
    public event Action<bool>? OnSeasonEventChanged;

    /// <summary>Building the dock now would start a season, or announce something.</summary>
    public bool HasNews => CanStart || IsCycleFromPassedSeason || State.seasonDataClearPending || HasNewSchedule;

    bool CanStart =>
        !WasSeasonEventCycleStarted && SeasonAt(Now, out _, out _) is { } season
        && locks.IsUnlocked(season.StartLock) && locks.IsUnlocked(season.ContinueLock);

    bool HasNewSchedule =>
        RunningSeason(Now, out _) is { } season && State.schedulePassedCount != -1
        && GetCurrentScheduleIndex() != State.schedulePassedCount && locks.IsUnlocked(season.ContinueLock);

    public string GetActualMetaSceneName()
    {
        TryStartSeasonEvent();
        return CurrentMetaSceneName;
    }

    public bool TryStartSeasonEvent()
    {
        if (IsCycleFromPassedSeason) ResetPassedSeason();
        if (!CanStart) return false;
        Begin(Now, withClear: true);
        return true;
    }

    /// <summary>For a save in which the festival itself kept its start.</summary>
    public bool TrySetupStartOfSeasonEvent(DateTime startTime)
    {
        if (IsRunning) return false;
        Begin(startTime, withClear: false);
        return true;
    }

    public bool TryClearPassedEventsData()
    {
        if (IsCycleFromPassedSeason) ResetPassedSeason();
        bool hasEnded = State.seasonDataClearPending;
        if (!hasEnded && !HasNewSchedule) return false;
        using var step = saves.InOneStep();
        State.seasonDataClearPending = false;
        RemoveSavedRewards();
        OnSeasonEventChanged?.Invoke(true);
        if (!hasEnded) State.schedulePassedCount = GetCurrentScheduleIndex();
        State.SetChanged();
        return true;
    }

    /// <summary>
    /// An update with longer rests can put an announced schedule off. It then begins anew at once, because the player may have paid for it.
    /// </summary>
    void IStart.Start()
    {
        if (RunningSeason(Now, out _) is not { } season || GetCurrentScheduleIndex() >= State.schedulePassedCount) return;
        State.startTime = Now - season.StartOf(State.schedulePassedCount);
        State.SetChanged();
    }

    void Begin(DateTime startTime, bool withClear)
    {
        using var step = saves.InOneStep();
        State.startTime = startTime;
        State.seasonStart = GetSeasonStartFor(startTime);
        State.schedulePassedCount = 0;
        State.SetChanged();
        OnSeasonEventChanged?.Invoke(withClear);
    }

    void ResetPassedSeason()
    {
        State.startTime = State.seasonStart = default;
        State.schedulePassedCount = -1;
        State.seasonDataClearPending = true;
        State.SetChanged();
    }

    void RemoveSavedRewards()
    {
        if (CurrentContent is not { } content) return;
        rolls.RemoveAllRewards(content.FreeOffer);
        foreach (var offer in content.Offers) rolls.RemoveAllRewards(offer);
    }
}

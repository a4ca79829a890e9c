namespace Meta.ResourceSpend;

public sealed class ResourceSpendState : StateBase
{
    /// <summary>Earned and not yet sent to the server, by board.</summary>
    public Dictionary<string, int> leaderboardsPoints { get; set; } = [];
}

/// <summary>The points or the event of a schedule have changed.</summary>
public readonly record struct OnResourceSpendChanged(int ScheduleIndex);

/// <summary>An event is over, but still the current one of its schedule, so that what was left unclaimed can be settled now.</summary>
public readonly record struct OnPastResourceSpendDataCleared(int ScheduleIndex, string LeaderboardType);

/// <summary>A new event has become current, in this schedule or another: the offers of this one begin afresh.</summary>
public readonly record struct OnResourceSpendDataCleared(int ScheduleIndex);

public readonly record struct ResourceSpendPointsEarned(string LeaderboardType, int Points);

/// <summary>Turns spending into points for the event's board, and tells the event's pages when one event gives way to the next.</summary>
public sealed class ResourceSpendModule(
    ResourceSpendState state, TemporaryEventsModule schedules, LeaderboardEventsModule boards, Scope account, EventBroker events)
    : MetaModuleBase<ResourceSpendState>(state), IStart
{
    /// <summary>True until the player has seen the shop's mark for the low-priority price of its exclusive item. It is not saved.</summary>
    public bool ShouldShowMetaShopDataPoi { get; set; } = true;

    public IReadOnlyCollection<int> ScheduleIndices => schedules.GetScheduleIndices(typeof(ResourceSpendTemporaryEventConfigBase)) ?? [];

    public ResourceSpendTemporaryEventConfigBase? ConfigOf(int scheduleIndex) =>
        boards.TryGetCurrentEvent(scheduleIndex, out var config) ? config : null;

    /// <summary>Zero while the schedule's event is not on.</summary>
    public TimeSpan TimeLeft(int scheduleIndex) =>
        ConfigOf(scheduleIndex) is { } config
            && boards.TryGetActiveTimeLeft(scheduleIndex, config.ResourceSpendLeaderboardType, out var left) ? left : TimeSpan.Zero;

    public bool IsOn(int scheduleIndex) => TimeLeft(scheduleIndex) > TimeSpan.Zero;

    public int GetLeaderboardPoints(string type) => State.leaderboardsPoints.GetValueOrDefault(type);

    /// <summary>Removes the points that the server has taken. Points that were earned during the call stay.</summary>
    public void RemoveLeaderboardPoints(string type, int sent)
    {
        int left = GetLeaderboardPoints(type) - sent;
        if (left > 0) State.leaderboardsPoints[type] = left;
        else State.leaderboardsPoints.Remove(type);
        State.SetChanged();
    }

    public void ClearLeaderboardPoints(string type)
    {
        if (State.leaderboardsPoints.Remove(type)) State.SetChanged();
    }

    public void InvokeOnResourceSpendChanged(int scheduleIndex) => events.Publish(new OnResourceSpendChanged(scheduleIndex));

    void IStart.Start()
    {
        account.Listen<GameResourceCountChanged>(Handle);
        account.Listen<ItemPurchasedEvent>(Handle);
        account.Listen<WasPastEventCleared>(e => ClearFullProgress(e.ScheduleIndex));
        account.Listen<WasEventChanged>(e => SetupConfig(e.ScheduleIndex));
        account.Listen<OnCurrentLeaderboardEventConfigsUpdated>(e => InvokeOnResourceSpendChanged(e.ScheduleIndex));

        // Needed before the dock moves the schedules on, or else an event that ended while the game was closed could not be settled.
        foreach (int index in ScheduleIndices) boards.UpdateConfigs(index);
    }

    void Handle(GameResourceCountChanged change)
    {
        if (change.Diff >= 0) return;
        foreach (int index in ScheduleIndices)
            if (ConfigOf(index) is ResourceSpendTemporaryEventConfig config && config.GameResource == change.Resource && IsOn(index))
                AddPoints(index, config.ResourceSpendLeaderboardType, -change.Diff);
    }

    void Handle(ItemPurchasedEvent purchase)
    {
        foreach (int index in ScheduleIndices)
            if (ConfigOf(index) is BlueChestResourceSpendTemporaryEventConfig config && config.ShopData.Id == purchase.ShopData.Id)
                AddPoints(index, config.ResourceSpendLeaderboardType, purchase.Count);
    }

    void AddPoints(int scheduleIndex, string type, int points)
    {
        State.leaderboardsPoints[type] = GetLeaderboardPoints(type) + points;
        State.SetChanged();
        events.Publish(new ResourceSpendPointsEarned(type, points));
        InvokeOnResourceSpendChanged(scheduleIndex);
    }

    void ClearFullProgress(int scheduleIndex)
    {
        if (!ScheduleIndices.Contains(scheduleIndex) || ConfigOf(scheduleIndex) is not { } config) return;
        ClearLeaderboardPoints(config.ResourceSpendLeaderboardType);
        events.Publish(new OnPastResourceSpendDataCleared(scheduleIndex, config.ResourceSpendLeaderboardType));
    }

    /// <summary>A new event of one schedule clears the offers of all.</summary>
    void SetupConfig(int scheduleIndex)
    {
        if (!ScheduleIndices.Contains(scheduleIndex)) return;
        boards.UpdateConfigs(scheduleIndex);
        foreach (int index in ScheduleIndices)
        {
            events.Publish(new OnResourceSpendDataCleared(index));
            InvokeOnResourceSpendChanged(index);
        }
    }
}

public sealed class ResourceSpendStarter(TemporaryEventsModule schedules, SavesManager saves)
    : ScheduleStarter<ResourceSpendTemporaryEventConfigBase>(schedules, saves);

/*
 * Answers which drones the player owns from the resource ledger, while DroneState keeps when each
 * was received and the total of kills. Start hooks three account events: a kill may raise the
 * counts, a new run zeroes the run's count, and a change in a drone's amount drops the Owned
 * cache. A gain also stamps the time and removes extra copies. Overdue drones stay until
 * CheckIfAnyDroneShouldBeDeactivated is called. The booster and might interfaces pass on what the
 * drones give.
 */
namespace Meta.Drones;

public readonly record struct DroneRemovedEvent;

/// <summary>The number of kills in this run has changed.</summary>
public readonly record struct DroneKillsChangedEvent;

public sealed class DroneState : StateBase, IWithVersionState
{
    [Within(0)] public int killCount { get; set; }
    /// <summary>
    /// Keyed by drone Id; holds the time of the latest gain, from which GetTimeLeft counts.
    /// </summary>
    public Dictionary<string, TimeMark> activatedDate { get; set; } = [];
    public int Version => 1;
}

/// <summary>The drones that the player owns, one of each: how long they stay, and the kills that they add to the might.</summary>
public sealed class DroneModule(
    DroneState state, GameResourcesModule resources, DefinitionsProvider definitions,
    GlobalDroneConfig config, ITimeProvider time, SavesManager saves,
    Scope account) : MetaModuleBase<DroneState>(state), IStart, IStartBoosterSource, IMightSource
{
    public const string DroneTag = nameof(EnemyTag.Drone);

    readonly BaseDronePersistentBuffItem[] allDrones = [.. definitions.GetAllOf<BaseDronePersistentBuffItem>()];
    /// <summary>
    /// Null means that it must be worked out again. The array is replaced, not edited, so a caller
    /// may go on walking an older one.
    /// </summary>
    BaseDronePersistentBuffItem[]? owned;
    /// <summary>
    /// Counts this run alone and is not part of DroneState, unlike killCount, which runs on from
    /// one run to the next.
    /// </summary>
    int battleKillCount;

    /// <summary>Kept between changes: a ledger has hundreds of items, and every kill asks.</summary>
    public IReadOnlyList<BaseDronePersistentBuffItem> Owned => owned ??= Array.FindAll(allDrones, drone => resources.Count(drone) > 0);

    StartBoosterStep IStartBoosterSource.Step => StartBoosterStep.Drones;

    void IStart.Start()
    {
        account.Listen<EnemyKilledEvent>(CountKill);
        account.Listen<RunStartedEvent>(_ => SetBattleKills(0));
        account.Listen<GameResourceCountChanged>(change =>
        {
            if (change.Resource is not BaseDronePersistentBuffItem drone) return;
            // Cleared before Receive, and on losses too, so the next reader of Owned counts the
            // ledger afresh.
            owned = null;
            if (change.Diff > 0) Receive(drone);
        });
    }

    /// <summary>A save may have more, from when the limit was higher.</summary>
    public int GetKilledCount(DroneState? state = null) => Math.Min((state ?? State).killCount, config.DroneKillCountLimit ?? int.MaxValue);

    /// <summary>
    /// Leaves out BasePower and drops the fraction: 15 kills at 0.5 each give 7.
    /// </summary>
    public int MightOfKills => (int)(config.PowerPerKill * GetKilledCount());
    public int GetKilledCountLimit() => config.DroneKillCountLimit ?? 0;
    public int GetBattleKilledCount() => battleKillCount;

    public bool IsAnyDroneActive() => Owned.Count > 0;
    public bool IsDroneActive(BaseDronePersistentBuffItem drone) => resources.Count(drone) > 0;
    public bool IsAnyDroneWithKillCountActive(GameResourcesState? items = null) => Any(items, static drone => drone.CountsKills);
    public bool IsAnyDroneWithoutKillCountActive(GameResourcesState? items = null) => Any(items, static drone => !drone.CountsKills);
    public bool IsAnySubDronesActive() => Any(null, static drone => drone is BySubscriptionDronePersistentBuffItem);

    /// <summary>
    /// With BasePower 1, PowerPerKill 1 and 40 kills this gives 41. Without a drone that counts
    /// kills it gives 0, even if kills are stored.
    /// </summary>
    public float GetPowerForKill(GameResourcesState? items = null, DroneState? kills = null) =>
        IsAnyDroneWithKillCountActive(items) ? config.BasePower + config.PowerPerKill * GetKilledCount(kills) : 0;

    /// <summary>Below zero when it is overdue; null for one that stays.</summary>
    public TimeSpan? GetTimeLeft(BaseDronePersistentBuffItem drone) =>
        drone is DronePersistentBuffItem { ExpiredTime: { } stay } && State.activatedDate.TryGetValue(drone.Id, out var since)
            ? (TimeSpan)stay - since.Since(time)
            : null;

    /// <summary>Takes those away whose time is up. Only the dock asks, so none leaves in the middle of a run.</summary>
    public bool CheckIfAnyDroneShouldBeDeactivated()
    {
        var drones = Owned;
        bool anyGone = false;
        for (int i = 0; i < drones.Count; i++)
        {
            // A drone that stays has null time left, and null < Zero is false, so it is skipped.
            // Turning this into >= would remove it, since that comparison with null is false as
            // well.
            if (!(GetTimeLeft(drones[i]) < TimeSpan.Zero)) continue;
            Remove(drones[i]);
            anyGone = true;
        }
        // Announced once after the loop, so listeners find every overdue drone gone.
        if (anyGone) AnnounceRemoval();
        return anyGone;
    }

    /// <summary>For a subscription that has run out.</summary>
    public void TakeAway(BaseDronePersistentBuffItem drone)
    {
        if (!IsDroneActive(drone)) return;
        Remove(drone);
        AnnounceRemoval();
    }

    IEnumerable<(BoosterEffectData Booster, int Stacks)> IStartBoosterSource.GetStartBoosters() =>
        Owned.SelectMany(drone => drone.Boosters).Select(booster => (booster, 1));

    /// <summary>
    /// For another player, a missing state becomes an empty one. Passing null would fall back to
    /// this player's own drones and kills.
    /// </summary>
    double IMightSource.GetPower(MightSources states) =>
        states.IsForeign
            ? GetPowerForKill(states.Other<GameResourcesState>() ?? new(), states.Other<DroneState>() ?? new())
            : GetPowerForKill();

    bool Any(GameResourcesState? items, Func<BaseDronePersistentBuffItem, bool> fits)
    {
        // Null stands for the player's own drones and uses the cache; a given state is searched
        // each time.
        var drones = items == null ? Owned : [.. resources.GetAllUnStackableOf<BaseDronePersistentBuffItem>(items)];
        for (int i = 0; i < drones.Count; i++)
            if (fits(drones[i])) return true;
        return false;
    }

    void CountKill(EnemyKilledEvent kill)
    {
        if (kill.UnitDamageTag != DroneTag || !kill.EnemyUnit.IsAliveEnemy || !IsAnyDroneActive()) return;
        // At the limit neither count grows. With a limit of 100 and 99 stored, the next kill
        // raises both, and later ones change nothing and publish no event.
        if (State.killCount >= (config.DroneKillCountLimit ?? int.MaxValue)) return;
        State.killCount++;
        State.SetChanged();
        SetBattleKills(battleKillCount + 1);
    }

    void SetBattleKills(int count)
    {
        battleKillCount = count;
        account.Publish(new DroneKillsChangedEvent());
    }

    /// <summary>A second copy begins the time anew.</summary>
    void Receive(BaseDronePersistentBuffItem drone)
    {
        State.activatedDate[drone.Id] = time.GetTime();
        State.SetChanged();
        // Skip(1) leaves one copy in the ledger.
        foreach (var copy in CopiesOf(drone).Skip(1)) resources.RemoveUnStackable(copy);
    }

    void Remove(BaseDronePersistentBuffItem drone)
    {
        // The date and the copies belong together, so both go in one save step.
        using var step = saves.InOneStep();
        State.activatedDate.Remove(drone.Id);
        State.SetChanged();
        foreach (var copy in CopiesOf(drone)) resources.RemoveUnStackable(copy);
    }

    void AnnounceRemoval()
    {
        account.Publish(new DroneRemovedEvent());
        account.Publish(new LocksChanged());
    }

    /// <summary>
    /// Copied into an array, so callers can remove items from the ledger while they loop over the
    /// result.
    /// </summary>
    UnStackableGameResourceItem[] CopiesOf(BaseDronePersistentBuffItem drone) =>
        [.. resources.GetAllUnStackableResources().Where(item => item.ItemData.DefId == drone.Id)];
}

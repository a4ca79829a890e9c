namespace Meta.VisualTutorials;

/// <summary>A feature that is introduced once, when its lock has opened.</summary>
public sealed class VisualTutorialItem : Definition, ILocalizableItem, IDefinitionRoot
{
    /// <summary>Its name in saves and reports. If none is given, it is the definition's `Id` without "_Door".</summary>
    public string id { get => field ??= Id.Replace("_Door", ""); init; }

    public required Lock @lock { get; init; }
    [Names(Asset.Text)] public string OpensKey => @lock.DescLocalizationKey;

    [Names(Asset.Text)] public string DescLocalizationKey => Id;

    /// <summary>The door that it may open together with.</summary>
    public VisualTutorialItem? With { get; init; }

    /// <summary>
    /// For a new door in front of a feature that players already had: the door behind which it was, or IronBell_Door, the first one, if it
    /// had none. Players who have that door open keep the feature, and are not introduced to it.
    /// </summary>
    public VisualTutorialItem? Formerly { get; init; }

    /// <summary>The text with which an episode promises this door to whoever wins it; "" for a surprise.</summary>
    [Names(Asset.Text)] public string? PromisedAs { get; init; }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var (other, key) in FeatureLocks(all))
        {
            if (other == this) break;           // only the later of the two reports it
            var door = other as VisualTutorialItem;
            if (door?.id == id) fault($"its Id \"{id}\" is that of the {other.Id}, too: only one of them would be introduced");
            if ((door == null || door != With && door.With != this) && ConditionsOf(key).Intersect(ConditionsOf(@lock)).Any())
                fault($"it opens together with the {other.Id}: each needs a lock of its own, or the player meets two at once; "
                    + $"without a door: {string.Join(", ", FreeUnlockTimes(all))}, or a later day of its own");
        }
        if (PromisedAs == "" || PromisedAs == null && With != null) return;
        foreach (var episode in all.GetAllOf<EpisodeConfig>())
        {
            bool isPromised = PromisedAs != null && episode.rewardsKey.Contains(PromisedAs);
            if (isPromised == IsOpenedBy(episode) || episode.rewardsKey.Count == 0 && PromisedAs == null) continue;
            fault((PromisedAs, isPromised) switch
            {
                (null, _) => $"{episode.Id} opens it: \"PromisedAs\" names the text that promises it there, or is \"\" for a surprise",
                (_, true) => $"{episode.Id} promises it, but does not open it: "
                    + $"take \"{PromisedAs}\" out of its rewardsKey, and its picture out of rewardsImages",
                _ => $"{episode.Id} opens it, but does not promise it: "
                    + $"add \"{PromisedAs}\" to its rewardsKey, and a picture to rewardsImages",
            });
        }
    }

    /// <summary>
    /// All that may open at a time of its own, with its lock: the weeks of tasks that begin by themselves, and all doors.
    /// </summary>
    static IEnumerable<(Definition What, Lock Key)> FeatureLocks(DefinitionsProvider all)
    {
        foreach (var week in all.GetAllOf<SevenDaysEventQuestConfig>())
            if (week.OpenLock is { } key and not ByDoorLock) yield return (week, key);
        foreach (var door in all.GetAllOf<VisualTutorialItem>()) yield return (door, door.@lock);
    }

    /// <summary>Times at which nothing else opens: account levels of the first days, then the locks that wait for a later day.</summary>
    static IEnumerable<string> FreeUnlockTimes(DefinitionsProvider all)
    {
        var taken = FeatureLocks(all).SelectMany(feature => LevelsIn(feature.Key)).ToHashSet();
        var days = all.GetAllOf<CompositeLock>().Where(condition => condition.Parts.OfType<ByTimeFromFirstStartLock>().Any()).ToArray();
        return Enumerable.Range(5, 25).Except(taken).Except(days.SelectMany(LevelsIn)).Select(level => $"level {level}")
            .Concat(days.Where(day => !LevelsIn(day).Any(taken.Contains)).Select(day => day.Id));
    }

    /// <summary>
    /// The locks and levels of which each is enough to open it. A lock with a later day counts as its level, because a player who reaches
    /// that level late has passed the day already.
    /// </summary>
    static IEnumerable<object> ConditionsOf(Lock condition) => condition switch
    {
        CompositeLock { type: CompositeLock.Type.OR } any => any.locks.SelectMany(ConditionsOf),
        ByDoorLock through => ConditionsOf(through.door.@lock),
        _ when LevelsIn(condition).ToArray() is { Length: > 0 } levels => [levels.Max()],
        _ => [condition],
    };

    static IEnumerable<int> LevelsIn(Lock condition) => condition.Parts.OfType<ByAccountLvlLockCondition>().Select(level => level.lvl);

    bool IsOpenedBy(EpisodeConfig episode) => @lock is ByLvlLockCondition won && episode.levels[^1].GetSaveName() == won.lvlName;
}

public readonly record struct GameModeUnlockedEvent(string Id);

/// <summary>The player has gone through the button or the station of that door.</summary>
public readonly record struct DoorEntered(string Id);

public sealed class VisualTutorialsState : StateBase
{
    public HashSet<string> unlocked { get; set; } = [];

    /// <summary>The doors in `unlocked` whose lock was open, too. Null in the saves of older games, where that was true of all.</summary>
    public HashSet<string>? opened { get; set; }

    /// <summary>The doors with a `Formerly` for which `Settle` has run.</summary>
    public HashSet<string> settled { get; set; } = [];
}

/// <summary>Which features the player has been introduced to.</summary>
public sealed class VisualTutorialsModule(
    VisualTutorialsState state, LocksResolver locks, DefinitionsProvider definitions, IAnalyticsProvider analytics, EventBroker events)
    : MetaModuleBase<VisualTutorialsState>(state), IStart
{
    public void Start() => Settle(definitions.GetAllOf<VisualTutorialItem>());

    /// <summary>Finds out, once for each new door, whether the player already had what is behind it, and then keeps that open.</summary>
    public void Settle(IEnumerable<VisualTutorialItem> doors)
    {
        foreach (var door in doors) Settle(door);
    }

    void Settle(VisualTutorialItem door)
    {
        if (door.Formerly is not { } former || !State.settled.Add(door.id)) return;
        Settle(former);         // that door may be new, too
        State.SetChanged();
        if (!StaysOpen(former)) return;
        State.opened ??= [.. State.unlocked];
        State.opened.Add(door.id);
        State.unlocked.Add(door.id);
    }

    /// <summary>True for a door that the player has had open. It stays so, even if a newer game gives it a lock that opens later.</summary>
    public bool StaysOpen(VisualTutorialItem door) => (State.opened ?? State.unlocked).Contains(door.id);

    /// <summary>
    /// True if the player already has the door that an episode promises with that text, although its lock is still closed.
    /// </summary>
    public bool IsKept(string promise) => definitions.GetAllOf<VisualTutorialItem>()
        .Any(door => door.PromisedAs == promise && StaysOpen(door) && !locks.IsUnlocked(door.@lock));

    public bool IsNewUnlock(VisualTutorialElement element) => !IsShown(element.Id) && locks.IsUnlocked(element.Lock);

    public bool IsShown(string? id) => !string.IsNullOrEmpty(id) && State.unlocked.Contains(id);

    public void SaveShownTutorial(VisualTutorialElement element)
    {
        if (string.IsNullOrEmpty(element.Id))
            throw new ArgumentException($"Tutorial Id is not assigned for VisualTutorialElement {element.Node.Name}");
        SaveShown(element.Id);
    }

    /// <summary>For cheats and tests: introduces every door, and opens it for good. Whatever else has the same lock stays shut.</summary>
    public void OpenAllDoors()
    {
        foreach (var door in definitions.GetAllOf<VisualTutorialItem>()) SaveShown(door.id);
        State.opened = [.. State.unlocked];         // also doors that were introduced before, and were shut
        State.SetChanged();
    }

    public void SaveShown(string id)
    {
        if (IsShown(id)) return;
        State.opened ??= [.. State.unlocked];
        if (definitions.GetAllOf<VisualTutorialItem>().Any(door => door.id == id && locks.IsUnlocked(door.@lock))) State.opened.Add(id);
        State.unlocked.Add(id);
        State.SetChanged();
        analytics.TrackEvent("newGameModeUnlocked", ("mode", id));
        events.Publish(new GameModeUnlockedEvent(id));
    }
}

namespace Meta.SeasonEvent;

public sealed class SeasonEventState : StateBase
{
    /// <summary>The moment at which the running season's schedules began; not set while none runs.</summary>
    public TimeMark startTime { get; set; }

    /// <summary>The index of the schedule that was last announced.</summary>
    [Within(-1, 999)] public int schedulePassedCount { get; set; } = -1;

    /// <summary>The first day of the window in which it began.</summary>
    public TimeMark seasonStart { get; set; }

    /// <summary>A season has ended, and nobody has been told yet.</summary>
    public bool seasonDataClearPending { get; set; }
}

/// <summary>Which festival is on, and for how long. A season starts and moves on when the dock is built.</summary>
public sealed partial class SeasonEventModule(
    SeasonEventState state, LocksResolver locks, RewardSaveModule rolls, DefinitionsProvider definitions, ITimeProvider time,
    SavesManager saves, StartOptions options) : MetaModuleBase<SeasonEventState>(state), IDockDressing, IStart
{
    public const string MetaSceneHalloween = "LevelMeta1", MetaSceneChristmas = "LevelMetaChristmas", MetaSceneDefault = HubScene.Everyday;

    /// <summary>A start option that leaves out all festivals, for what must go the same way on every day of the year.</summary>
    public const string NoFestivals = "no-festivals";

    readonly IReadOnlyList<GlobalSeasonEventConfig> seasons = options.Has(NoFestivals)
        ? [] : definitions.GetAllOf<GlobalSeasonEventConfig>();

    public bool IsCycleFromPassedSeason => IsRunning && !(TryGetCurrentSeason(out var start, out _) && HasBegunIn(start));
    public bool WasSeasonEventCycleStarted => IsRunning && !IsCycleFromPassedSeason;

    /// <summary>Also true while there is no schedule at all.</summary>
    public bool IsCurrentEventInCooldown => GetTimeUntilReset() <= TimeSpan.Zero;
    public SeasonEventConfigBase? CurrentContent => GetCurrentSeasonEventScheduleData().Schedule?.SeasonEventConfig;

    /// <summary>The dressing that fits this very moment.</summary>
    public string CurrentMetaSceneName => (IsCurrentEventInCooldown ? null : CurrentContent) switch
    {
        HalloweenConfig => MetaSceneHalloween,
        ChristmasConfig => MetaSceneChristmas,
        _ => MetaSceneDefault,
    };

    string? IDockDressing.SceneName => GetActualMetaSceneName() is not MetaSceneDefault and var name ? name : null;

    bool IsRunning => State.startTime.IsSet;
    DateTime Now => time.GetTime();

    public static string[] GetAllMetaSceneNames() => [MetaSceneHalloween, MetaSceneChristmas, MetaSceneDefault];

    public bool TryGetCurrentSeason(out DateTime seasonStart, out DateTime seasonEnd) =>
        SeasonAt(Now, out seasonStart, out seasonEnd) != null;
    public DateTime GetSeasonStartFor(DateTime moment) => SeasonAt(moment, out var start, out _) != null ? start : default;
    public int GetCurrentScheduleIndex() => RunningSeason(Now, out _)?.At(Now - State.startTime.Time).Index ?? -1;
    public DateTime GetCurrentEventStartTime() => Now - GetCurrentSeasonEventScheduleData().Elapsed;
    public (TimeSpan Elapsed, SeasonEventSchedule? Schedule) GetCurrentSeasonEventScheduleData() => ScheduleAt(Now, out _);

    /// <summary>Less than zero while the schedule rests, and zero without one.</summary>
    public TimeSpan GetTimeUntilReset()
    {
        var now = Now;
        if (ScheduleAt(now, out var seasonEnd) is not (var elapsed, { } schedule)) return TimeSpan.Zero;
        return new(Math.Min(((TimeSpan)schedule.Duration - elapsed).Ticks, (seasonEnd - now).Ticks));
    }

    (TimeSpan Elapsed, SeasonEventSchedule? Schedule) ScheduleAt(DateTime now, out DateTime seasonEnd)
    {
        if (RunningSeason(now, out seasonEnd) is not { } season) return default;
        var (index, elapsed, schedule) = season.At(now - State.startTime.Time);
        return index == State.schedulePassedCount || locks.IsUnlocked(season.ContinueLock) ? (elapsed, schedule) : default;
    }

    GlobalSeasonEventConfig? RunningSeason(DateTime now, out DateTime end) =>
        SeasonAt(now, out var start, out end) is { } season && IsRunning && HasBegunIn(start) ? season : null;

    /// <summary>
    /// True if the running season began on that day. If putting a wrong clock right has moved all saved dates, `seasonStart` is no season's
    /// first day any more, and `startTime` decides.
    /// </summary>
    bool HasBegunIn(DateTime season) => season == State.seasonStart.Time || season == GetSeasonStartFor(State.startTime.Time);

    GlobalSeasonEventConfig? SeasonAt(DateTime moment, out DateTime start, out DateTime end)
    {
        for (int i = 0; i < seasons.Count; i++)
            if (seasons[i].TryGetSeason(moment, out start, out end)) return seasons[i];
        start = end = default;
        return null;
    }
}

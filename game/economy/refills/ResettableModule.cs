namespace Core;

public interface IResettable;

/// <summary>A module with something that begins anew each day, at 0:00 UTC. ResettableModule finds it among the services.</summary>
public interface IDailyResettable : IResettable { void Reset(); }

/// <summary>A module with something that begins anew each Monday, at 0:00 UTC.</summary>
public interface IWeeklyResettable : IResettable { void Reset(); }

public readonly record struct DayResetEvent;
public readonly record struct WeekResetEvent;

/// <summary>Resets the modules when a new day or week has begun: once, even if several have passed.</summary>
public sealed class ResettableModule(
    ResettableModuleState state, ITimeProvider time, SavesManager saves, EventBroker events, Log log,
    Lazy<IReadOnlyList<IDailyResettable>> daily, Lazy<IReadOnlyList<IWeeklyResettable>> weekly)
        : MetaModuleBase<ResettableModuleState>(state), IStart, ITick
{
    public TimeSpan GetTimeUntilDayReset() => NextDay - time.GetTime();
    public TimeSpan GetTimeUntilWeekReset() => NextWeek - time.GetTime();
    public TimeSpan GetTimeUntilReset(IResettable resettable) => GetNextResetDate(resettable) - time.GetTime();

    public DateTime GetNextResetDate(IResettable resettable) => resettable switch
    {
        IDailyResettable => NextDay,
        IWeeklyResettable => NextWeek,
        _ => throw new ArgumentOutOfRangeException(nameof(resettable)),
    };

    /// <summary>A new day has begun, and its reset follows within a frame.</summary>
    public bool IsNewDayDue => time.GetDay() >= NextDay;

    DateTime NextDay => State.lastResetDay.Time.Date.NextDay();

    /// <summary>Worked out from lastResetDay, because lastResetWeek may no longer be a Monday after a wrong clock was corrected.</summary>
    DateTime NextWeek => State.lastResetDay.Time.StartOfWeek().NextWeek();

    void IStart.Start() => log.Info($"Last daily reset: {State.lastResetDay}. Last weekly reset: {State.lastResetWeek}");

    void ITick.Tick(float dt)
    {
        var today = time.GetDay();
        if (!IsNewDayDue) return;
        bool isNewWeek = today >= NextWeek;
        using var step = saves.InOneStep();         // or else a game that ends in the middle would reset half of them twice
        ResetEach(daily.Value, static module => module.Reset());
        State.lastResetDay = today;
        events.Publish(new DayResetEvent());
        if (!isNewWeek) return;
        ResetEach(weekly.Value, static module => module.Reset());
        State.lastResetWeek = time.GetWeekStart();
        events.Publish(new WeekResetEvent());
    }

    /// <summary>A module that fails is only logged: the others are still reset, and none of them again in the next frame.</summary>
    void ResetEach<T>(IReadOnlyList<T> modules, Action<T> reset)
    {
        State.SetChanged();
        foreach (var module in modules)
        {
            try { reset(module); }
            catch (Exception e) { log.Error(module, e); }
        }
    }
}

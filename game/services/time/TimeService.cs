/*
 * Keeps a timestamp that a behaviour supplies and the engine's updates carry forward. Initialize
 * waits for the behaviour, takes a first reading and only then subscribes to updates. Until that
 * reading the timestamp is null, and callers get 0 or the default date.
 */
namespace Services;

public interface ITimeServiceBehaviour
{
    long GetMillisFromEpoch();
    Task<bool> Initialize();
}

/// <summary>The services' own clock, in UTC, which names saved games. The game's rules go by ITimeProvider.</summary>
public sealed class TimeService : AbstractService
{
    const double ResyncSeconds = 1;

    [Inject] readonly GameEngineEventListener engine = null!;

    long? timestamp;
    double updateTime;

    public event Action? OnInitialized;

    public ITimeServiceBehaviour? behaviour { get; init; }

    public override bool IsNecessary => true;

    public long GetTimestamp() => timestamp ?? 0;
    public DateTime GetDateTimestamp() => timestamp is { } known ? Utils.ToEpochDateTime(known) : default;

    public override void Inject(ServicesManager manager) => manager.Prepare(behaviour);

    /// <summary>If the behaviour fails, the clock runs all the same, by this machine's time.</summary>
    public override async Task<bool> Initialize()
    {
        State = ServiceState.Initialization;
        // Without a behaviour there is no subscription, so Resynchronize can rely on having one.
        if (behaviour == null) return EndInitialization(false);
        bool ok = await behaviour.Initialize();
        Resynchronize();
        engine.OnUpdate -= Update;
        engine.OnUpdate += Update;
        // Raised only on success, although the clock already runs after a failure too.
        if (EndInitialization(ok)) OnInitialized?.Invoke();
        return State == ServiceState.Success;
    }

    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions) =>
        exceptions.Require(behaviour != null, "Missing behaviour : ITimeServiceBehaviour");

    void Update()
    {
        // Each step drops the fraction of a millisecond: 0.0167 seconds add 16. A new reading
        // after more than a second keeps such losses from piling up.
        if (Scope.Loop.RealTime - updateTime > ResyncSeconds) Resynchronize();
        else timestamp += (long)(Scope.Loop.RealDelta * Utils.MillisecondsInSecond);
    }

    void Resynchronize()
    {
        updateTime = Scope.Loop.RealTime;
        timestamp = behaviour!.GetMillisFromEpoch();
    }
}

public static class Utils
{
    public const int MillisecondsInSecond = 1000;

    /// <summary>
    /// The subtraction ignores the kind of the date, so the argument must already be in UTC.
    /// </summary>
    public static long ToEpochTime(DateTime dateTime) => (long)(dateTime - DateTime.UnixEpoch).TotalMilliseconds;
    public static DateTime ToEpochDateTime(long milliseconds) => DateTime.UnixEpoch.AddTicks(milliseconds * TimeSpan.TicksPerMillisecond);
    public static long SecondsToMilliseconds(long seconds) => seconds * MillisecondsInSecond;
    /// <summary>
    /// Cuts off the time and marks the day as UTC without converting it.
    /// </summary>
    public static DateTime ToMidnight(DateTime dateTime) => DateTime.SpecifyKind(dateTime.Date, DateTimeKind.Utc);
}

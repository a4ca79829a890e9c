/*
 * Takes game events, checks them against the catalogue and passes them to the queue half of this
 * class. Initialize builds the lookup, starts the behaviour and, if that succeeds, the driver that
 * flushes by timer and on pause. The Record methods are shortcuts over New, whose builder ends in
 * Enqueue; that calls Refusal before anything is queued. Problems come back as failed callbacks,
 * so callers must look at the result to notice a lost event.
 */
using static Services.GameStats.GameStatsLimits;

namespace Services.GameStats;

/// <summary>
/// Checks events against the catalogue and queues them for the platform's statistics. It never throws; what is queued at the end is lost.
/// </summary>
public sealed partial class GameStatsService : AbstractService
{
    const string Prefix = "[GameStatsService]";

    [Inject] readonly GameEngineEventListener engine = null!;

    /// <summary>
    /// Empty until Initialize fills it; Enqueue indexes it directly once Refusal has found the
    /// name.
    /// </summary>
    Dictionary<string, GameStatEventDefinition> byName = [];
    GameStatsFlushDriver? flushDriver;

    public GameStatsConfig? Config { get; init; }
    public IGameStatsBehaviour? Behaviour { get; init; }

    public override bool IsNecessary => false;
    /// <summary>
    /// False while the behaviour is not ready, yet records are still accepted then and wait in the
    /// queue.
    /// </summary>
    public bool IsReady => State == ServiceState.Success && Behaviour is { IsReady: true };
    public string BehaviourName => Behaviour?.Name ?? "none";

    public override void Inject(ServicesManager manager) => manager.Prepare(Behaviour)?.Inject(manager);

    public override async Task<bool> Initialize()
    {
        State = ServiceState.Initialization;
        if (Config == null || Behaviour == null)
        {
            Log.Error($"{Prefix} {(Config == null ? "Config asset" : "Behaviour")} is not assigned in service settings");
            return EndInitialization(false);
        }
        byName = Config.BuildLookup(fault => Log.Error($"{Prefix} {fault}"));
        bool started = EndInitialization(await Behaviour.Initialize());
        if (started)
        {
            // A repeated initialization would otherwise leave the old driver subscribed, and two
            // would flush the same queue.
            flushDriver?.Stop();
            flushDriver = new(this, engine, Scope.Loop, Config.FlushIntervalSeconds, Config.FlushOnPause);
            flushDriver.Start();
        }
        Verbose($"initialized: behaviour={BehaviourName}, events={byName.Count}, " +
            $"flush every {Config.FlushIntervalSeconds}s, on pause {Config.FlushOnPause}");
        return started;
    }

    public GameStatEventBuilder New(GameStatEventRef statEvent) => new(this, statEvent.Name);
    public Callback Record(GameStatEventRef statEvent) => New(statEvent).Record();
    public Callback Record(GameStatEventRef statEvent, string key, long value) => New(statEvent).With(key, value).Record();
    public Callback Record(GameStatEventRef statEvent, string key, double value) => New(statEvent).With(key, value).Record();
    public Callback Record(GameStatEventRef statEvent, string key, bool value) => New(statEvent).With(key, value).Record();
    /// <summary>
    /// Forces a flush and an upload on each call. The catalogue must hold an event named
    /// ProgressEventName, or the call is refused.
    /// </summary>
    public Callback RecordProgress(long currentProgress) =>
        New(new(ProgressEventName)).With(ProgressPropertyKey, currentProgress).RecordAndFlush();

    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions)
    {
        exceptions.Require(Behaviour != null, "Behaviour is not assigned");
        exceptions.Require(Config != null, "Config asset is not assigned");
        Config?.Validate(exceptions);
        // Counts the whole list, so an exception that was in it beforehand also makes the settings
        // insufficient.
        return exceptions.Count == 0;
    }

    /// <summary>Why the record cannot be taken, or null.</summary>
    string? Refusal(GameStatRecord record)
    {
        var name = record.EventName;
        // Checked before the name, because the lookup is empty until initialization and each event
        // would look unknown.
        if (State != ServiceState.Success) return $"GameStatsService is not initialized (state {State})";
        if (string.IsNullOrEmpty(name)) return "Game stat event name is empty";
        if (!byName.TryGetValue(name, out var definition))
            return $"Unknown game stat event '{name}'. Add it to the catalog and regenerate the constants";
        // A record without properties lacks each required one, since All is true for an empty
        // list.
        foreach (var schema in definition.Properties)
            if (schema.Required && record.Properties.All(value => value.Key != schema.Key))
                return $"'{name}': required property '{schema.Key}' is missing";
        // An undeclared property only warns and the record is still queued, whereas a wrong type
        // refuses it. Types must match exactly: With("time", 5) makes a Long and is refused where
        // the catalogue says Double; 5.0 is taken.
        foreach (var value in record.Properties)
            if (!definition.TryGetProperty(value.Key, out var schema))
                Log.Warn($"{Prefix} '{name}': property '{value.Key}' is not declared in the catalog, the backend will reject this event");
            else if (schema.Type != value.Type) return $"'{name}': property '{value.Key}' is declared as {schema.Type}, got {value.Type}";
        return null;
    }

    void Verbose(string text)
    {
        // Relies on Config being set, so call it only after Initialize has passed its null check.
        if (Config!.VerboseLog) Log.Info($"{Prefix} {text}");
    }
}

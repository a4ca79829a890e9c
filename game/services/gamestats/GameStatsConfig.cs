/*
 * Holds the catalogue of events and statistics, together with the size and timing of the queue. At
 * its initialization GameStatsService turns the event list into a dictionary with BuildLookup and
 * checks each record against the definitions in it. The constants are shared by the event builder,
 * which enforces the property limits, and the queue, which cuts its batches by them. Validate
 * gathers the faults of the catalogue as exceptions in a list and throws none of them.
 */
namespace Services.GameStats;

public enum GameStatValueType { Long, Double, String, Bool }

public enum GameStatAggregation { Count, Sum, Max, Min }

public enum GameStatFilterOperator { None, Equal, NotEqual, Greater, GreaterOrEqual, Less, LessOrEqual }

public enum GameStatGoodValueDirection { Increasing, Decreasing }

public static class GameStatsLimits
{
    /// <summary>
    /// The builder's limits are inclusive and count UTF-16 characters: a key of 100 passes, one of
    /// 101 fails.
    /// </summary>
    public const int MaxEventNameLength = 100, MaxPropertyKeyLength = 100, MaxStringValueLength = 1024;
    /// <summary>
    /// With chunks of 30, a queue of 70 is submitted as 30, 30 and 10.
    /// </summary>
    public const int MaxPropertiesPerEvent = 25, SubmitChunkSize = 30;
    public const string ProgressEventName = "progressUpdate", ProgressPropertyKey = "currentProgress";
}

public readonly record struct GameStatEventRef(string Name)
{
    public bool IsEmpty => string.IsNullOrEmpty(Name);

    public override string ToString() => Name;
}

public readonly record struct GameStatPropertySchema(string Key, GameStatValueType Type, bool Required = false);

public sealed class GameStatEventDefinition
{
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public IReadOnlyList<GameStatPropertySchema> Properties { get; init; } = [];
    /// <summary>
    /// Works like RecordAndFlush for each record of this event: the flush is forced and so ignores
    /// the minimum upload interval.
    /// </summary>
    public bool FlushImmediately { get; init; }

    public bool TryGetProperty(string key, out GameStatPropertySchema schema)
    {
        schema = Properties.FirstOrDefault(property => property.Key == key);
        // The schema is a struct, so a miss gives its default, and only the null key tells that
        // apart from a match.
        return schema.Key != null;
    }
}

/// <summary>A figure that the platform works out from an event. The game only checks these.</summary>
public sealed record GameStatDefinition
{
    public string StatId { get; init; } = "";
    public string EventName { get; init; } = "";
    public string PropertyKey { get; init; } = "";
    public GameStatAggregation Aggregation { get; init; }
    public string DisplayName { get; init; } = "";
    public string Description { get; init; } = "";
    public string FilterProperty { get; init; } = "";
    public GameStatFilterOperator FilterOperator { get; init; }
    public string FilterValue { get; init; } = "";
    public bool IsCompetitive { get; init; }
    public double MinLimit { get; init; }
    public double MaxLimit { get; init; }
    public string IconFileName { get; init; } = "";
    public int SequenceNumber { get; init; } = 1;
    public GameStatGoodValueDirection GoodValueDirection { get; init; }
    public string Unit { get; init; } = "";

    public GameStatEventRef Event => new(EventName);
    public bool HasFilter => FilterOperator != GameStatFilterOperator.None;
}

/// <summary>The events that may be recorded, the statistics made of them, and when they are sent.</summary>
public sealed class GameStatsConfig : Definition
{
    /// <summary>
    /// Entries may be null: BuildLookup reports and skips them, TryGetEvent passes over them.
    /// </summary>
    public IReadOnlyList<GameStatEventDefinition?> Events { get; init; } = [];
    public IReadOnlyList<GameStatDefinition?> Stats { get; init; } = [];
    /// <summary>
    /// Once the queue is this long, each further record tries an unforced flush.
    /// </summary>
    public int FlushThreshold { get; init; } = 20;
    /// <summary>
    /// Spaces out upload requests only; submitting records to the behaviour does not wait for it.
    /// </summary>
    public float MinUploadIntervalSeconds { get; init; } = 30;
    /// <summary>
    /// The queue treats a value below 1 as 1. When it is full, the oldest record makes way.
    /// </summary>
    public int MaxPendingEvents { get; init; } = 200;

    /// <summary>0: no timer.</summary>
    public float FlushIntervalSeconds { get; init; } = 60;
    public bool FlushOnPause { get; init; } = true;
    public bool VerboseLog { get; init; }

    /// <summary>Where the events' names stand as constants.</summary>
    public string GeneratedIdsPath { get; init; } = "game/services/gamestats/GameStatsSystem.cs";
    public string GeneratedIdsNamespace { get; init; } = "";

    public bool TryGetEvent(string name, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out GameStatEventDefinition? definition) =>
        (definition = Events.FirstOrDefault(one => one?.Name == name)) != null;

    /// <summary>
    /// Names are case-sensitive and the first of two equal ones wins: of A, B, A the entry at index
    /// 2 is reported and ignored. Faults go to onError and do not stop the build.
    /// </summary>
    public Dictionary<string, GameStatEventDefinition> BuildLookup(Action<string>? onError = null)
    {
        var byName = new Dictionary<string, GameStatEventDefinition>();
        foreach (var (index, one) in Events.Index())
            if (string.IsNullOrEmpty(one?.Name)) onError?.Invoke($"event #{index} has no name and is ignored");
            else if (!byName.TryAdd(one.Name, one)) onError?.Invoke($"duplicate event '{one.Name}' in catalog, the later one is ignored");
        return byName;
    }

    /// <summary>
    /// Appends to the caller's list, so faults found earlier stay in it.
    /// </summary>
    public void Validate(List<Exception> errors) => Check(fault => errors.Add(new InvalidDataException(fault)));

    protected override void Check(Action<string> fault) => new GameStatsValidation(this, fault).Run();
}

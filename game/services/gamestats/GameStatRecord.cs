/*
 * Builds one event step by step and hands it to the service's queue. Each With wraps its argument
 * in a typed value, Add checks that value against the size limits, and Record or RecordAndFlush
 * passes the finished list to GameStatsService.Enqueue. A bad argument does not throw: Fail
 * carries its text along the chain and the last call returns it as a failed callback. Whether the
 * event and its property types fit the catalogue is checked later, by the service.
 */
using System.Collections.Immutable;
using static Services.GameStats.GameStatsLimits;

namespace Services.GameStats;

/// <summary>
/// Type tells which field holds the value; the factories leave the others at their defaults. A Bool
/// lives in AsLong as 1 or 0. AsString is empty for the other types, which lets Add check its
/// length without looking at Type.
/// </summary>
public readonly record struct GameStatValue(string Key, GameStatValueType Type, long AsLong = 0, double AsDouble = 0, string AsString = "")
{
    public bool AsBool => AsLong != 0;

    public static GameStatValue Long(string key, long value) => new(key, GameStatValueType.Long, value);
    public static GameStatValue Double(string key, double value) => new(key, GameStatValueType.Double, AsDouble: value);
    public static GameStatValue String(string key, string value) => new(key, GameStatValueType.String, AsString: value);
    public static GameStatValue Bool(string key, bool value) => new(key, GameStatValueType.Bool, value ? 1 : 0);
    /// <summary>
    /// Stored as a Double, so 1.5 minutes becomes 90 and the catalogue must declare the property as
    /// Double.
    /// </summary>
    public static GameStatValue Seconds(string key, TimeSpan duration) => Double(key, duration.TotalSeconds);

    /// <summary>Null for a type that is none of the four.</summary>
    public object? Boxed => Type switch
    {
        GameStatValueType.Long => AsLong,
        GameStatValueType.Double => AsDouble,
        GameStatValueType.String => AsString,
        GameStatValueType.Bool => AsBool,
        _ => null,
    };

    public override string ToString() => Type == GameStatValueType.String ? $"{Key}=\"{AsString}\"" : $"{Key}={Boxed ?? "?"}";
}

public readonly record struct GameStatRecord(string EventName, IReadOnlyList<GameStatValue> Properties)
{
    public int PropertyCount => Properties.Count;

    public override string ToString() => PropertyCount == 0 ? EventName : $"{EventName} {{{string.Join(", ", Properties)}}}";
}

/// <summary>Puts an event together. Each step gives a new one, so a half-made event can be finished twice; the first error stays.</summary>
public readonly struct GameStatEventBuilder(
    GameStatsService? service, string eventName, ImmutableList<GameStatValue>? properties = null, string? error = null)
{
    /// <summary>
    /// Null means no properties yet. It is also what default(GameStatEventBuilder) holds, since no
    /// constructor runs for it.
    /// </summary>
    ImmutableList<GameStatValue> Properties => properties ?? [];

    public GameStatEventBuilder With(string key, long value) => Add(GameStatValue.Long(key, value));
    public GameStatEventBuilder With(string key, double value) => Add(GameStatValue.Double(key, value));
    public GameStatEventBuilder With(string key, bool value) => Add(GameStatValue.Bool(key, value));
    public GameStatEventBuilder With(string key, TimeSpan value) => Add(GameStatValue.Seconds(key, value));

    public GameStatEventBuilder With(string key, string? value) =>
        value == null ? Fail($"property '{key}' has null string value") : Add(GameStatValue.String(key, value));

    /// <summary>
    /// The enum travels as its text, so the catalogue must declare a String, and renaming a member
    /// changes what is sent.
    /// </summary>
    public GameStatEventBuilder With(string key, Enum? value) =>
        value == null ? Fail($"property '{key}' has null enum value") : With(key, value.ToString());

    public Callback Record() => Enqueue(immediate: false);
    public Callback RecordAndFlush() => Enqueue(immediate: true);

    Callback Enqueue(bool immediate)
    {
        // A default builder has no service; it gets a failure here instead of a null dereference.
        if (service == null) return Callback.Failed.WithError("GameStatEventBuilder is not initialized");
        return error == null ? service.Enqueue(new(eventName, Properties), immediate)
            : Callback.Failed.WithError($"'{eventName}': {error}");
    }

    GameStatEventBuilder Add(GameStatValue value)
    {
        if (string.IsNullOrEmpty(value.Key)) return Fail("property key is null or empty");
        if (value.Key.Length > MaxPropertyKeyLength) return Fail($"property key '{value.Key}' is longer than {MaxPropertyKeyLength}");
        if (value.AsString.Length > MaxStringValueLength)
            return Fail($"property '{value.Key}' string value is longer than {MaxStringValueLength}");
        // A key given twice keeps its place and takes the later value, even one of another type.
        // So with 25 properties an existing key can still be replaced, while a 26th key fails.
        int existingIndex = Properties.FindIndex(property => property.Key == value.Key);
        if (existingIndex < 0 && Properties.Count >= MaxPropertiesPerEvent) return Fail($"more than {MaxPropertiesPerEvent} properties");
        return new(service, eventName, existingIndex < 0 ? Properties.Add(value) : Properties.SetItem(existingIndex, value), error);
    }

    GameStatEventBuilder Fail(string why) => new(service, eventName, properties, error ?? why);
}

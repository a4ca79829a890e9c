using Newtonsoft.Json;

namespace Core;

/// <summary>
/// When something happened, as a state keeps it: the least of all dates for never. It is saved as a
/// plain date. One that lies ahead was written by a wrong clock: up to a week it is waited for, so that
/// a clock that is turned to and fro earns nothing twice; see <see cref="TimeRepair"/>.
/// </summary>
[JsonConverter(typeof(AsDate))]
public readonly record struct TimeMark(DateTime Time)
{
    public bool IsSet => Time != default;

    /// <summary>Nothing for one that lies ahead, and thousands of years for never.</summary>
    public TimeSpan Since(ITimeProvider clock) => clock.GetTime() is var now && now > Time ? now - Time : TimeSpan.Zero;

    public bool IsDue(TimeSpan wait, ITimeProvider clock) => Since(clock) >= wait;

    /// <summary>Of a span that began then: never more than all of it, and never less than nothing.</summary>
    public TimeSpan Left(TimeSpan span, ITimeProvider clock) => Since(clock) is var since && since < span ? span - since : TimeSpan.Zero;

    public static implicit operator TimeMark(DateTime time) => new(time);

    sealed class AsDate : JsonConverter<TimeMark>
    {
        public override TimeMark ReadJson(JsonReader json, Type type, TimeMark old, bool hasOld, JsonSerializer serializer) =>
            json.Value is DateTime time ? time : throw new JsonSerializationException($"\"{json.Value}\" is no date");

        public override void WriteJson(JsonWriter json, TimeMark value, JsonSerializer serializer) => json.WriteValue(value.Time);
    }
}

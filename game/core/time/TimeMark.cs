using Newtonsoft.Json;

namespace Core;

/// <summary>
/// When something happened, as a state keeps it; `default` stands for never. It is saved as a
/// plain date. One in the future was written by a wrong clock. Up to a week ahead it stays, so
/// that turning the clock to and fro earns nothing twice; for more, see <see cref="TimeRepair"/>.
/// </summary>
[JsonConverter(typeof(AsDate))]
public readonly record struct TimeMark(DateTime Time)
{
    public bool IsSet => Time != default;

    /// <summary>Nothing for one that lies ahead, and thousands of years for never.</summary>
    public TimeSpan Since(ITimeProvider clock) => clock.GetTime() is var now && now > Time ? now - Time : TimeSpan.Zero;

    public bool IsDue(TimeSpan wait, ITimeProvider clock) => Since(clock) >= wait;

    /// <summary>What is left of a `span` that began then: at least nothing, and at most all of it.</summary>
    public TimeSpan Left(TimeSpan span, ITimeProvider clock) => Since(clock) is var since && since < span ? span - since : TimeSpan.Zero;

    public static implicit operator TimeMark(DateTime time) => new(time);

    sealed class AsDate : JsonConverter<TimeMark>
    {
        public override TimeMark ReadJson(JsonReader json, Type type, TimeMark old, bool hasOld, JsonSerializer serializer) =>
            json.Value is DateTime time ? time : throw new JsonSerializationException($"\"{json.Value}\" is no date");

        public override void WriteJson(JsonWriter json, TimeMark value, JsonSerializer serializer) => json.WriteValue(value.Time);
    }
}

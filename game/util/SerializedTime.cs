/*
 * Keeps a duration as an int of seconds and converts implicitly to and from TimeSpan and int, so
 * callers can use whichever they have. The nested converter makes Newtonsoft write a bare number
 * instead of an object.
 */
using Newtonsoft.Json;

namespace Util;

/// <summary>A duration in the game's data, written there as whole seconds.</summary>
[JsonConverter(typeof(AsSeconds))]
public readonly record struct SerializedTime(int Seconds)
{
    public static implicit operator TimeSpan(SerializedTime time) => TimeSpan.FromSeconds(time.Seconds);
    /// <summary>
    /// The cast cuts fractions off towards zero: 1.9 seconds become 1.
    /// </summary>
    public static implicit operator SerializedTime(TimeSpan span) => new((int)span.TotalSeconds);
    public static implicit operator int(SerializedTime time) => time.Seconds;
    public static implicit operator SerializedTime(int seconds) => new(seconds);
    public static SerializedTime operator *(SerializedTime time, int factor) => new(time.Seconds * factor);

    public void Deconstruct(out int days, out int hours, out int minutes, out int seconds)
    {
        // Days are not capped while the smaller units wrap: 93784 seconds give 1, 2, 3, 4.
        days = Seconds / 86400;
        hours = Seconds / 3600 % 24;
        minutes = Seconds / 60 % 60;
        seconds = Seconds % 60;
    }

    public void Deconstruct(out int hours, out int minutes, out int seconds)
    {
        // Without a place for days the hours take them in: 93784 seconds give 26, 3, 4.
        hours = Seconds / 3600;
        minutes = Seconds / 60 % 60;
        seconds = Seconds % 60;
    }

    /// <summary>
    /// From one day on the seconds are left out: 93784 gives "1d 02:03".
    /// </summary>
    public override string ToString() => ((TimeSpan)this).Prettify("d");

    sealed class AsSeconds : JsonConverter
    {
        public override bool CanConvert(Type type) => type == typeof(SerializedTime);
        /// <summary>
        /// Read as a nullable int and converted by the lifted operator, so a null in the data stays
        /// null.
        /// </summary>
        public override object? ReadJson(JsonReader json, Type type, object? old, JsonSerializer serializer) =>
            (SerializedTime?)serializer.Deserialize<int?>(json);
        public override void WriteJson(JsonWriter json, object? value, JsonSerializer serializer) =>
            json.WriteValue(((SerializedTime?)value)?.Seconds);
    }
}

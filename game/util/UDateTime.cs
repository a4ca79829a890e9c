/*
 * Wraps a DateTime whose clock digits are kept as they came and are labelled UTC only on the way
 * out. The nested converter has Newtonsoft read and write it in one fixed pattern.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace Util;

/// <summary>A moment in the game's data, written there as "03/05/2025 14:07:09", month first. It is UTC wherever the game runs.</summary>
[JsonConverter(typeof(AsText))]
public readonly record struct UDateTime(DateTime dateTime)
{
    const string Pattern = "MM/dd/yyyy HH:mm:ss";

    public DateTime AsUTCDateTime => DateTime.SpecifyKind(dateTime, DateTimeKind.Utc);

    public static implicit operator DateTime(UDateTime moment) => moment.AsUTCDateTime;
    /// <summary>
    /// Nothing is shifted here: a local 14:00 comes out as 14:00 UTC, so a local time must be
    /// converted beforehand.
    /// </summary>
    public static implicit operator UDateTime(DateTime moment) => new(moment);

    /// <summary>
    /// The invariant culture keeps "/" and ":" as they are, where another could put in its own
    /// separators. Fractions of a second are lost.
    /// </summary>
    public override string ToString() => dateTime.ToString(Pattern, CultureInfo.InvariantCulture);

    sealed class AsText : JsonConverter<UDateTime>
    {
        /// <summary>
        /// A token that is not a string becomes null, which fails to parse, so null and numbers end
        /// in the exception too.
        /// </summary>
        public override UDateTime ReadJson(JsonReader json, Type type, UDateTime old, bool hasOld, JsonSerializer serializer) =>
            DateTime.TryParseExact(json.Value as string, Pattern, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment)
                ? moment
                : throw new JsonSerializationException($"\"{json.Value}\" is not written as {Pattern}");

        public override void WriteJson(JsonWriter json, UDateTime value, JsonSerializer serializer) => json.WriteValue(value.ToString());
    }
}

/*
 * Date arithmetic without any state of its own: Unix seconds to and from dates, calendar steps,
 * and the UTC moment at which a zone's clock shows a given time.
 */
namespace Util;

public static class DateTimeUtils
{
    public static DateTime ConvertFromUnixTimestamp(double timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);
    /// <summary>
    /// ToUniversalTime takes a date of unspecified kind as local time, so a UTC moment must carry
    /// its kind, or it shifts by the machine's offset.
    /// </summary>
    public static TimeSpan ConvertToUnixTimestamp(this DateTime date) => date.ToUniversalTime() - DateTime.UnixEpoch;

    /// <summary>
    /// Adding 7 keeps the remainder within 0 to 6: a Sunday with Monday as start gives (0 - 1 + 7)
    /// % 7 = 6 days back.
    /// </summary>
    public static DateTime StartOfWeek(this DateTime dateTime, DayOfWeek startOfWeek = DayOfWeek.Monday) =>
        dateTime.Date.AddDays(-((dateTime.DayOfWeek - startOfWeek + 7) % 7));

    public static DateTime NextDay(this DateTime dateTime) => dateTime.AddDays(1);
    public static DateTime NextWeek(this DateTime dateTime) => dateTime.AddDays(7);

    /// <summary>When the player's own clock shows this time on that day, in UTC.</summary>
    public static DateTime AsLocalToUtc(this DateTime day, TimeSpan timeOfDay, TimeZoneInfo? zone = null)
    {
        zone ??= TimeZoneInfo.Local;
        var local = TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(day.Date, DateTimeKind.Utc), zone).Date + timeOfDay;
        // The offset is the one in force at that local time, so it follows daylight saving: 09:00
        // at +02:00 gives 07:00 UTC.
        return new(local.Ticks - zone.GetUtcOffset(local).Ticks, DateTimeKind.Utc);
    }
}

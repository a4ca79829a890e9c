/*
 * Marks a member with its time unit and turns numbers of a unit into a TimeSpan. The conversion
 * does not look at the attribute: its caller passes the unit.
 */
namespace Util;

public enum TimeIn { Milliseconds, Seconds, Minutes, Hours, Days }

/// <summary>Says in which unit a number of the game's data is a time.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TimeDisplayAttribute(TimeIn timeIn = TimeIn.Seconds) : Attribute
{
    public TimeIn TimeIn => timeIn;

    /// <summary>
    /// With Minutes, 1.5 gives 00:01:30. A unit outside the enum throws rather than pass as
    /// seconds.
    /// </summary>
    public static TimeSpan GetTimeSpan(float value, TimeIn timeIn) => timeIn switch
    {
        TimeIn.Milliseconds => TimeSpan.FromMilliseconds(value),
        TimeIn.Seconds => TimeSpan.FromSeconds(value),
        TimeIn.Minutes => TimeSpan.FromMinutes(value),
        TimeIn.Hours => TimeSpan.FromHours(value),
        TimeIn.Days => TimeSpan.FromDays(value),
        _ => throw new ArgumentOutOfRangeException(nameof(timeIn), timeIn, null),
    };
}

namespace Data.SeasonEvent;

/// <summary>The days of each year on which a season can run, the last one included. It opens and closes at midnight, UTC.</summary>
public sealed class YearlySeasonWindow
{
    public bool Enabled { get; init; }
    public int StartMonth { get; init; } = 11;
    public int StartDay { get; init; } = 29;
    public int EndMonth { get; init; } = 2;
    public int EndDay { get; init; } = 7;

    public bool CrossesNewYear => EndMonth < StartMonth || EndMonth == StartMonth && EndDay < StartDay;

    /// <summary>A month or a day that does not exist becomes the nearest that does.</summary>
    public static DateTime MakeDate(int year, int month, int day)
    {
        month = Math.Clamp(month, 1, 12);
        return new(year, month, Math.Clamp(day, 1, DateTime.DaysInMonth(year, month)), 0, 0, 0, DateTimeKind.Utc);
    }

    /// <summary>`end` is the first instant after it. In January the window may be last year's.</summary>
    public bool TryGetWindow(DateTime time, out DateTime start, out DateTime end)
    {
        for (int year = Math.Max(1, time.Year - 1); year <= time.Year; year++)
        {
            start = MakeDate(year, StartMonth, StartDay);
            end = MakeDate(CrossesNewYear ? year + 1 : year, EndMonth, EndDay).AddDays(1);
            if (start <= time && time < end) return true;
        }
        start = end = default;
        return false;
    }
}

namespace Moments;

public static class Clocks
{
    const string Clock = "clock";

    /// <summary>The same options, for a game that begins then.</summary>
    public static StartOptions At(this StartOptions options, DateTime when)
    {
        double ahead = (when - System.TimeProvider.System.GetUtcNow().UtcDateTime).TotalHours;
        return options.With(Clock, FormattableString.Invariant($"{ahead:R}"));
    }

    /// <summary>The same for options that may bring a time of their own.</summary>
    public static StartOptions UnlessSetAt(this StartOptions options, DateTime when) => options.Has(Clock) ? options : options.At(when);
}

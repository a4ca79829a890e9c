namespace Moments;

public static class Clocks
{
    const string Clock = "clock";
    static readonly DateTime started = Now;

    static DateTime Now => System.TimeProvider.System.GetUtcNow().UtcDateTime;

    /// <summary>The same options, for a game that begins then.</summary>
    public static StartOptions At(this StartOptions options, DateTime when) =>
        options.With(Clock, FormattableString.Invariant($"{(when - Now).TotalHours:R}"));

    /// <summary>
    /// The same for options that may bring a time of their own. It goes on from one game to the next: what a player did before a restart
    /// does not lie ahead of him.
    /// </summary>
    public static StartOptions UnlessSetAt(this StartOptions options, DateTime when) =>
        options.Has(Clock) ? options : options.At(when + (Now - started));
}

namespace Moments;

public static class Clocks
{
    const string Clock = "clock";
    static readonly DateTime started = Now;

    static DateTime Now => System.TimeProvider.System.GetUtcNow().UtcDateTime;

    /// <summary>The same options, for a game whose clock begins at `when`.</summary>
    public static StartOptions At(this StartOptions options, DateTime when) =>
        options.With(Clock, FormattableString.Invariant($"{(when - Now).TotalHours:R}"));

    /// <summary>
    /// The same, unless the options set the clock already. A restarted game begins later by the time that has really passed, so that
    /// nothing in its save lies in the future.
    /// </summary>
    public static StartOptions AtUnlessSet(this StartOptions options, DateTime when) =>
        options.Has(Clock) ? options : options.At(when + (Now - started));
}

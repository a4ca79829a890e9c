using System.Collections.Concurrent;

namespace Battle;

/// <summary>
/// The texts of hit points, made in advance. High numbers are rounded, so that there is a text for each, also for a sum that grows with
/// every hit.
/// </summary>
static class NumberTexts
{
    static readonly ConcurrentDictionary<(string Prefix, string Number), string> prefixed = [];

    /// <summary>Makes every text below a million now, so that a fight need not make any.</summary>
    static NumberTexts()
    {
        for (int points = 0; points < 1_000_000; points += points < 10_000 ? 1 : 100) Of(points);
    }

    public static string Of(string prefix, long points) =>
        prefix == "" ? Of(points) : prefixed.GetOrAdd((prefix, Of(points)), static text => text.Prefix + text.Number);

    public static string Of(long points) => points switch
    {
        >= 0 and < 10_000 => IntToStringCache.GetPretty(points),
        >= 0 and < 99_950 => IntToStringCache.GetPretty((points + 50) / 100 * 100),
        >= 0 and < 999_500 => IntToStringCache.GetPretty((points + 500) / 1000 * 1000),
        _ => points.Prettify(),
    };
}

using System.Collections.Concurrent;

namespace Battle;

/// <summary>
/// Hit points as they are written. Every text below a million is made beforehand: a number that is summed up is a new one at each hit.
/// </summary>
static class NumberTexts
{
    static readonly string[] ones = Table(10_000, 1), hundreds = Table(1000, 100), thousands = Table(1000, 1000);
    static readonly ConcurrentDictionary<(string Prefix, string Number), string> prefixed = [];

    public static string Of(string prefix, long points) =>
        prefix == "" ? Of(points) : prefixed.GetOrAdd((prefix, Of(points)), static text => text.Prefix + text.Number);

    public static string Of(long points) => points switch
    {
        >= 0 and < 10_000 => ones[points],
        >= 0 and < 99_950 => hundreds[(points + 50) / 100],
        >= 0 and < 999_500 => thousands[(points + 500) / 1000],
        _ => points.Prettify(),
    };

    static string[] Table(int count, int step) => [.. Enumerable.Range(0, count).Select(i => (i * step).Prettify())];
}

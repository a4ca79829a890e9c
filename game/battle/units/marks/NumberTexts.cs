using System.Collections.Concurrent;
using System.Globalization;

namespace Battle;

/// <summary>
/// Hit points as they are written. Every text below a million is made beforehand: a number that is summed up is a new one at each hit.
/// </summary>
static class NumberTexts
{
    sealed record Tables(CultureInfo Culture, string[] Ones, string[] Hundreds, string[] Thousands);

    static readonly ConcurrentDictionary<(string Prefix, string Number), string> prefixed = [];
    static Tables written = Write();

    /// <summary>Made anew in another language.</summary>
    static Tables Written => written.Culture == FormatExtensions.Culture ? written : written = Write();

    public static string Of(string prefix, long points) =>
        prefix == "" ? Of(points) : prefixed.GetOrAdd((prefix, Of(points)), static text => text.Prefix + text.Number);

    public static string Of(long points) => points switch
    {
        >= 0 and < 10_000 => Written.Ones[points],
        >= 0 and < 99_950 => Written.Hundreds[(points + 50) / 100],
        >= 0 and < 999_500 => Written.Thousands[(points + 500) / 1000],
        _ => points.Prettify(),
    };

    static Tables Write() => new(FormatExtensions.Culture, Table(10_000, 1), Table(1000, 100), Table(1000, 1000));

    static string[] Table(int count, int step) => [.. Enumerable.Range(0, count).Select(i => (i * step).Prettify())];
}

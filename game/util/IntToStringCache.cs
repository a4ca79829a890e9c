using System.Collections.Concurrent;

namespace Util;

/// <summary>
/// For views that write numbers in every frame: one that was shown before costs a lookup. Concurrent, as tests run many games at once.
/// </summary>
public static class IntToStringCache
{
    static readonly ConcurrentDictionary<decimal, string> plain = [], prettified = [];
    static readonly ConcurrentDictionary<(string Format, decimal Value), string> formatted = [];

    /// <summary>Called when numbers are to be written in another way, as after a change of the language.</summary>
    public static void Clear()
    {
        plain.Clear();
        prettified.Clear();
        formatted.Clear();
    }

    public static string GetString(decimal value) => plain.GetOrAdd(value, static v => v.ToString(FormatExtensions.Culture));
    public static string GetPretty(decimal value) => prettified.GetOrAdd(value, static v => v.Prettify());
    public static string GetFormatted(string format, decimal value) =>
        formatted.GetOrAdd((format, value), static key => string.Format(FormatExtensions.Culture, key.Format, key.Value));
}

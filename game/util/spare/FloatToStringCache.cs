using System.Collections.Concurrent;
using System.Globalization;

namespace Util;

public static class FloatToStringCache
{
    static readonly ConcurrentDictionary<float, string> cache = [];

    /// <summary>Two decimals after a point, in every culture.</summary>
    public static string GetString(float value) => cache.GetOrAdd(value, static v => v.ToString("F2", CultureInfo.InvariantCulture));
}

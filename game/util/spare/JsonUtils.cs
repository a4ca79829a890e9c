using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Util;

public static class JsonUtils
{
    /// <summary>For texts from outside. False when anything was wrong with it; `result` then holds what could be read.</summary>
    public static bool TrySerializeFromJson<T>(string json, [NotNullWhen(true)] out T? result)
    {
        bool sound = true;
        var forgiving = new JsonSerializerSettings
        {
            Error = (_, e) =>
            {
                sound = false;
                e.ErrorContext.Handled = true;
            },
        };
        try { result = JsonConvert.DeserializeObject<T>(json, forgiving); }
        catch (JsonException)
        {
            sound = false;
            result = default;
        }
        return sound && result != null;
    }
}

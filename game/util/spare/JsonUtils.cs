using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Util;

public static class JsonUtils
{
    /// <summary>For texts from outside. False when anything was wrong with it; `result` then holds what could be read.</summary>
    public static bool TrySerializeFromJson<T>(string json, [NotNullWhen(true)] out T? result)
    {
        bool isValid = true;
        var settings = new JsonSerializerSettings
        {
            Error = (_, e) =>
            {
                isValid = false;
                e.ErrorContext.Handled = true;
            },
        };
        try { result = JsonConvert.DeserializeObject<T>(json, settings); }
        catch (JsonException)
        {
            isValid = false;
            result = default;
        }
        return isValid && result != null;
    }
}

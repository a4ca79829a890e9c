using System.Text.RegularExpressions;

namespace Services;

/// <summary>
/// A path with a named value in braces, perhaps below another SmartPath. Only PathValues gives values: data cannot call code.
/// </summary>
public sealed partial record SmartPath(string smartPath = "", SmartPath? innerSmartPath = null)
{
    public string Get(PathValues values) =>
        innerSmartPath == null ? GetSmartPath(smartPath, values) : $"{innerSmartPath.Get(values)}/{GetSmartPath(smartPath, values)}";

    public string Get(PathValues values, string fileName) => $"{Get(values)}/{fileName}";

    /// <summary>A name that the table lacks stays as it is.</summary>
    public static string GetSmartPath(string template, PathValues values) =>
        Varibles().Replace(template, match => values.Find(match.Value[1..^1]) ?? match.Value);

    [GeneratedRegex("{.+}")]
    private static partial Regex Varibles();
}

/// <summary>All that a path may name.</summary>
public sealed class PathValues(GameFolders folders, Log log)
{
    public string LibraryPath => $"{folders.Content}/Library";
    public string ProjectDataPath => $"{folders.Content}/Data";

    public string? Find(string name)
    {
        var value = name switch
        {
            "EngineExtension.LibraryPath" => LibraryPath,
            "EngineExtension.ProjectDataPath" => ProjectDataPath,
            "GameFolders.Content" => folders.Content,
            "GameFolders.Player" => folders.Player,
            _ => null,
        };
        if (value == null) log.Error($"Missing type {name[..Math.Max(0, name.LastIndexOf('.'))]}");
        return value;
    }
}

using System.Diagnostics.CodeAnalysis;

namespace Util;

/// <summary>Paths as the game's data writes them: with "/" on every system.</summary>
public static class PathUtils
{
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileName(string? path) => path?[(path.LastIndexOf('/') + 1)..];

    /// <summary>For tools: a file below the content folder as the project names it, "Assets/...".</summary>
    public static string AssetsRelativePath(string absolutePath, string contentFolder)
    {
        const string Assets = "Assets";
        if (absolutePath.StartsWith(Assets, StringComparison.Ordinal)) return absolutePath;
        if (absolutePath.StartsWith(contentFolder, StringComparison.Ordinal)) return Assets + absolutePath[contentFolder.Length..];
        throw new ArgumentException("Full path does not contain the current project's Assets folder", nameof(absolutePath));
    }
}

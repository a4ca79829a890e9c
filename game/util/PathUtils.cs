using System.Diagnostics.CodeAnalysis;

namespace Util;

/// <summary>Paths as the game's data writes them: with "/" on every system.</summary>
public static class PathUtils
{
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileName(string? path) => path?[(path.LastIndexOf('/') + 1)..];
}

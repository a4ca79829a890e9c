namespace Util;

/// <summary>Repairs texts that came through a translator's spreadsheet.</summary>
public static class EngineTextUtils
{
    /// <summary>Line breaks that were spelt out with backslashes become real ones.</summary>
    public static string FixNewLinesForUiText(this string text) => text.Replace(@"\r\n", "\n").Replace(@"\r", "\n");
}

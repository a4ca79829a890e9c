namespace Util;

/// <summary>What other players or a server wrote is shown as it stands, and only as much of it as fits.</summary>
public static class StrangersText
{
    public static string Cut(this string? text, int mostLetters) => text == null ? "" : text[..Math.Min(text.Length, mostLetters)];

    /// <summary>For names and messages, which have one line.</summary>
    public static string OneLine(this string? text, int mostLetters) => text.Cut(mostLetters).ReplaceLineEndings(" ");
}

using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace IronwakeServer;

/// <summary>The errors that callers get, and the checks of what they send.</summary>
static class Refusal
{
    public static RpcException Of(StatusCode code, string why) => new(new(code, why));

    public static void Unless([DoesNotReturnIf(false)] bool sound, string what)
    {
        if (!sound) throw Of(StatusCode.InvalidArgument, what);
    }

    public static T Unpack<T>(ReadOnlyMemory<byte> request)
    {
        try { return Wire.Unpack<T>(request); }
        catch (MessagePackSerializationException) { throw Of(StatusCode.InvalidArgument, "malformed"); }
    }

    /// <summary>
    /// The text, cut to `most` letters and without invisible ones. Nothing else may change, or the game would send a name again and again.
    /// </summary>
    public static string? Cleaned(string? text, int most = 64) => text == null ? null : string.Concat(text.Take(most).Where(IsVisible));

    static bool IsVisible(char letter) => char.GetUnicodeCategory(letter)
        is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);
}

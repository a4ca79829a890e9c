using System.Globalization;
using System.Text.RegularExpressions;

namespace Util;

/// <summary>How numbers and times are written, in the language of the game.</summary>
public static partial class FormatExtensions
{
    const int MostPlain = 9999;
    static readonly string[] abbreviationsInK = ["", "K", "M", "B", "T", "Q"];

    /// <summary>
    /// Follows the player's choice of a language. The process itself keeps the invariant culture, so that no file and no drawing depends on
    /// the player's.
    /// </summary>
    public static CultureInfo Culture
    {
        get;
        set
        {
            field = value;
            IntToStringCache.Clear();
        }
    } = CultureInfo.InvariantCulture;

    /// <summary>Up to 9999 in full, then 12.3K and 2.15B. A full number has no sign: a caller that shows a loss adds the minus.</summary>
    public static string Prettify(this int value, bool forcePrettify = false) => Prettify((long)value, forcePrettify);

    public static string Prettify(this uint value, bool forcePrettify = false) => Prettify((long)value, forcePrettify);

    public static string Prettify(this long value, bool forcePrettify = false) =>
        value is >= -MostPlain and <= MostPlain && !forcePrettify ? IntToStringCache.GetString(Math.Abs(value)) : Abbreviated(value);

    public static string Prettify(this decimal value, bool forcePrettify = false) =>
        Math.Abs(value) < MostPlain + 1 && !forcePrettify ? Math.Abs(value).ToString(Culture) : Abbreviated((double)value);

    /// <summary>For "have / need": both are abbreviated when one is.</summary>
    public static (string, string) Prettify(this (int First, int Second) values)
    {
        bool force = values.First.CanBePrettified() || values.Second.CanBePrettified();
        return (values.First.PrettifyOf(values.Second, force), values.Second.Prettify(force));
    }

    /// <summary>What there is of `needed`. Too little never looks like enough: of 15,000, 14,980 are 14.9K.</summary>
    public static string PrettifyOf(this int value, long needed, bool forcePrettify = false)
    {
        string text = value.Prettify(forcePrettify), enough = needed.Prettify(forcePrettify);
        if (value >= needed) return text;
        int last = 1;       // what the last of the three digits stands for
        while (value / last >= 1000) last *= 10;
        for (value -= value % last; text == enough; value -= last) text = value.Prettify(forcePrettify);
        return text;
    }

    public static (string, string) Prettify(this (uint First, uint Second) values)
    {
        bool force = values.First.CanBePrettified() || values.Second.CanBePrettified();
        return (values.First.Prettify(force), values.Second.Prettify(force));
    }

    public static bool CanBePrettified(this uint value) => value > MostPlain;
    public static bool CanBePrettified(this int value) => value is > MostPlain or < -MostPlain;
    public static string ToAbbrInK(int k) => abbreviationsInK.ElementAtOrDefault(k) ?? "";
    public static string GetSign(bool isNegative) => isNegative ? "-" : "";

    static string Abbreviated(double value)
    {
        double amount = Math.Abs(value);
        int thousands = 0;
        for (; amount >= 1000; thousands++) amount /= 1000;
        if (amount >= 100) amount = Math.Round(amount, MidpointRounding.ToEven);
        if (amount > 999)
        {
            amount /= 1000;
            thousands++;
        }
        return GetSign(value < 0) + amount.ToString(
            amount switch { >= 100 => "###", >= 10 => "##.#", >= 1 => "#.##", _ => "G" }, Culture) + ToAbbrInK(thousands);
    }

    /// <summary>59:05, 01:02:03, 2d 03:04. For the screen there is `texts.Write`, which knows the language's unit.</summary>
    public static string Prettify(this TimeSpan time, string dayUnit, bool displaySeconds = false) => time switch
    {
        { Days: >= 1 } when displaySeconds => $"{time.Days}{dayUnit} {time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}",
        { Days: >= 1 } => $"{time.Days}{dayUnit} {time.Hours:00}:{time.Minutes:00}",
        { Hours: >= 1 } => $"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}",
        _ => $"{time.Minutes:00}:{time.Seconds:00}",
    };

    /// <summary>05h 07m, 1d 02h.</summary>
    public static string PrettifyShort(this TimeSpan time, string dayUnit) =>
        time.Days >= 1 ? $"{time.Days}{dayUnit} {time.Hours:00}h" : $"{time.Hours:00}h {time.Minutes:00}m";

    /// <summary>`color`: 0xRRGGBB.</summary>
    public static string Colorize(this object what, uint color) => what.Colorize($"{color:X6}FF");
    public static string Colorize(this object what, string colorHex) => $"<color=\"#{colorHex}\">{what}</color>";

    /// <summary>Fills the placeholders of a description; one without any gets the first value in front.</summary>
    public static string TryFormattingAsGadgetInfo(this string? format, params string[] values) =>
        string.IsNullOrEmpty(format) ? string.Join(' ', values)
            : format.HasDigitPlaceholder() ? string.Format(format, values) : $"{values.FirstOrDefault()} {format}";

    public static bool HasDigitPlaceholder(this string text) => Placeholder().IsMatch(text);

    /// <summary>With the player's decimal mark.</summary>
    public static string Written(this double value, string format = "0.##") => value.ToString(format, Culture);

    /// <summary>+1.26, -0.5, +0.</summary>
    public static string FixedStyleFloat(this float value) => value.ToString("+0.##;-0.##", Culture);
    public static string FixedStyleFloat(this double value) => value.ToString("+0.##;-0.##", Culture);

    public static string AddPctSign(this string text, bool isPct) => isPct ? text + "%" : text;

    /// <summary>29 becomes 30: a scaled reward looks round.</summary>
    public static int RoundFromX9(this int value) => value is > 9 or < -9 && value % 10 is 9 or -9 ? value + Math.Sign(value) : value;

    [GeneratedRegex(@"{\d+}")]
    private static partial Regex Placeholder();
}

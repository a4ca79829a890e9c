namespace Core;

/// <summary>Times, dates, names and counted things, as the player's language writes them.</summary>
public static class TextsExtensions
{
    public static string Write(this ITexts texts, TimeSpan time) => time.Prettify(texts["unit_days"]);
    public static string WriteShort(this ITexts texts, TimeSpan time) => time.PrettifyShort(texts["unit_days"]);

    /// <summary>A text with a counted noun has another for a single one: "Scores_once" beside "Scores".</summary>
    public static string KeyFor(string key, long count) => count == 1 ? key + "_once" : key;

    /// <summary>The pattern is a text of the language. English takes the machine's own, as its dates differ between countries.</summary>
    public static string WriteDate(this ILocalizationManager texts, DateTime date, bool withTime = false) =>
        date.ToString(texts.Localize(withTime ? "pattern_date_time" : "pattern_date"), FormatExtensions.Culture)
            .Replace('\u202F', ' ');        // a narrow space that newer systems put before AM, and that the typeface lacks

    /// <summary>
    /// For the made-up people on boards, who are stored and sent by their English names: "That Cat" has the text folk_ThatCat.
    /// </summary>
    public static string FolkName(this ILocalizationManager texts, string name) =>
        texts.TryLocalize(FolkKey(name), out string translated) ? translated : name;

    /// <summary>A line about such a person: "That Cat" has folk_ThatCat_line. Whoever has no such text gets one that suits all.</summary>
    public static string FolkLine(this ILocalizationManager texts, string name) =>
        texts.TryLocalize(FolkKey(name) + "_line", out string line) ? line : texts.Localize("Townsfolk_Frame_desc");

    static string FolkKey(string name) => "folk_" + string.Concat(name.Where(char.IsLetter));
}

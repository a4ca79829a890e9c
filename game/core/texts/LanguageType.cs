using System.Globalization;

namespace Core;

/// <summary>The preferences hold a language by its number: add new ones at the end.</summary>
public enum LanguageType { en, ru, es, it, de, pl, ptBr, ptPt, fr, ja, ko, zhHant, tr, vi, ind, th, hi }

public static class LanguageExtensions
{
    /// <summary>The name of its table: a folder in content/texts.</summary>
    public static string ToGoogleColumnName(this LanguageType language) => language switch
    {
        LanguageType.ind => "in",
        LanguageType.zhHant => "zh-Hant",
        _ => language.ToString(),
    };

    /// <summary>The language for a machine's culture; English for those that the game does not know.</summary>
    public static LanguageType GetLocalizationLanguage(this CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "id" => LanguageType.ind,
        "pt" => LanguageType.ptPt,
        "zh" when culture.Name.Split('-').Any(part => part is "Hant" or "TW" or "HK" or "MO") => LanguageType.zhHant,
        var code => Enum.TryParse<LanguageType>(code, out var language) ? language : LanguageType.en,
    };
}

using System.Globalization;

namespace Util;

public static class CultureUtils
{
    static readonly Lazy<Dictionary<string, CultureInfo>> byCurrency = new(() =>
    {
        var cultures = new Dictionary<string, CultureInfo>();
        foreach (var culture in CultureInfo.GetCultures(CultureTypes.SpecificCultures))
            try { cultures.TryAdd(new RegionInfo(culture.Name).ISOCurrencySymbol, culture); }
            catch (ArgumentException) { }       // a culture without a region
        cultures["$"] = CultureInfo.GetCultureInfo("en-US");
        return cultures;
    });

    /// <summary>The culture by which numbers are written in a language: the machine's own, if that has the same language.</summary>
    public static CultureInfo For(LanguageType language, CultureInfo machine)
    {
        string code = language.ToGoogleColumnName().Replace("pt", "pt-");
        return machine.TwoLetterISOLanguageName == code ? machine : CultureInfo.GetCultureInfo(code);
    }

    /// <summary>A price in real money, written as in a country with that currency. Empty for an unknown currency.</summary>
    public static string FormatPrice(string isoCurrencySymbol, decimal price, Log log)
    {
        if (byCurrency.Value.TryGetValue(isoCurrencySymbol, out var culture)) return price.ToString("C2", culture);
        log.Error($"Could not define culture info (iso currency code {isoCurrencySymbol})");
        return "";
    }
}

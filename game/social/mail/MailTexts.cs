using IronwakeServerShared.Services;
using Newtonsoft.Json;

namespace Meta.Mail;

/// <summary>The texts of a letter in the player's language. A text without languages, or without his, is shown as it came.</summary>
public static class MailTexts
{
    public static string TitleIn(this MailItem mail, LanguageType language) => Pick(mail.MessageHeader, language).OneLine(80);
    public static string TextIn(this MailItem mail, LanguageType language) =>
        Pick(mail.Message, language).Cut(2000).ReplaceLineEndings("\n");

    static string? Pick(string? stored, LanguageType language)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string?>>(
                stored ?? "")?.GetValueOrDefault(language.ToString()) ?? stored;
        }
        catch (JsonException) { return stored; }
    }
}

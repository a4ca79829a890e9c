using System.Diagnostics.CodeAnalysis;

namespace Core;

public readonly record struct LocalizationChanged(LanguageType language);

/// <summary>
/// Texts by key, for code that puts them together. A Text element needs none of this: it takes a key and follows the language by itself.
/// </summary>
public interface ILocalizationManager
{
    /// <summary>Those that have a table.</summary>
    IReadOnlyList<LanguageType> SupportedLanguages { get; }
    LanguageType CurrentLanguage { get; }

    string Localize(string key);

    /// <summary>With {0}, {1} ... filled in. A text that asks for more than there is, or has a "{" too many, stays as it stands.</summary>
    string Fill(string key, params object?[] args);

    (string Title, string Description) Localize(ILocalizableItem item) =>
        (Localize(item.TitleLocalizationKey), Localize(item.DescLocalizationKey));

    /// <summary>Only in the current language.</summary>
    bool TryLocalize(string key, out string text);
    bool IsLocalizedTextEmpty(string key) => string.IsNullOrWhiteSpace(Localize(key));
    bool IsTextEmptyInEnglish(string key);
    void ChangeLanguage(LanguageType language);
    IDisposable SubscribeChanges(MessageHandler<LocalizationChanged> handler);
}

/// <summary>
/// English stays loaded, and stands in for what another language lacks; with `--dev` such a gap shows as a red "#key" instead. A key
/// without any text is an error, and shows as "#key".
/// </summary>
public sealed class LocalizationManager : ILocalizationManager, ITexts
{
    const uint GapColor = 0xFF0000;

    readonly string folder;
    readonly bool marksGaps;
    readonly Log log;
    readonly MessageBusChannel<LocalizationChanged> changes;
    readonly Dictionary<string, string> english, missing = [];
    readonly HashSet<string> unfilled = [];
    Dictionary<string, string> current;

    public LocalizationManager(GameFolders folders, GlobalMessageBus bus, BuildMode build, Log log)
    {
        marksGaps = build.IsDevelopment;
        folder = Path.Combine(folders.Content, "texts");
        this.log = log;
        changes = bus.GetOrCreateChannel<LocalizationChanged>();
        SupportedLanguages = [.. Enum.GetValues<LanguageType>().Where(l => Directory.Exists(Path.Combine(folder, l.ToGoogleColumnName())))];
        current = english = Read(LanguageType.en);
    }

    public IReadOnlyList<LanguageType> SupportedLanguages { get; }
    public LanguageType CurrentLanguage { get; private set; }
    public int Version { get; private set; }
    string ITexts.this[string key] => Localize(key);

    public string Localize(string key)
    {
        if (TryLocalize(key, out var text)) return text;
        if (InEnglish(key, out text)) return marksGaps ? Gap(key) : text;
        if (missing.TryGetValue(key, out text)) return text;
        log.Error($"there is no text \"{key}\"");
        return missing[key] = Gap(key);
    }

    public string Fill(string key, params object?[] args)
    {
        string text = Localize(key);
        try { return string.Format(FormatExtensions.Culture, text, args); }
        catch (FormatException)
        {
            if (unfilled.Add(key)) log.Error($"the text \"{key}\" cannot be filled with {args.Length} values: {text}");
            return text;
        }
    }

    public bool TryLocalize(string key, out string text) => (text = current.GetValueOrDefault(key, "")).Length > 0;
    public bool IsTextEmptyInEnglish(string key) => !InEnglish(key, out _);

    public void ChangeLanguage(LanguageType language)
    {
        current = language == LanguageType.en ? english : Read(language);
        CurrentLanguage = language;
        Version++;
        changes.Push(new(language));
    }

    public IDisposable SubscribeChanges(MessageHandler<LocalizationChanged> handler) => changes.Subscribe(handler);

    string Gap(string key) => marksGaps ? $"#{key}".Colorize(GapColor) : $"#{key}";

    bool InEnglish(string key, [NotNullWhen(true)] out string? text) =>
        english.TryGetValue(key, out text) && !string.IsNullOrWhiteSpace(text);

    Dictionary<string, string> Read(LanguageType language)
    {
        if (!SupportedLanguages.Contains(language))
            throw new FileNotFoundException($"Couldn't find localization table for language '{language}'");
        var (texts, faults) = TextTable.Read(Path.Combine(folder, language.ToGoogleColumnName()));
        foreach (var fault in faults) log.Error(fault.ToString());
        return texts;
    }
}

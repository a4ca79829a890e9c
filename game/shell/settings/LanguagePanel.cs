/*
 * Builds one choice per supported language and writes the picked one straight to the settings.
 * There is no confirming step, and the panel stays open after a choice.
 */
namespace UI.Settings;

/// <summary>The languages that have a table, each under its own name. Choosing one changes all texts at once.</summary>
public sealed class LanguagePanel : PanelWindow
{
    [Inject] readonly IGameSettingsProvider settings = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly Choice<LanguageType> choice = new();
    readonly Element list;

    public LanguagePanel() => Frame("settings_language", width: 840).With(list = Well().Wide(Full).Grid(columns: 2, gap: 16));

    protected override Layer Layer => Layer.Popup;

    /// <summary>
    /// SettingsPanel labels its language button with this key too, so both places show the same
    /// name.
    /// </summary>
    public static string NameKey(LanguageType language) => "SettingsPanel_lang_" + language.ToGoogleColumnName();

    protected override void Awake()
    {
        CloseOnTapBeside();
        foreach (var language in texts.SupportedLanguages)
            list.Add(choice.Add(language, whenOn: new Box(Skin.Button(Tone.Green)).Fill(), whenOff: new Box(Skin.Card).Fill())
                .Size(356, 112).With(Label(NameKey(language)).At(Center, 0, 5)));
        // Set before Changed is attached, so marking the current language cannot write it back.
        choice.Chosen = settings.Language;
        choice.Changed = language => settings.Language = language;
    }
}

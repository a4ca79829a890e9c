/*
 * Lays out the settings panel and keeps its controls in fields. The constructor reads no setting:
 * Awake fills the toggles and attaches the handlers, and Refresh sets the sliders and the two
 * button texts.
 */
namespace UI.Settings;

partial class SettingsPanel
{
    readonly Slider soundSlider, musicSlider;
    readonly Toggle damage, vibrate, leftHand;
    readonly Button quality, langButton, recovery, copyMailButton;
    readonly Text mailText, socialIdText;

    /// <summary>
    /// Refresh overwrites the text keys given here to the quality and language buttons with those
    /// of the current settings.
    /// </summary>
    public SettingsPanel() => Frame("settings_title", width: 920).With(
        Well().Wide(Full).Column(gap: 14).With(
            Line("settings_sound", soundSlider = Volume()),
            Line("settings_music", musicSlider = Volume()),
            Line("settings_quality", quality = Button(Tone.Blue, "quality_High").Size(340, 96)),
            Line("settings_language", langButton = Button(Tone.Blue, "SettingsPanel_lang_en").Size(340, 96)),
            Line("settings_damage", damage = Switch()),
            Line("settings_vibrate", vibrate = Switch()),
            Line("settings_left_hand", leftHand = Switch()),
            new CloudSaveLine(),
            Line("recovery_line", recovery = Button(Tone.Blue, "recovery_open").Size(340, 96))),
        Row().Wide(Full).With(mailText = Number(), Space(), copyMailButton = Button(Tone.Blue, "error_copy").High(96)),
        Row(gap: 24).With(new CheatsButton(), new OpenRateUsWindowCheat()).Do(row => row.Add(new DestroyIfProductionBuild())),
        Row().Wide(Full).Pad((12, 0)).With(socialIdText = Small().Colored(Skin.Pale), Space(), new AppVersionText()));

    static Slider Volume() => Slider(Tone.Green).Wide(440).Do(slider => slider.Steps = 40);
    /// <summary>
    /// The control sits directly in the card, and Awake relies on that: it hides a whole line
    /// through the control's Parent. An element put between them would leave the card and its label
    /// visible.
    /// </summary>
    static Element Line(string key, Element control) =>
        Card().Size(Full, 136).Pad(new(28, 14, 32, 23)).Row().With(Label(key), Space(), control);
}

/*
 * Connects the controls of the panel to the player's settings, each change taking effect at once.
 * Awake sets the toggles, attaches the handlers and hides the lines that do not apply; Refresh
 * shows the values that can change while the panel is open. Handlers that alter such a value call
 * RefreshSoon. Preferences are saved on closing.
 */
namespace UI.Settings;

/// <summary>All that the player can choose for this machine. The world stands still while it is open.</summary>
public sealed partial class SettingsPanel : PanelWindow, IPausable, INamedWindow
{
    [Inject] readonly IGameSettingsProvider settings = null!;
    [Inject] readonly PreferencesProvider preferences = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Haptics haptics = null!;
    [Inject] readonly Machine machine = null!;
    [Inject] readonly ContactConfig contact = null!;
    [Inject] readonly ServerLink link = null!;
    [Inject] readonly ServerManager server = null!;

    /// <summary>
    /// Not the class name: code that compares window names has to use this text.
    /// </summary>
    public string WindowName => "PauseWindow";

    protected override void Awake()
    {
        CloseOnTapBeside();
        // The toggles get their values before their handlers are attached, so opening the panel
        // writes no setting.
        damage.On = settings.DmgCounter == DmgCounterType.Numbers;
        vibrate.On = settings.Vibrate;
        leftHand.On = settings.IsLeftHand;

        soundSlider.Changed = volume =>
        {
            // The order matters: the new volume is stored and the sound switched on before the tap
            // is played, so the player hears the volume just chosen.
            settings.SoundVolume = volume;
            SwitchSoundOn();
            sounds.Play("Tap_Snd");
        };
        musicSlider.Changed = volume =>
        {
            settings.MusicVolume = volume;
            SwitchSoundOn();
        };
        damage.Changed = on => settings.DmgCounter = on ? DmgCounterType.Numbers : DmgCounterType.Off;
        vibrate.Changed = on => settings.Vibrate = on;
        leftHand.Changed = on => settings.IsLeftHand = on;
        quality.Clicked = NextQuality;
        langButton.Clicked = () => windows.Show<LanguagePanel>();
        recovery.Clicked = () => windows.Show<RecoveryWindow>();
        // The mail cannot be null here, because the row with this button is hidden when there is
        // none.
        copyMailButton.Clicked = () => machine.Copy(contact.mail!);

        vibrate.Parent!.Active = haptics.Supported;
        recovery.Parent!.Active = link.Host != null;       // also if the host is gone: a recovery code still works under its next name
        copyMailButton.Parent!.Active = contact.mail != null;
        mailText.Value = contact.mail ?? "";
        socialIdText.Value = "id: " + server.SupportId;
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    protected override void OnClose() => preferences.Save();

    protected override void Refresh()
    {
        // Muted sound shows as 0 while the stored volume is kept. With 0.8 stored for music,
        // moving the sound slider ends the muting, and the refresh brings the music slider back to
        // 0.8.
        soundSlider.Value = settings.SoundOn ? settings.SoundVolume : 0;
        musicSlider.Value = settings.SoundOn ? settings.MusicVolume : 0;
        quality.Find<Text>()!.Say($"quality_{settings.Quality}");
        langButton.Find<Text>()!.Say(LanguagePanel.NameKey(settings.Language));
    }

    /// <summary>Moving a slider ends the muting by the menu's button, because the player wants to hear the new volume.</summary>
    void SwitchSoundOn()
    {
        // Leaves early on the many changes of one drag, so only the first asks for a refresh.
        if (settings.SoundOn) return;
        settings.SoundOn = true;
        RefreshSoon();
    }

    void NextQuality()
    {
        // Steps up by one and wraps from Ultra to Low.
        settings.Quality = settings.Quality < GraphicQuality.Ultra ? settings.Quality + 1 : GraphicQuality.Low;
        RefreshSoon();
    }
}

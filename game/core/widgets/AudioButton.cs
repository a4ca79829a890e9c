/*
 * Keeps no state of its own: a click flips SoundOn in the settings, and Refresh picks the icon
 * from there, so a redraw shows what the settings hold.
 */
namespace UI;

/// <summary>Switches all sound off and on.</summary>
public sealed class AudioButton : Button
{
    [Inject] readonly IGameSettingsProvider settings = null!;

    readonly Picture icon;

    public AudioButton() : base(Skin.Button(Tone.Blue) with { LipHeight = 10, Radius = 36 })
    {
        Clicked = ToggleAudio;
        this.Size(150, 112).With(icon = Icon("sound_on", 80).At(Center, 0, 5));
    }

    public void ToggleAudio()
    {
        settings.SoundOn = !settings.SoundOn;
        RefreshSoon();
    }

    protected override void Refresh() => icon.Art = settings.SoundOn ? "sound_on" : "sound_off";
}

/*
 * Draws a gear button whose click shows SettingsPanel; the injected manager is read only at the
 * click.
 */
namespace UI.Settings;

/// <summary>Opens the settings from any screen.</summary>
public sealed class SettingsBtn : Element
{
    [Inject] readonly UiWindowsManager windows = null!;

    public SettingsBtn(float size = 96) =>
        this.With(IconButton(Tone.Blue, "gear", size).Do(button => button.Clicked = () => windows.Show<SettingsPanel>()));
}

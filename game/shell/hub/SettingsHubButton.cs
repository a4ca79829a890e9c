namespace UI.Hub;

/// <summary>The settings, in the menu of the main screen.</summary>
public sealed class SettingsHubButton() : HubButton(Tone.Blue, "gear", "settings_title")
{
    [Inject] readonly UiWindowsManager windows = null!;

    protected override void Open() => windows.Show<SettingsPanel>();
}

namespace UI;

/// <summary>Explains something in a few sentences.</summary>
public sealed class InfoWindow : PanelWindow
{
    readonly Text content;

    public InfoWindow()
    {
        Frame("info_title", width: 880).With(Well().Wide(Full).Pad(36).With(content = Body().Wide(Full)));
        CloseOnTapBeside();
    }

    public void SetParameters(string contentKey) => content.Say(contentKey);
}

public static class SharedWindows
{
    public static InfoWindow ShowInfo(this UiWindowsManager windows, string contentKey) =>
        windows.Show<InfoWindow>(w => w.SetParameters(contentKey));

    /// <summary>A sentence that comes and goes by itself: why something is locked, what is missing.</summary>
    public static TemporaryPopupWindow ShowHint(this UiWindowsManager windows, string key, params object[] values) =>
        windows.Show<TemporaryPopupWindow>(w => w.SetParameters(key, values));
}

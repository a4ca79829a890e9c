namespace UI.Hub;

/// <summary>Whether the player may be interrupted at the dock, by a pop-up or by building the dock anew.</summary>
public sealed class HubAttention(UiWindowsManager windows, SceneLoader scenes, InputProvider input)
{
    /// <summary>Nothing lies before the dock, or is on its way there: no window, and no open panel of the main screen.</summary>
    public bool SeesDock => IsListening && windows.IsHudOnTop && windows.Top is not ResourcesHud { HasPanelOpen: true };

    /// <summary>`SeesDock`, and the hero stands still.</summary>
    public bool IsFree => SeesDock && !input.IsInputPressed;

    /// <summary>The player is in some window, and not waiting for anything there.</summary>
    public bool IsInWindow => IsListening && !windows.IsHudOnTop;

    bool IsListening => !scenes.IsLoading && !windows.IsBlocked;
}

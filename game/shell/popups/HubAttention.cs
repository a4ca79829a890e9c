namespace UI.Hub;

/// <summary>Whether the player may be interrupted at the dock, by a pop-up or by building the dock anew.</summary>
public sealed class HubAttention(UiWindowsManager windows, SceneLoader scenes, InputProvider input)
{
    /// <summary>The hero stands still, with nothing in front of her, not even the open menu.</summary>
    public bool IsFree =>
        IsListening && windows.IsHudOnTop && windows.Top is not ResourcesHud { HasPanelOpen: true } && !input.IsInputPressed;

    /// <summary>The player is in some window, and not waiting for anything there.</summary>
    public bool IsInWindow => IsListening && !windows.IsHudOnTop;

    bool IsListening => !scenes.IsLoading && !windows.IsBlocked;
}

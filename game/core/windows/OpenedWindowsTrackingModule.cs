namespace Meta.OpenedWindowsTracking;

public sealed class OpenedWindowsTrackingState : StateBase
{
    public HashSet<string> openedWindows { get; set; } = [];
}

/// <summary>Which windows the player has ever had open, by class name. A window counts once it was closed.</summary>
public sealed class OpenedWindowsTrackingModule(OpenedWindowsTrackingState state) : MetaModuleBase<OpenedWindowsTrackingState>(state)
{
    public void OnOpenedWindow(string windowName) { if (State.openedWindows.Add(windowName)) State.SetChanged(); }
    public bool WasWindowOpened(string? windowName) => !string.IsNullOrEmpty(windowName) && State.openedWindows.Contains(windowName);
}

/// <summary>Open once the player has seen the window of that class.</summary>
public sealed class ByWindowOpenedLock : Lock
{
    public required string WindowName { get; init; }

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (!TypeIndex.Of(GetType().Assembly).Named(WindowName).Any(type => type.IsAssignableTo(typeof(Window))))
            fault($"there is no window \"{WindowName}\"");
    }
}

sealed class ByWindowOpenedLockEvaluator(OpenedWindowsTrackingModule windows) : LockEvaluator<ByWindowOpenedLock>
{
    protected override bool IsOpen(ByWindowOpenedLock condition) => windows.WasWindowOpened(condition.WindowName);
}

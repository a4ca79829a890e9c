namespace Core;

/// <summary>A window that analytics knows by another name than that of its class.</summary>
public interface INamedWindow
{
    string WindowName { get; }
}

/// <summary>A part of a window, which analytics counts as a window of its own, has appeared or gone.</summary>
public readonly record struct ScreenShownEvent(string WindowName, bool IsOpen);

/// <summary>Reports every window that opens or closes, and notes that the player has seen it. No window has to do that itself.</summary>
sealed class AnalyticsUIExtensions(Scope account, IAnalyticsProvider analytics, OpenedWindowsTrackingModule seen,
    GameResourcesModule resources, GlobalCurrencySettings currencies) : IStart
{
    public void Start()
    {
        account.Listen<WindowOpened>(e => Track("windowOpened3", e.Window));
        account.Listen<WindowClosed>(e => TrackWindowClosed(e.Window));
        account.Listen<ScreenShownEvent>(OnScreenShown);
    }

    void OnScreenShown(ScreenShownEvent e)
    {
        Track(e.IsOpen ? "windowOpened3" : "windowClosed3", e.WindowName);
        if (!e.IsOpen) seen.OnOpenedWindow(e.WindowName);
    }

    void TrackWindowClosed(Window window)
    {
        Track("windowClosed3", window);
        seen.OnOpenedWindow(window.GetType().Name);
    }

    void Track(string name, Window window) => Track(name, (window as INamedWindow)?.WindowName ?? window.GetType().Name);

    void Track(string name, string windowName) => analytics.TrackEvent(name,
        ("windowName", windowName),
        (currencies.energyCurrency.Id + "Balance", resources.Count(currencies.energyCurrency)));
}

using Data.GameResources;
using Meta.GameResources;
using Meta.OpenedWindowsTracking;

namespace Core;

/// <summary>A window that analytics knows by another name than that of its class.</summary>
public interface INamedWindow
{
    string WindowName { get; }
}

/// <summary>Reports every window that opens or closes, and notes that the player has seen it. No window has to do that itself.</summary>
sealed class AnalyticsUIExtensions(Scope account, IAnalyticsProvider analytics, OpenedWindowsTrackingModule seen,
    GameResourcesModule resources, GlobalCurrencySettings currencies) : IStart
{
    public void Start()
    {
        account.Listen<WindowOpened>(e => Track("windowOpened3", e.Window));
        account.Listen<WindowClosed>(e => TrackWindowClosed(e.Window));
    }

    void TrackWindowClosed(Window window)
    {
        Track("windowClosed3", window);
        seen.OnOpenedWindow(window.GetType().Name);
    }

    void Track(string name, Window window) => analytics.TrackEvent(name,
        ("windowName", (window as INamedWindow)?.WindowName ?? window.GetType().Name),
        (currencies.energyCurrency.Id + "Balance", resources.Count(currencies.energyCurrency)));
}

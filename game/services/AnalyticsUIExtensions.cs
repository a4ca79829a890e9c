using Data.GameResources;
using Meta.GameResources;
using Meta.OpenedWindowsTracking;

namespace Core;

/// <summary>Reports every window that opens or closes, and notes that the player has seen it. No window has to do that itself.</summary>
sealed class AnalyticsUIExtensions(Scope account, IAnalyticsProvider analytics, OpenedWindowsTrackingModule seen,
    GameResourcesModule resources, GlobalCurrencySettings currencies) : IStart
{
    public void Start()
    {
        account.Listen<WindowOpened>(e => Track("windowOpened3", e.Window.GetType().Name));
        account.Listen<WindowClosed>(e => TrackWindowClosed(e.Window.GetType().Name));
    }

    void TrackWindowClosed(string windowName)
    {
        Track("windowClosed3", windowName);
        seen.OnOpenedWindow(windowName);
    }

    void Track(string name, string windowName) =>
        analytics.TrackEvent(name, ("windowName", windowName), (currencies.energyCurrency.Id + "Balance", resources.Count(currencies.energyCurrency)));
}

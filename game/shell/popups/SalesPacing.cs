namespace UI.Hub;

/// <summary>Keeps a gap between pop-ups that sell something, also across visits to the hub and starts of the game.</summary>
public sealed class SalesPacing(PreferencesProvider preferences, ITimeProvider clock, Scope account) : IStart
{
    public static readonly TimeSpan Gap = TimeSpan.FromMinutes(10);

    /// <summary>Only those that sell are ever noted.</summary>
    static readonly Dictionary<WindowType, string> keys = Enum.GetValues<WindowType>()
        .ToDictionary(type => type, type => $"LastPopUp_{type}");

    /// <summary>The last battle was lost.</summary>
    public bool IsAfterDefeat { get; private set; }

    public bool HasRested
    {
        get
        {
            var now = clock.GetTime();
            foreach (var type in keys.Keys)
                // either way: a clock that was put back must not silence them
                if ((now - LastShown(type)).Duration() < Gap) return false;
            return true;
        }
    }

    public DateTime LastShown(WindowType type) => preferences.Read(keys[type], DateTime.MinValue);

    public bool WasShownToday(WindowType type) => LastShown(type).Date == clock.GetDay();

    public void NoteShown(WindowType type) => preferences.Write(keys[type], clock.GetTime());

    void IStart.Start()
    {
        account.Listen<DefeatEvent>(_ => IsAfterDefeat = true);
        account.Listen<RunStartedEvent>(_ => IsAfterDefeat = false);
    }
}

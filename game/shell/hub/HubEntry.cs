namespace UI.Hub;

/// <summary>The places of the main screen.</summary>
public enum HubSide
{
    /// <summary>HubButtons in the row below the counters: at most five on the left, two on the right.</summary>
    Left, Right,

    /// <summary>Six HubTabs along the bottom, from the left.</summary>
    Tabs,

    /// <summary>HubButtons behind the menu button.</summary>
    Menu,

    /// <summary>The upper left corner, 450 by 150; right of the first 140 only the lower 44 are free.</summary>
    Account,

    /// <summary>Above the tabs on the right, 460 by 96.</summary>
    Banner,

    /// <summary>Below the crystals.</summary>
    Might,

    /// <summary>Above the tabs on the left, 560 by 96.</summary>
    Chat,

    /// <summary>HubButtons in the panel behind "More", sixteen at most.</summary>
    Dropdown,
}

/// <summary>Something that a feature's installer puts on the main screen, which itself knows no feature. Lower places come first.</summary>
public sealed record HubEntry(HubSide Side, int Place, Func<Element> Make);

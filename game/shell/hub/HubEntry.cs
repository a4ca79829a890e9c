namespace UI.Hub;

/// <summary>The places of the main screen.</summary>
public enum HubSide
{
    /// <summary>Columns of HubButtons, from the top.</summary>
    Left, Right,

    /// <summary>HubTabs along the bottom, from the left. The dock's own is at place 50.</summary>
    Tabs,

    /// <summary>HubButtons behind the menu button.</summary>
    Menu,

    /// <summary>The upper left corner, 450 by 150; right of the first 140 only the lower 44 are free.</summary>
    Account,

    /// <summary>Below the counters, up to 680 wide.</summary>
    Banner,

    /// <summary>At the hero's feet.</summary>
    Might,

    /// <summary>The row above the tabs, with the one gold button.</summary>
    Battle,
}

/// <summary>Something that a feature's installer puts on the main screen, which itself knows no feature. Lower places come first.</summary>
public sealed record HubEntry(HubSide Side, int Place, Func<Element> Make);

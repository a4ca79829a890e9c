/*
 * Builds the main screen's tree once, in the constructor, and records in `places` which container
 * belongs to each HubSide. Place later looks up an entry's container there and adds the entry's
 * view to it. Refresh fades and blocks `tabs` as a whole while no tab is open.
 */
namespace UI.Hub;

partial class ResourcesHud
{
    static readonly BoxStyle tabBar = Skin.Panel with { Top = 0x4560CC, Bottom = 0x26357F, Radius = 0, LipHeight = 0, ShadowDrop = -8 };

    /// <summary>
    /// NoticeTop builds on this too: 190 + 134 + 12 = 336 while no panel is open.
    /// </summary>
    const float ButtonsTop = 190;

    /// <summary>
    /// Place indexes this without a check, so a HubSide left without a container throws when its
    /// first entry arrives.
    /// </summary>
    readonly Dictionary<HubSide, Element> places = [];
    readonly Element counters, tabs;
    readonly Button menuButton;
    readonly Badge menuPoi;
    readonly MenuPanel menuPanel = new();
    readonly HudDropdown dropdown = new();

    public ResourcesHud()
    {
        places[HubSide.Menu] = menuPanel.Entries;
        places[HubSide.Dropdown] = dropdown.Panel.Entries;
        this.With(
            counters = Row(gap: 30).At(TopRight, 24, 22),
            places[HubSide.Account] = Stack().Size(450, 150).At(TopLeft, 24, 24),
            places[HubSide.Might] = Row().At(TopLeft, 496, 112),
            places[HubSide.Left] = Row(gap: 16).At(TopLeft, 24, ButtonsTop),
            places[HubSide.Right] = Row(gap: 16).At(TopRight, 144, ButtonsTop),

            places[HubSide.Chat] = Row().At(BottomLeft, 20, 164),
            places[HubSide.Banner] = Row().At(BottomRight, 20, 164),
            tabs = Stack().Fill().With(
                new Box(tabBar) { Solid = true }.Size(5000, 204).At(Bottom, 0, -56),
                places[HubSide.Tabs] = Row().Wide(Full).At(Bottom)),

            menuButton = IconButton(Tone.Blue, "hub_menu", 104).At(TopRight, 24, 194).With(Stack().Fill().With(menuPoi = new Badge())),
            dropdown.Panel.Hidden(),
            menuPanel.Hidden());
    }
}

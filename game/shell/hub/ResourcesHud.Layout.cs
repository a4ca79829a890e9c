namespace UI.Hub;

partial class ResourcesHud
{
    static readonly BoxStyle tabBar = Skin.Panel with { Top = 0x4560CC, Bottom = 0x26357F, Radius = 0, LipHeight = 0, ShadowDrop = -8 };

    readonly Dictionary<HubSide, Element> places = [];
    readonly Element counters;
    readonly Button menuButton;
    readonly Badge menuPoi;
    readonly MenuPanel menuPanel = new();

    public ResourcesHud()
    {
        places[HubSide.Menu] = menuPanel.Entries;
        this.With(
            counters = Row(gap: 30).At(TopRight, 24, 22),
            places[HubSide.Account] = Stack().Size(450, 150).At(TopLeft, 24, 24),
            places[HubSide.Banner] = Column(gap: 16).At(Top, 0, 208),
            places[HubSide.Left] = Column(gap: 32).At(TopLeft, 28, 208),
            places[HubSide.Right] = Column(gap: 32).At(TopRight, 28, 440),

            places[HubSide.Might] = Row(gap: 24).At(Bottom, 0, 450),
            Icon("glow", 860).High(340).At(Bottom, 0, 170).Tinted(0xFFE45C).Faded(0.35f),
            places[HubSide.Battle] = Row(gap: 28).At(Bottom, 0, 252),

            new Box(tabBar) { Solid = true }.Size(5000, 240).At(Bottom, 0, -56),
            places[HubSide.Tabs] = Row().Wide(Full).At(Bottom),

            menuButton = IconButton(Tone.Blue, "hub_menu", 104).At(TopRight, 28, 208).With(Stack().Fill().With(menuPoi = new Badge())),
            menuPanel.Hidden());
    }
}

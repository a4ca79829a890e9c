namespace UI.Farm;

/// <summary>One of the farm's four pages. All have one size, the countdown, the basket and the tabs.</summary>
public abstract class FarmPage : PanelWindow
{
    [Inject] protected readonly FarmModule farm = null!;
    [Inject] protected readonly UiWindowsManager windows = null!;
    [Inject] protected readonly FarmOffersModule offers = null!;

    readonly CountdownView timer = new("ends_in");
    readonly Button inventoryBtn = IconButton(Tone.Blue, "shop_basket");

    /// <summary>
    /// The frame around a page's parts, 948 wide. One of them should take the room that is left. `currency`: the one to show.
    /// </summary>
    protected void Page(string titleKey, string currency, params ReadOnlySpan<Element?> parts) =>
        Frame(titleKey, width: 1020).High(1680).Column(gap: 16)
            .With(Row(gap: 24).Size(Full, 96).With(timer, Space(), new GameResourceView(currency, 270), inventoryBtn))
            .With(parts)
            .With(new TabRow(
                TabTo<FarmWindow>("hub_farm", "farm_tab_plots", () => farm.ShouldShowPoi),
                TabTo<FarmTradersWindow>("trader_next_door", "farm_tab_traders", () => farm.ShouldShowTraderPoi),
                TabTo<FarmShopWindow>("shop", "farm_tab_shop", marked: null),
                TabTo<FarmOffersWindow>("gift", "farm_tab_offers", () => offers.ShouldShowPoi)));

    protected override void Awake()
    {
        CloseOnTapBeside();
        timer.TimeLeft = () => farm.TimeLeft;
        inventoryBtn.Clicked = () => windows.Show<FarmInventoryWindow>(w => w.SetParameters(InventoryMode.None));
    }

    protected override void Update(float dt)
    {
        if (!farm.IsOpen) Close();
    }

    /// <summary>What was chosen for the exchange is kept from page to page.</summary>
    protected override void OnClose()
    {
        if (!IsReplaced) farm.ClearExchangeData();
    }

    PageTab TabTo<TPage>(string icon, string nameKey, Func<bool>? marked) where TPage : FarmPage, new() => new(icon, nameKey)
    {
        Current = () => this is TPage,
        Marked = marked,
        Chosen = () => windows.Switch<TPage>(this),
    };
}

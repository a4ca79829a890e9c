/*
 * Shows the goods of one shop as rows under a wallet of the resources that matter there.
 * SetParameters has to come before the window is shown, because OnShow builds everything from the
 * stored parameters: caption, shop elements, wallet and rows. The game is paused for as long as
 * the window is enabled, and closing it invokes the caller's callback, if there is one.
 */
namespace UI.Shop;

/// <summary>A shop that the hero has walked into: a pit stop's, or one of the dock's stalls.</summary>
public sealed class ShopWindow : PanelWindow, IPausable, INamedWindow
{
    [Inject] readonly ShopElementsFactory factory = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Element wallet, contentRoot;
    /// <summary>
    /// Starts as an empty shop rather than null, so WindowName and OnClose work even before
    /// SetParameters.
    /// </summary>
    ShowParam parameters = new("", []);

    public ShopWindow()
    {
        Frame("shop_title", width: 960).With(wallet = Row(gap: 40), contentRoot = Column(gap: 18).Wide(Full));
        CloseOnTapBeside();
    }

    /// <summary>`WindowName` is the key of what is remembered about the shop, and its title unless it has a `TitleKey`.</summary>
    public sealed record ShowParam(string WindowName, IReadOnlyList<IOldShopData> ShopDataItems, Action? CloseCallback = null)
    {
        public string? TitleKey { get; init; }
    }

    public string WindowName => parameters.WindowName;

    public void SetParameters(ShowParam showParam) => parameters = showParam;

    protected override void OnShow()
    {
        analytics.TrackEvent("openShop", ("shopName", WindowName));
        sounds.Play("CardsOpen_Snd");
        if (parameters.TitleKey is { } key) Caption.Say(key);
        else Caption.Value = WindowName;
        // Made into an array because it is walked twice, for prices and for rows; a lazy query
        // would call the factory again and give the rows other objects.
        IShopElement[] elements = [.. parameters.ShopDataItems.Select(item => factory.CreateShopElementFor(item, WindowName))];
        // The window can be shown again, so the previous wallet and rows go first, or the new ones
        // would be added to them.
        wallet.DestroyAllChild();
        contentRoot.DestroyAllChild();
        var priceResources = elements.SelectMany(element => element.Price.Price).Select(part => part.Res.Id);
        var soldResources = parameters.ShopDataItems.OfType<GameResourceShopItem>().Select(item => item.resourceData.Id);
        // Resources that are asked as a price come first, then those on sale, each once: two rows
        // priced in one resource and a third that sells it make a single view.
        wallet.With([.. priceResources.Concat(soldResources).Distinct().Select(id => new GameResourceView(id, 260))]);
        contentRoot.With([.. elements.Select(element => new ShopViewElement(element))]);
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    protected override void OnClose() => parameters.CloseCallback?.Invoke();
}

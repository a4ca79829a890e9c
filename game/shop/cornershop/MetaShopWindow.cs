namespace UI.Shop;

/// <summary>The Corner Shop: the shelves of all who sell something there, one below the other.</summary>
public sealed partial class MetaShopWindow : CustomRenderWindow, IBlockingJoystickWindow
{
    [Inject] readonly MetaShopHelper helper = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    ShelfView[] shelves = [];

    public Action? CloseCallback { get; set; }

    /// <summary>0 is the bottom, 1 the top.</summary>
    public async void SetScroll(float place, float seconds = 0)
    {
        await EndOfFrame();         // shelves that have just been made have their sizes by then
        scroll.ScrollTo((1 - place) * (stack.Size.Y - scroll.Size.Y), seconds);
    }

    protected override void Awake()
    {
        RefreshEvery = 0.5f;
        crossBtn.Clicked = Close;
        infoButton.Clicked = () => windows.Show<MetaShopInfoPanelView>();
        shelves = [.. helper.Shelves.Select(shelf => stack.Add(new ShelfView(shelf)))];
        Add(new ShadowsByQuality());
        Listen<ItemPurchasedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        foreach (var shelf in shelves) shelf.UpdateAvailability();
    }

    protected override void OnClose()
    {
        var callback = CloseCallback;
        CloseCallback = null;
        callback?.Invoke();
    }

    protected override void Appear() => stack.ComeFrom(0, -120, 0.3f, Ease.OutCubic);
}

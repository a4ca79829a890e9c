/*
 * Builds its whole panel in the constructor, and its one action, Restore, closes it before it
 * turns to the store.
 */
namespace UI.Shop;

/// <summary>Says how the shop works, and asks the store for earlier purchases.</summary>
public sealed class MetaShopInfoPanelView : PanelWindow
{
    [Inject] readonly IStoreManager store = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public MetaShopInfoPanelView()
    {
        Frame("shop_title", width: 880).With(
            Icon("shop", 220),
            Heading("store_play_money").Wide(Full).Colored(Skin.Highlight),
            Well().Wide(Full).Pad(32).With(Body("shop_info").Wide(Full)),
            Button(Tone.Blue, "shop_restore").Wide(620).Do(restore => restore.Clicked = Restore));
        CloseOnTapBeside();
    }

    void Restore()
    {
        // The panel goes first, so the hint is not shown while it is still open.
        Close();
        store.RestorePurchases();
        windows.ShowHint("shop_restored");
    }
}

/*
 * Offers one real-money pack: its contents, the first-purchase bonus and a buy button that closes
 * the window once the pack is bought. SetParameters hands the same pack to all three, so that
 * price, bonus and contents agree.
 */
namespace UI.Shop;

/// <summary>Sells one pack of bath toys to a player who has run out of them.</summary>
public sealed class SeaBattleBoosterOfferWindow : PanelWindow
{
    [Inject] readonly ShopModule shop = null!;

    readonly Rows<IRewardCellData, RewardResourceItemView> resourceItemViews = new();
    readonly FirstPurchaseReward bonus = new();
    /// <summary>
    /// Its own first-purchase reward is off because `bonus` already shows it beside the contents.
    /// </summary>
    readonly ByRealShopElement buyButton = new() { ShowsFirstPurchaseReward = false };

    public SeaBattleBoosterOfferWindow()
    {
        Frame("offer_bath_title", width: 820).With(
            Icon("lucky_duck", 240),
            Body("offer_bath_text").Wide(Full),
            Well().Wide(Full).Pad(36).Row(gap: 28, align: Center).With(resourceItemViews.Row(gap: 20), bonus),
            buyButton);
        CloseOnTapBeside();
        buyButton.Bought = Close;
    }

    public void SetParameters(ByRealShopData shopData)
    {
        buyButton.Setup(shopData);
        bonus.Setup(shopData);
        resourceItemViews.Show(shop.Preview(shopData));
    }
}

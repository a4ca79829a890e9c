/*
 * Sells an item for in-game resources through a price button. Refresh puts the price on the
 * button, and a click starts the inherited Purchase. TryPurchase decides whether the deal goes to
 * shop.Process or the button refuses it.
 */
namespace UI.Shop;

/// <summary>Buys for coins, crystals and the like.</summary>
public class ByInGameShopElement : BaseMetaShopElement<ByInGameShopData>
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly ShopPriceButton purchaseBtn = new();

    public ByInGameShopElement()
    {
        this.With(purchaseBtn);
        purchaseBtn.Clicked = Purchase;
    }

    protected virtual PriceData.PriceElement MainPrice => Data!.price;

    protected virtual bool Process() => shop.Process(new Purchase(Data!, RewardSource) { Price = MainPrice });

    protected override void Refresh(ByInGameShopData data)
    {
        var alternative = IsSoldOut ? null : shop.AlternativePriceOf(data);
        // Must come before Show, which reads Interactable to decide whether the price is marked as
        // too high for the player.
        purchaseBtn.Interactable = !IsSoldOut;
        purchaseBtn.Show(alternative ?? MainPrice, alternative != null);
    }

    protected override Task<bool> TryPurchase()
    {
        if (IsSoldOut) return Task.FromResult(false);
        // An alternative price lets the deal through without checking the resources for the main
        // price.
        if (shop.AlternativePriceOf(Data!) != null || resources.Has(MainPrice)) return Task.FromResult(Process());
        purchaseBtn.Refuse(MainPrice);
        return Task.FromResult(false);
    }
}

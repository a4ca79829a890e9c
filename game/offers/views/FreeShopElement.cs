/*
 * Wires one button to the inherited Purchase and disables it once the item is sold out.
 */
namespace UI.Offers;

/// <summary>The button for an item that costs nothing.</summary>
public sealed class FreeShopElement : BaseMetaShopElement<IShopData>
{
    readonly Button purchaseBtn;

    public FreeShopElement(string key = "offers_free") =>
        this.With(purchaseBtn = Button(Tone.Green, key).Fill().Do(button => button.Clicked = Purchase));

    protected override void Refresh(IShopData data) => purchaseBtn.Interactable = !IsSoldOut;

    /// <summary>
    /// Sold out is tested again here, so a late tap does not reach shop.Process.
    /// </summary>
    protected override Task<bool> TryPurchase() => Task.FromResult(!IsSoldOut && shop.Process(Data!, RewardSource));
}

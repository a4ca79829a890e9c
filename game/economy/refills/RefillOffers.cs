/*
 * Lays out two offers side by side in structure, one for an advertisement and one for a price, and
 * fills each through its own Show. The owner wires up the buttons and calls Show again whenever
 * stock or balance may have changed, since nothing here listens for that.
 */
namespace UI.GameResources;

/// <summary>A batch of something for an advertisement and one for a price, each with how many are left today.</summary>
public sealed class RefillOffers : Element
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly Element adOffer, sale;
    readonly ResourceItemView adCell, cell;
    readonly Text adStock, stock;

    public RefillOffers() => this.Wide(Full).Column(gap: 28).With(
        adOffer = Offer(adCell = new(220), adStock = Number(), Ad = new AdvertisementContainer { ShouldUseCounterView = false }),
        sale = Offer(cell = new(220), stock = Number(), Buy = new PriceButton(Tone.Green)));

    public AdvertisementContainer Ad { get; }
    public PriceButton Buy { get; }

    public void Show(AdRestoreSettings offer, ResourceRewardData batch, int left)
    {
        // Depends on the daily limit, not on what is left: a used-up offer stays visible with its
        // button disabled.
        adOffer.Active = offer.maxAdCount > 0;
        adCell.Setup(batch, offer.icon, batch.Text);
        adStock.Say("refill_stock", $"{left}/{offer.maxAdCount}");
        Ad.SetInteractable(left > 0);
    }

    public void Show(BuyPriceRestoreSettings offer, ResourceRewardData batch, int left)
    {
        sale.Active = offer.price != null;
        // Without a price the row is hidden, and there is nothing to set the button up with.
        if (offer.price == null) return;
        cell.Setup(batch, offer.icon, batch.Text);
        stock.Say("refill_stock", $"{left}/{offer.maxBuyCount}");
        Buy.Setup(offer.price);
        // Needs both stock and enough of the resource, as they are at this call.
        Buy.Interactable = left > 0 && resources.Has(offer.price);
    }

    static Element Offer(Element goods, Text stock, Element button) =>
        Well().Wide(Full).Pad(28).Row(gap: 44).With(goods, Column(gap: 20).With(stock.Colored(Skin.Pale), button.Wide(440)));
}

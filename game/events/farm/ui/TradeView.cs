/*
 * Shows one trade of a visiting trader: product, prices and a button, or a label once it is
 * bought. The view listens to no event; its owner must call Show again when counts or trades
 * change, and everything is then read anew from the farm. TradeCard and ButtonPlace are shared
 * with the trader's first trade, so that both cards keep the same measures.
 */
namespace UI.Farm;

/// <summary>What a trader gives, and what he wants for it against what the player has.</summary>
public sealed class TradeView : Element, IShows<(int PlaceIndex, Trade Trade)>
{
    public const float CellSize = 150;

    [Inject] readonly FarmModule farm = null!;

    readonly RewardResourceItemViewWithClaimedIcon productView = new(CellSize);
    readonly Rows<(IPriceElement, int, bool), PriceEntry> prices = new();
    readonly Button tradeBtn = Button(Tone.Green, "farm_trade");
    readonly Text claimedText = Label("offers_taken");

    public TradeView() => this.With(TradeCard().With(
        productView.At(Top, 0, 22),
        prices.Column().At(Center, 0, -28),
        ButtonPlace().With(tradeBtn.Fill(), claimedText.Wide(Full))));

    /// <summary>The card of any trade.</summary>
    public static Box TradeCard() => new Box(Skin.Card).Size(222, 416);

    /// <summary>The place of its button.</summary>
    public static Element ButtonPlace() => Stack().Size(200, 96).At(Bottom, 0, 20);

    public void Show((int PlaceIndex, Trade Trade) item)
    {
        var (place, trade) = item;
        bool bought = farm.WasTradeBought(place, trade.Id);
        // Each row gets the owned count and the bought flag as values of this moment, so
        // PriceEntry needs no farm of its own.
        prices.Show([.. trade.Prices.Select(price => ((IPriceElement)price, farm.GetResourceCount(price.Res), bought))]);
        productView.UpdateContent(trade, trade.Product, FarmModule.Source);
        productView.IsClaimed = claimedText.Active = bought;
        tradeBtn.Active = !bought;
        tradeBtn.Interactable = farm.CanClaimTrade(place, trade.Id);
        // Set on each Show, because the handler holds the place and the trade of this call; one
        // set only once would go on buying the first trade shown.
        tradeBtn.Clicked = () => farm.TryClaimTrade(place, trade.Id);
    }

    sealed class PriceEntry() : SimpleResourceView(56, Skin.Number), IShows<(IPriceElement Price, int Owned, bool Bought)>
    {
        public void Show((IPriceElement Price, int Owned, bool Bought) entry)
        {
            // Having just enough counts as enough: 3 of 3 is in Gain, 2 of 3 in Lack. X6 below
            // pads the colour to six hex digits, which keeps its leading zeros in the tag.
            uint color = entry.Owned >= entry.Price.Count ? Skin.Gain : Skin.Lack;
            Setup(entry.Price.Res.Icon, $"<color=#{color:X6}>{entry.Owned}</color>/{entry.Price.Count}", entry.Bought);
        }
    }
}

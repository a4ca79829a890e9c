namespace UI.MonthlyCards;

/// <summary>An offer that sells the club's card for less while it lasts; its feature adds it to the account.</summary>
public interface IVipSale
{
    /// <summary>What is bought in the card's place; null while there is no sale. Asked a few times a second.</summary>
    ByRealShopData? Item { get; }
    TimeSpan TimeLeft { get; }

    /// <summary>Begins the sale if it is due, so that it also counts for players who have never opened the offer itself.</summary>
    void BeginIfDue();
}

/// <summary>Shows the price together with the days that it pays for.</summary>
public class VipByRealShopElement() : ByRealShopElement(Tone.Gold)
{
    string? shownPrice;

    protected override void SetupPriceText(ByRealShopData data)
    {
        string price = store.GetLocalizedPrice(data.InAppId);
        if (price != shownPrice) PriceText.Say("club_price", shownPrice = price);
    }
}

/// <summary>The button that joins the club. In a sale it shows the usual price crossed out, and how long the sale lasts.</summary>
public sealed class VipSaleShopElement : VipByRealShopElement
{
    [Inject] readonly VIPCardConfig card = null!;
    [Inject] readonly IReadOnlyList<IVipSale> sales = null!;

    readonly CountdownView timer = new(letters: Skin.Small);

    public VipSaleShopElement() => this.With(timer.At(TopRight, -100, -38).Hidden());

    public static IVipSale? RunningSale(IReadOnlyList<IVipSale> sales)
    {
        for (int i = 0; i < sales.Count; i++)
            if (sales[i].Item != null) return sales[i];
        return null;
    }

    protected override void Awake()
    {
        timer.TimeLeft = () => RunningSale(sales)?.TimeLeft ?? default;
        Setup(card);
    }

    protected override IShopData GoodsOf(ByRealShopData data) => shop.HasFirstPurchaseBonus(data) ? data : card;

    protected override void Refresh(ByRealShopData data)
    {
        var sold = RunningSale(sales)?.Item ?? card;
        if (sold != data) Setup(sold);
        timer.Active = sold != card;
        OldInAppId = timer.Active ? card.InAppId : null;
        base.Refresh(sold);
    }
}

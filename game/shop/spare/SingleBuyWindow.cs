namespace UI.Shop;

/// <summary>Sells one thing that is bought for good.</summary>
public sealed class SingleBuyWindow : BuyConfirmationWindow
{
    const string DefaultBuyBtnLKey = "Unlock";

    [Inject] readonly BoughtLocksModule bought = null!;

    BuyableLocksDefs item = null!;

    /// <summary>Without a key for the title or the description, the item's own is used.</summary>
    public void SetParameters(BuyableLocksDefs sold, string? titleLKey = null, string? buyBtnLKey = null, string? descLKey = null)
    {
        ILocalizableItem named = item = sold;
        Caption.Say(titleLKey ?? named.TitleLocalizationKey);
        descText.Say(descLKey ?? named.DescLocalizationKey);
        buyBtnText.Say(buyBtnLKey ?? DefaultBuyBtnLKey);
        Offer(sold.icon, sold.priceType, sold.Price, sold.Id);
    }

    protected override void TryBuy()
    {
        if (bought.Buy(item.Id)) Close();
    }
}

namespace UI.Inventory;

/// <summary>What the player has of all that the next level costs, or why there is no such level.</summary>
public sealed class UpgradeMaterialContainer : Element
{
    readonly PriceDataView priceView = new(Skin.Heading) { ShowsOwned = true };
    readonly Text noPriceText;

    public UpgradeMaterialContainer() => this.High(68).With(priceView.Row(gap: 44), noPriceText = Label().Colored(Skin.Highlight));

    /// <summary>The button that pays it.</summary>
    public Button PayButton { set => priceView.PayButton = value; }

    public void Setup(PriceData price, string? noPriceKey)
    {
        priceView.Setup(price);
        noPriceText.Active = noPriceKey != null;
        if (noPriceKey != null) noPriceText.Say(noPriceKey);
    }
}

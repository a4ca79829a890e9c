namespace UI.Shop;

/// <summary>The button for a price in resources. It is updated only when the price or what the player owns has changed.</summary>
public sealed class ShopPriceButton : Button
{
    const float Margins = 14;

    [Inject] readonly GameResourcesModuleWithExchange exchange = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly PriceElementView priceView = new(Skin.Heading.On(Tone.Green) with { Size = 42 });
    readonly Badge poi = new();
    (GameResourceBase? Resource, uint Count, int Owned, bool IsAlternative, bool IsShort) shown;

    public ShopPriceButton() : base(Skin.Button(Tone.Green))
    {
        Pays = true;
        this.Fill().With(priceView.At(Center, 0, 6), poi);
    }

    /// <summary>An alternative price, a ticket or the like, is marked and shows how many the player has.</summary>
    public void Show(PriceData.PriceElement price, bool isAlternative)
    {
        int owned = exchange.Count(price.res);
        bool isShort = Interactable && owned < price.count;         // a price is never red on a sold-out item: more money would not help
        if (shown == (price.res, price.count, owned, isAlternative, isShort)) return;
        shown = (price.res, price.count, owned, isAlternative, isShort);
        IsFaint = isShort;
        poi.Mark = isAlternative ? "!" : null;
        if (isAlternative) priceView.Setup(price.res, owned, (int)price.count);
        else priceView.Setup(price, !isShort);
        RefreshSoon();
    }

    /// <summary>Shrinks a price like "1250/25", which is too wide for a narrow shelf.</summary>
    protected override void Refresh() => priceView.Scale = new(MathF.Min(1, (Size.X - Margins) / priceView.Size.X));

    /// <summary>The player can't pay: offers him an exchange for what is missing, or else shows him where to get more.</summary>
    public void Refuse(PriceData.PriceElement price)
    {
        if (exchange.TryShowExchangeDeal(price)) return;
        this.Shake();
        if (FindUp<MetaShopWindow>() is { } shop) shop.SetScroll(0, seconds: 0.4f);
        else if (Scope.TryGet<MetaShopHelper>()?.TryShowMoreOf(price.res) != true) windows.ShowHint("ResourceExchange_NotEnoughResources");
    }
}

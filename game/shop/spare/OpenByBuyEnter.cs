namespace Levels;

/// <summary>
/// A part of a level that opens for a price or an advertisement, after a question. It stays open for as long as the scene stands.
/// </summary>
public sealed class OpenByBuyEnter : SealedPoint
{
    [Inject] readonly ILocalizationManager texts = null!;

    [Names(Asset.Text)] public required string title, descText;
    [Names(Asset.Text)] public string buyBtnText = "Unlock";
    [Names(Asset.Picture)] public required string icon;
    public PriceType priceType = PriceType.Resources;
    public PriceData priceData = new();

    protected override void Show()
    {
        var offer = new MultiBuyWindow.Data(
            texts.Localize(title), texts.Localize(buyBtnText),
            texts.Localize(descText), priceType, priceData, icon, Unlock, placement: title);
        ui.Show<MultiBuyWindow>(w => w.SetParameters(offer));
        StopPlayerMove();
    }

    void Unlock()
    {
        Node.Active = false;
        Switch(openWhenBuy, hideWhenBuy);
    }
}

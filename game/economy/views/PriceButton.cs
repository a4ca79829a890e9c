namespace UI;

/// <summary>A button with its text above its price. When the player is short it is grey, but a tap may still offer an exchange.</summary>
public sealed class PriceButton : Button
{
    readonly PriceDataView price;

    public PriceButton(Tone tone, string? key = null) : base(Skin.Button(tone)) =>
        this.High(key == null ? 124 : 152).Pad(new(36, 8, 36, 21)).Column(align: Center).With(
            key == null ? null : new Text(Skin.Label.On(tone), key),
            price = new((key == null ? Skin.Heading : Skin.Label).On(tone)) { PayButton = this });

    public void Setup(IPriceData cost) => price.Setup(cost);
    public void Setup(IPriceElement cost) => price.Setup(new PriceData(cost.Res, cost.Count));
}

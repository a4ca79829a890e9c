namespace UI.Roulettes;

/// <summary>Buys one draw or several. Its caption stands above the price. It can be tapped even if the player can't pay.</summary>
public sealed class RollButton : Element
{
    readonly PriceDataView price;
    readonly Badge poi = new();

    public RollButton(Tone tone, string key = "wheel_spin")
    {
        Button = new Button(Skin.Button(tone));
        price = new(Skin.Label.On(tone)) { PayButton = Button };
        Caption = new Text(Skin.Heading.On(tone), key).Wide(Full);
        this.Size(360, 152).With(Button.Fill().Pad(new(24, 8, 24, 21)).Column(align: Center).With(Caption, price), poi);
    }

    public Button Button { get; }
    public Text Caption { get; }
    public bool Marked { set => poi.Mark = value ? "!" : null; }

    /// <summary>Null for a draw that costs nothing.</summary>
    public IPriceElement? Price
    {
        set
        {
            price.Active = value != null;
            if (value != null) price.Setup(new PriceData(value.Res, value.Count));
        }
    }
}

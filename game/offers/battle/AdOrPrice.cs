namespace UI.EpisodeOffers;

/// <summary>The two ways to pay in a battle. No counters are to be seen there, so the price says how much the player has.</summary>
public sealed class AdOrPrice : Element
{
    [Inject] readonly GameResourcesModule resources = null!;
    readonly PriceElementView priceView = new(Skin.Heading.On(Tone.Green));

    public AdOrPrice() => this.Pad(new(0, 12, 0, 0)).Column(gap: 24)
        .With(Ad.Size(560, 132), BuyButton.Size(560, 124).With(priceView.At(Center, 0, 6)));

    public AdvertisementContainer Ad { get; } = new(Tone.Gold);
    public Button BuyButton { get; } = new(Skin.Button(Tone.Green));
    public PriceData.PriceElement? Price { get; set; }

    protected override void Awake() => Listen<GameResourceCountChanged>(_ => RefreshSoon());

    protected override void Refresh()
    {
        if (Price is not { } price) return;
        priceView.Setup(price.res, resources.Count(price.res), (int)price.count);
        BuyButton.IsFaint = !resources.Has(price);
    }
}

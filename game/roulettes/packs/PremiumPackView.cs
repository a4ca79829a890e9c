namespace UI.Roulettes;

/// <summary>A machine of chance on its shelf in the shop: its picture, what one go costs now, and the way to its window.</summary>
public sealed class PremiumPackView : Element
{
    readonly IShopShelf shelf;
    readonly RollButton openButton;

    public PremiumPackView(IShopShelf shelf, string picture, OfferColor color, string teaserKey, string buttonKey)
    {
        this.shelf = shelf;
        this.Size(1000, 400).With(
            new OfferStage(400, color).Holding(Icon(picture, 330).At(Left, 50)),
            Column(gap: 20).Wide(540).At(Right, 40).With(
                new Text(Skin.Label with { Wrap = true }, teaserKey).Wide(Full),
                openButton = new(Tone.Green, buttonKey)));
        openButton.Button.Clicked = () => Opened?.Invoke();
    }

    public required Func<IPriceElement> Price { get; init; }
    public required Action Opened { get; init; }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<WindowClosed>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        openButton.Price = Price();
        openButton.Marked = shelf.WantsAttention;
    }
}

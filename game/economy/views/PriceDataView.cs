using Data.GameResources;
using Meta.GameResources;

namespace UI;

/// <summary>A whole price, side by side. It keeps up with what the player has.</summary>
public sealed class PriceDataView : Element
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly List<PriceElementView> views = [];
    readonly TextStyle letters;
    IPriceData price = new PriceData();

    public PriceDataView(TextStyle letters)
    {
        this.letters = letters;
        this.Row(gap: 22);
    }

    /// <summary>"3/5" instead of "5".</summary>
    public bool ShowsOwned { get; init; }

    public void Setup(IPriceData price)
    {
        this.price = price;
        RefreshSoon();
    }

    protected override void Awake() => Listen<GameResourceCountChanged>(_ => RefreshSoon());

    protected override void Refresh()
    {
        while (views.Count < price.Price.Count) views.Add(Add(new PriceElementView(letters)));
        foreach (var (i, view) in views.Index())
        {
            if (price.Price.ElementAtOrDefault(i) is not { Count: > 0 } element) view.Active = false;
            else if (ShowsOwned) view.Setup(element.Res, resources.Count(element.Res), (int)element.Count);
            else view.Setup(element, resources.Count(element.Res) >= price.Total(element.Res));
        }
    }
}

/// <summary>A button with what it does above what that costs. It can be tapped when the player is short: he may be offered an exchange.</summary>
public sealed class PriceButton : Button
{
    readonly PriceDataView price;

    public PriceButton(Tone tone, string? key = null) : base(Skin.Button(tone)) =>
        this.High(key == null ? 124 : 152).Pad(new(36, 8, 36, 21)).Column(align: Center).With(
            key == null ? null : new Text(Skin.Label.On(tone), key),
            price = new((key == null ? Skin.Heading : Skin.Label).On(tone)));

    public void Setup(IPriceData cost) => price.Setup(cost);
    public void Setup(IPriceElement cost) => price.Setup(new PriceData(cost.Res, cost.Count));
}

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

    /// <summary>The button that pays it: faint while the player is short, and a tap then shakes the price.</summary>
    public Button? PayButton
    {
        get;
        set
        {
            field = value;
            value?.Pays = true;
        }
    }

    public void Setup(IPriceData price)
    {
        this.price = price;
        RefreshSoon();
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<Tapped>(tap => { if (tap.Element == PayButton && PayButton is { IsFaint: true, Interactable: true }) this.Shake(); });
    }

    /// <summary>A hidden price must not leave its button grey.</summary>
    protected override void OnDisable() => PayButton?.IsFaint = false;

    protected override void Refresh()
    {
        while (views.Count < price.Price.Count) views.Add(Add(new PriceElementView(letters) { splitByColors = ShowsOwned }));
        foreach (var (i, view) in views.Index())
        {
            if (price.Price.ElementAtOrDefault(i) is not { Count: > 0 } element) view.Active = false;
            else if (ShowsOwned) view.Setup(element, resources.Count(element.Res), Has(element));
            else view.Setup(element, Has(element));
        }
        PayButton?.IsFaint = !resources.Has(price);
    }

    bool Has(IPriceElement element) => resources.Count(element.Res) >= price.Total(element.Res);
}

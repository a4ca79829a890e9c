namespace UI.Episodes;

/// <summary>On a gold button: what an entry costs, in red when the player lacks it. A free one shows nothing.</summary>
public sealed class EnterCostView : Element
{
    [Inject] readonly GameResourcesModule resources = null!;

    readonly PriceElementView price;
    IPriceElement? cost;

    public EnterCostView(TextStyle letters) => this.With(price = new(letters.On(Tone.Gold)));

    /// <summary>The button that starts the fight: faint while the player is short.</summary>
    public Button? PayButton { get; set; }

    public void Show(IPriceElement? cost)
    {
        this.cost = cost;
        Active = cost != null;
        RefreshSoon();
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<GameResourceTaken>(_ => RefreshSoon());
    }

    protected override void OnDisable() => PayButton?.IsFaint = false;

    protected override void Refresh()
    {
        if (cost == null) return;
        bool isEnough = resources.Has(cost);
        price.Setup(cost, isEnough);
        PayButton?.IsFaint = !isEnough;
    }
}

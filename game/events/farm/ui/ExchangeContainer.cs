/*
 * Lets the player swap one vegetable for another. A tap on either side opens the inventory window
 * in sell or buy mode, and the choice made there is saved in the farm module. The container keeps
 * no deal of its own: Refresh reads it from GetExchangeInfo after a change of the traders or of a
 * resource count.
 */
namespace UI.Farm;

/// <summary>Exchanges some of one vegetable for some of another.</summary>
public sealed class ExchangeContainer : Box
{
    [Inject] readonly FarmModule farm = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly PartExchangeView firstPartExchangeView = new("farm_give"), secondPartExchangeView = new("farm_get");
    readonly Button exchangeBtn = Button(Tone.Green, "farm_swap").Size(290, 112);

    public ExchangeContainer() : base(Skin.Well) => this.Size(Full, 164).Pad((20, 0)).Row(gap: 14).With(
        firstPartExchangeView, Icon("page_next", 56), secondPartExchangeView, Space(), exchangeBtn);

    protected override void Awake()
    {
        firstPartExchangeView.Clicked = () => Choose(InventoryMode.SellMode);
        secondPartExchangeView.Clicked = () => Choose(InventoryMode.BuyMode);
        exchangeBtn.Clicked = Exchange;
        Listen<OnTradersUpdated>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        var deal = farm.GetExchangeInfo();
        firstPartExchangeView.Setup(deal.Give, deal.GiveCount);
        // A count of 0 passes null, so this side falls back to its placeholder even if a vegetable
        // is chosen.
        secondPartExchangeView.Setup(deal.ReceiveCount > 0 ? deal.Receive : null, deal.ReceiveCount);
        // What to give has to be chosen first; until then this side cannot be used.
        secondPartExchangeView.Interactable = deal.Give != null;
        exchangeBtn.Interactable = farm.CanExchange;
    }

    void Choose(InventoryMode mode) => windows.Show<FarmInventoryWindow>(w => w.SetParameters(mode));

    void Exchange()
    {
        // A refused exchange ends here, without the sound or the punch.
        if (!farm.TryExchange()) return;
        sounds.Play("Harvest_Snd");
        secondPartExchangeView.Punch();
    }
}

/// <summary>One side of the exchange; a tap chooses its vegetable.</summary>
public sealed class PartExchangeView : Button
{
    readonly SimpleResourceView chosen = new(88, Skin.Heading);
    readonly Element placeHolder;

    public PartExchangeView(string key) : base(Skin.Card) => this.Size(250, 124).Pad(new(12, 0, 12, 9)).With(
        placeHolder = Row(gap: 8).With(Icon("plus", 52), Label(key).Wide(150)),
        chosen);

    /// <summary>
    /// Shows either the placeholder or the vegetable, never both; for null the count is ignored.
    /// </summary>
    public void Setup(Vegetable? vegetable, int count)
    {
        placeHolder.Active = vegetable == null;
        chosen.Active = vegetable != null;
        // A count of 3 reads "3" and 0 reads "?". Only the giving side can show "?", as the other
        // gets null at 0.
        if (vegetable != null) chosen.Setup(vegetable.Resource.Icon, count > 0 ? $"{count}" : "?");
    }
}

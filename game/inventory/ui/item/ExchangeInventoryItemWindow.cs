/*
 * Lets the player pick what an owned item turns into and pay for the swap. SetParameters has to
 * come before the window is shown, because OnShow asks for candidates by the item's Id and grade.
 * A selection is stored in `chosen`, and Refresh draws the preview, texts and price from it.
 * Exchange leaves the swap itself to the item's progression module.
 */
namespace UI.Inventory;

/// <summary>Swaps a weapon or gadget for another of the same grade, at a price.</summary>
public sealed class ExchangeInventoryItemWindow : PanelWindow
{
    [Inject] readonly CanUpgradeHelper upgrades = null!;
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly GameResourceInventoryElement given, taken;
    readonly Rows<ResourceData, ExchangeItemView> views;
    readonly Rows<GradeInfoText.Line, GradeInfoText> gradeTexts = new();
    readonly Text nameText, descText;
    readonly PriceButton exchangeButton;
    ResourceData item;
    /// <summary>
    /// Null until OnSelected first runs; Refresh draws nothing before that.
    /// </summary>
    InventoryItemConfigBase? chosen;

    public ExchangeInventoryItemWindow()
    {
        views = new(view => view.Clicked = () => OnSelected((InventoryItemConfigBase)view.Item.resource));
        Frame("exchange_item_title", width: 980).Column(20).With(
            Row(gap: 24).With(given = new(210), Icon("swap", 110), taken = new(210)),
            Well().Wide(Full).Pad(22).With(views.Grid(5, 14)),
            nameText = Heading().Wide(Full),
            descText = Body().Size(Full, 90),
            gradeTexts.Wide(Full).Column(8),
            exchangeButton = new PriceButton(Tone.Gold, "exchange_item").Wide(440));
    }

    /// <summary>
    /// Needs an item with inventory data and a kind that has a progression, as neither null is
    /// handled.
    /// </summary>
    ItemProgressionModule Progression => upgrades.ProgressionOf(item.inventoryData!.ItemData)!;

    public void SetParameters(ResourceData owned) => item = owned;

    protected override void Awake()
    {
        exchangeButton.Clicked = Exchange;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        CloseOnTapBeside();
    }

    protected override void HandleEnterKey()
    {
        // The button is hidden while the choice has no price, and then Enter does nothing.
        if (exchangeButton.Active) exchangeButton.Click();
    }

    protected override void OnShow()
    {
        var candidates = Progression.GetExchangeCandidates(item.Id);
        given.Show(item);
        views.Show(candidates.ConvertAll(kind => GameResourceInventoryElement.Sample(kind, item.Grade)));
        // With nothing to swap for, the window closes at once. Otherwise the first candidate is
        // preselected, so that Refresh has something to draw.
        if (candidates.Count == 0) Close();
        else OnSelected(candidates[0]);
    }

    protected override void Refresh()
    {
        if (chosen == null) return;
        foreach (var view in views.Cells) view.SetSelected(view.Item.resource == chosen);
        taken.Show(GameResourceInventoryElement.Sample(chosen, item.Grade));
        nameText.Say(chosen.TitleLocalizationKey);
        descText.Say(chosen.DescLocalizationKey);
        gradeTexts.Show(GradeInfoText.LinesOf(chosen, item.Grade, texts));

        // Asked again for each choice, because it depends on the candidate as well as the grade. A
        // null price means that this candidate cannot be bought, so the button goes.
        var price = Progression.GetExchangePrice(chosen.Id, item.Grade);
        exchangeButton.Active = price != null;
        if (price != null) exchangeButton.Setup(price);
    }

    void OnSelected(InventoryItemConfigBase candidate)
    {
        chosen = candidate;
        taken.Pop();
        RefreshSoon();
    }

    void Exchange()
    {
        if (!Progression.TryExchange(item.Guid, chosen!))
        {
            // The window stays open after a refusal, so another candidate can still be chosen.
            windows.ShowHint("NoExchangeResHintWindow_desc");
            return;
        }
        sounds.Play("Merge_Snd");
        Close();
    }
}

/// <summary>Something that the item could become.</summary>
public sealed class ExchangeItemView : GameResourceInventoryElement
{
    readonly Picture tick;

    public ExchangeItemView() : base(160) => this.With(tick = Icon("check", 70).At(BottomRight, -10, -6));

    public void SetSelected(bool selected) => tick.Active = selected;
}

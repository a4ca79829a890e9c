/*
 * Lists the vegetables with the counts owned, and in sell or buy mode lets one be chosen for the
 * exchange. SetParameters must set the mode before OnShow, which builds the title and all shelves
 * from it. A tap on a card saves the choice in the farm module and closes the window.
 */
namespace UI.Farm;

/// <summary>The basket: all vegetables, to look at or to choose one for the exchange.</summary>
public sealed class FarmInventoryWindow : PanelWindow
{
    const float MostHeight = 1300;

    /// <summary>
    /// InventoryMode, cast to int, is the index here, so the order must match the enum's values.
    /// </summary>
    static readonly string[] titleKeys = ["farm_basket", "farm_choose_give", "farm_choose_get"];

    [Inject] readonly FarmModule farm = null!;

    readonly Element shelves = Column(gap: 20);
    InventoryMode mode;

    public FarmInventoryWindow() => Frame(titleKeys[0], width: 900).With(new Overflow(shelves.Wide(Full), MostHeight).Wide(Full));

    public void SetParameters(InventoryMode inventoryMode) => mode = inventoryMode;

    protected override void Awake() => CloseOnTapBeside();

    protected override void Update(float dt)
    {
        if (!farm.IsOpen) Close();
    }

    protected override void OnShow()
    {
        Caption.Say(titleKeys[(int)mode]);
        // The array is a copy, so destroying a child does not disturb the loop.
        foreach (var old in shelves.Children.ToArray()) old.Destroy();
        foreach (var row in farm.GetVegetablesInfo().Chunk(FarmConfig.VegetablesInRow))
        {
            var views = row.Select(
                one => new InventoryVegetableView(one.Vegetable, one.Count, CanChoose(one.Vegetable, one.Count), OnChosen));
            var price = mode == InventoryMode.None ? null : Number().Colored(Skin.Highlight);
            shelves.Add(Well().Wide(Full).Pad(20).Column(gap: 12).With(price, Row(gap: 20).With([.. views])));
            // The price comes from the row's first vegetable alone, so those that share a row must
            // share their costs too.
            price?.Say(mode == InventoryMode.SellMode ? "farm_worth" : "farm_costs", GetExchangeCount(row[0].Vegetable));
        }
    }

    int GetExchangeCount(Vegetable vegetable) => mode == InventoryMode.SellMode ? vegetable.SellCost : vegetable.BuyCost;

    /// <summary>Null when nothing is being chosen.</summary>
    bool? CanChoose(Vegetable vegetable, int owned) => mode switch
    {
        InventoryMode.SellMode => owned > 0 && farm.GetExchangeInfo().Receive != vegetable,
        InventoryMode.BuyMode => farm.GetExchangeInfo().Give != vegetable,
        _ => null,
    };

    void OnChosen(Vegetable vegetable)
    {
        // In sell mode this sets what is given, in buy mode what is received.
        farm.SaveExchange(vegetable, mode);
        Close();
    }
}

public sealed class InventoryVegetableView : Button
{
    public InventoryVegetableView(Vegetable vegetable, int owned, bool? canChoose, Action<Vegetable> chosen) : base(Skin.Card)
    {
        Vegetable = vegetable;
        // Null and false differ: null leaves the card interactable but not touchable, so it is
        // only to look at, while false leaves it touchable but not interactable.
        Interactable = canChoose != false;
        Touchable = canChoose != null;
        Clicked = () => chosen(vegetable);
        this.Size(244, 270).Pad(new(12, 8, 12, 17)).Column(align: Center).With(
            Icon(vegetable.Resource.Icon, 140).Do(picture => picture.StaysColored = true),
            Small(vegetable.Resource.TitleLocalizationKey).Wide(Full),
            Heading().Do(count => count.Value = $"{owned}"));
    }

    public Vegetable Vegetable { get; }
}

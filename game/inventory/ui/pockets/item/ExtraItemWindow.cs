/*
 * Shows one lucky thing and lets the player star it, wear it, take it off or take it apart.
 * SetParameters supplies a ShowData, from which the base class gets the kind, grade and effects
 * during Refresh. The arrows replace it with a copy that holds the neighbour's data. The buttons
 * act on the current Guid, and then either refresh or close the window. Two small popups explain
 * why an action is refused.
 */
namespace UI.Inventory;

/// <summary>One lucky thing of the player's: to wear, to protect with a star, or to take apart.</summary>
public sealed class ExtraItemWindow : ExtraItemWindowBase
{
    /// <summary>With an empty Guid, `data` is not a thing that the player has, but a kind of thing. No properties are shown then.</summary>
    public sealed record ShowData(IRewardCellData data)
    {
        /// <summary>
        /// Decides whether the equip button is there at all. Whether it is grey depends on
        /// CanShowEquipButton.
        /// </summary>
        public bool canEquip { get; init; }
        public Action? closeCallback { get; init; }

        /// <summary>The list that the arrows walk. What is no lucky thing is passed over.</summary>
        public Func<IReadOnlyList<IRewardCellData>>? extraItemsAction { get; init; }
        /// <summary>
        /// Passed on when the thing is taken apart. ExtraItemRewardsWindow sets it and adds the
        /// resulting rewards to its own list.
        /// </summary>
        public bool disassembleRewardsClaimSilence { get; init; }
    }

    [Inject] readonly ExtraItemModule pockets = null!;
    [Inject] readonly ExtraItemsRandomStatsModule stats = null!;
    [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button starBtn, equipBtn, takeOffBtn, disassembleBtn;
    readonly Picture star;
    /// <summary>
    /// Null until SetParameters is called, which must happen before the first Refresh, as the
    /// properties below read it.
    /// </summary>
    ShowData shown = null!;

    public ExtraItemWindow()
    {
        // Header and Buttons can be filled here because the base constructor has already run.
        Header.With(starBtn = new Button(Skin.Chip with { Radius = 30 }).Size(104).At(TopRight, 16, 16).With(star = Icon("star", 72)));
        Buttons.With(
            equipBtn = Button(Tone.Green, "item_equip", letters: Skin.Heading).Size(400, 132),
            takeOffBtn = Button(Tone.Blue, "lucky_take_off").Size(400, 132),
            disassembleBtn = Button(Tone.Red, "disassemble_title", "scissors").Size(440, 132));
    }

    protected override ExtraItemObject Kind => (ExtraItemObject)shown.data.Resource;
    protected override Grade Grade => shown.data.Grade;

    protected override IEnumerable<ExtraItemDesc.Effect> Effects =>
        IsOwned ? stats.GetPropertyData(Guid, Grade, Kind).Select(own => Describe(own.Property, own.Stacks)) : [];

    Guid Guid => shown.data.Guid;
    /// <summary>
    /// Looked up on each call, so it turns false once the player no longer has the thing.
    /// </summary>
    bool IsOwned => equipment.Find(Guid) != null;
    bool CanShowEquipButton => pockets.CanEquipToAnySlots(Grade) && equipment.IsEquipmentUnlocked(Kind.EquipType);

    public void SetParameters(ShowData data) => shown = data;

    protected override void Awake()
    {
        // Binds the arrows and the refresh on changed resources, which would not work without this
        // call.
        base.Awake();
        starBtn.Clicked = ToggleStar;
        equipBtn.Clicked = EquipItem;
        takeOffBtn.Clicked = TakeOff;
        disassembleBtn.Clicked = Disassemble;
    }

    protected override void Refresh()
    {
        base.Refresh();
        starBtn.Active = IsOwned;
        star.Grey = !equipment.IsStarred(Guid);
        equipBtn.Active = shown.canEquip;
        // Grey but not disabled: a click still reaches EquipItem, which then shows the hint about
        // pockets.
        equipBtn.Grey = !CanShowEquipButton;
        takeOffBtn.Active = equipment.IsEquipped(Guid, out _, out _);
        disassembleBtn.Interactable = crafts.CanDisassemble(Guid);
    }

    protected override void HandleEnterKey()
    {
        if (equipBtn.Active) equipBtn.Click();
        else base.HandleEnterKey();
    }

    protected override void OnClose()
    {
        shown.closeCallback?.Invoke();
        pockets.InvokeOnExtraItemModuleUpdated();
    }

    protected override bool HasNeighbour(int step) => Neighbour(step) != null;
    /// <summary>
    /// The copy keeps the callbacks and flags and changes only the data. The caller checks
    /// HasNeighbour first, so the neighbour is not null.
    /// </summary>
    protected override void MoveToNeighbour(int step) => shown = shown with { data = Neighbour(step)! };

    IRewardCellData? Neighbour(int step)
    {
        // The list is asked for on each call, so the arrows follow it when things are taken apart.
        // Without a list there are no neighbours.
        List<IRewardCellData> things = [.. shown.extraItemsAction?.Invoke().Where(cell => cell.Resource is ExtraItemObject) ?? []];
        int place = things.FindIndex(cell => cell.Guid == Guid);
        // Without the check, a missing thing at -1 would get the first one as its right neighbour.
        // Steps past either end give null: from place 2 of three, step 1 looks for place 3.
        return place < 0 ? null : things.ElementAtOrDefault(place + step);
    }

    void ToggleStar()
    {
        // A false result is taken to mean that the star was there already, so the tap removes it.
        if (!equipment.AddToStarred(Guid)) equipment.RemoveFromStarred(Guid);
        star.Punch();
        RefreshSoon();
    }

    void EquipItem()
    {
        if (!CanShowEquipButton)
        {
            windows.Show<ExtraItemNoSlotsHintWindow>();
            return;
        }
        Close();
        // `shown` is still set after Close. If there is no inventory window, nothing more happens.
        windows.Get<ExtraInventoryWindow>()?.SetEquipChooseState(shown.data);
    }

    void TakeOff()
    {
        if (equipment.IsEquipped(Guid, out var slot, out _)) equipment.UnEquip(slot);
        Close();
    }

    void Disassemble()
    {
        Close();
        // Runs after Close, so the close callback has been invoked by the time the thing is taken
        // apart.
        crafts.Disassemble([shown.data], shown.disassembleRewardsClaimSilence);
    }
}

/// <summary>No pocket takes a thing of that grade yet.</summary>
public sealed class ExtraItemNoSlotsHintWindow : TemporaryPopupWindow
{
    public ExtraItemNoSlotsHintWindow() => SetParameters("lucky_no_pocket");
}

/// <summary>Why a thing with a star cannot be picked.</summary>
public sealed class StarredExtraItemHintWindow : TemporaryPopupWindow
{
    public StarredExtraItemHintWindow() => SetParameters("lucky_starred");
}

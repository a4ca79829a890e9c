/*
 * Joins three parts: MergeSelection knows what is laid out, MergeStock tells what can merge, and
 * MergeSystemModule does the merging. A tap on a cell goes to SetForMerge, which updates the bench
 * at once and asks for a refresh of the grid. Refresh then asks GetElementState for each listed
 * item and sorts by the answer. When items or the tab change, StartOver drops both the selection
 * and the stock.
 */
namespace UI.Inventory;

/// <summary>The Glue Bench: the player lays out an item and its partners, sees what they would become, and merges them.</summary>
public sealed partial class MergeWindow : GearScreen, IElementStateDefinable
{
    [Inject] readonly MergeSystemModule merging = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly GlobalGradeSettings grades = null!;
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>
    /// Made in Awake, since it needs the injected grade settings.
    /// </summary>
    MergeSelection selection = null!;
    MergeStock? stock;

    /// <summary>What to tap next for a merge: an item to lay out, a worn one first, and in the end the button.</summary>
    public Element? NextToTap => selection.IsComplete ? mergeBtn : grid.FindAll<GameResourceMergeElement>()
        .Where(cell => cell.ActiveInTree
            && (cell.State == ElementState.ActiveForMerge || (selection.Main != null && cell.State == ElementState.ActiveNoMerge)))
        .MaxBy(cell => cell.Item.equipped);

    /// <summary>
    /// Made on first use and shared by the state checks that follow, until StartOver sets it to
    /// null. Whoever changes what the player owns must get StartOver called, or the states are
    /// judged on old stock.
    /// </summary>
    MergeStock Stock => stock ??= merging.CreateStock();

    public ElementState GetElementState(ResourceData item) => selection.GetElementState(item, Stock);

    protected override void Awake()
    {
        selection = new(grades);
        Listen<GameResourceCountChanged>(change => { if (change.Resource is IUnStackableItem) StartOver(); });
        tabs.Changed = StartOver;
        // Each handler keeps its own index. Place 0 empties the whole bench, places 1 and 2 free
        // one partner. A pale wanted picture does not react, because a slot calls OnClick only
        // while it holds an item.
        foreach (var (place, slot) in places.Index()) slot.OnClick = () => ClearMerge(place);
        mergeBtn.Clicked = Merge;
        mergeAllBtn.Clicked = MergeAll;
    }

    /// <summary>
    /// The save is started but not awaited, so closing does not wait for it.
    /// </summary>
    protected override void OnClose() => _ = saves.Save();

    protected override void Refresh()
    {
        ShowBench();
        // This order holds within one state: UpdateContents sorts by ElementState afterwards, and
        // that sort is stable. A worn item thus leads its state group but not the whole grid. The
        // Id comes last, compared ordinally, so that the order does not depend on the language.
        ResourceData[] items =
        [
            .. equipment.GetAllItems()
                .Where(row => row.resource is IWithEquipTypeDef item && tabs.Lists(item.EquipType))
                .OrderByDescending(row => row.equipped)
                .ThenByDescending(row => row.Grade.GetIndex())
                .ThenBy(row => ((IWithEquipTypeDef)row.resource).EquipType)
                .ThenBy(row => row.Id, StringComparer.Ordinal),
        ];
        grid.Offset = 0;
        grid.UpdateContents(items, this, orderByState: true);
        EmptyHint.Active = items.Length == 0;
        EmptyHint.Say("gear_empty");
        // Uses the same tab filter as MergeAll, so the button and its mark follow the chosen tab.
        mergeAllBtn.Interactable = merging.HasAnyToMerge(
            (item, kind) => MergeSystemModule.MergesInBulk(item) && tabs.Lists(kind.EquipType), Stock);
        mergeAllPoi.Mark = mergeAllBtn.Interactable ? "!" : null;
        mergeBtn.Interactable = selection.IsComplete;
    }

    /// <summary>
    /// Called by Refresh and also directly by SetForMerge, so that a placed item is visible before
    /// the grid is sorted again.
    /// </summary>
    void ShowBench()
    {
        infoDefault.Active = selection.Main == null;
        gains.Active = !infoDefault.Active;
        // Hidden with a rule for one partner, and also on an empty bench, where Partners has no
        // entries.
        places[2].Active = selection.Partners.Count > 1;
        if (selection is not { Main: { } main, Rule: { } rule })
        {
            foreach (var slot in places.Append(resultSlot)) slot.Clear();
            descText.Say("bench_pick");
            return;
        }
        var item = (InventoryItemConfigBase)main.resource;
        places[0].Show(main);
        // Partner i lies on places[i + 1]. A free place shows what the rule wants instead, so with
        // two partners and one chosen, one cell is solid and the other pale.
        foreach (var (i, partner) in selection.Partners.Index())
            if (partner is { } chosen) places[i + 1].Show(chosen);
            else places[i + 1].ShowWanted(main, rule);
        resultSlot.Show(GameResourceInventoryElement.Sample(item, main.Grade.Increase(item.EquipType)));
        gains.Show(item, main.Grade);
        if (selection.IsComplete) descText.Say("bench_ready");
        else descText.Say("bench_needs", rule.ItemsCount, texts.Localize(rule.GetLowerItemsGrade(item.EquipType).GetLocalizationKey()),
            texts.Localize(rule.OnlySameItem ? item.TitleLocalizationKey : $"EquipType_{item.EquipType}"));
    }

    /// <summary>
    /// A tap on an item that is selected, blocked or locked returns null and is ignored. ShowBench
    /// must run before the flight, since it puts the item into the place that is animated.
    /// RefreshSoon comes last, because sorting the grid can move the cell whose position starts the
    /// flight.
    /// </summary>
    void SetForMerge(GameResourceMergeElement cell)
    {
        if (selection.SetForMerge(cell.Item, Stock) is not { } place) return;
        ShowBench();
        places[place].AnimateItemFrom(cell.CanvasPosition);
        sounds.Play("BenchPlace_Snd");
        if (place == 0) resultSlot.Pop();
        if (selection.IsComplete) mergeBtn.Punch(0.12f);
        RefreshSoon();
    }

    /// <summary>
    /// Keeps the stock, because taking an item off the bench does not change what is owned.
    /// </summary>
    void ClearMerge(int place)
    {
        selection.ClearMerge(place);
        RefreshSoon();
    }

    /// <summary>Clears the bench when the items or the tab have changed.</summary>
    void StartOver()
    {
        stock = null;
        ClearMerge(0);
    }
}

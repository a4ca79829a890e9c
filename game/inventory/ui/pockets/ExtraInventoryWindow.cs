/*
 * Runs the pockets window: Refresh redraws the key bar, the pockets and the item list from the
 * game modules, and module events, sort tabs and filters all ask for it through RefreshSoon.
 * SetEquipChooseState starts a pick, in which a tap on a pocket goes to OnEquipped and a tap on
 * the dimmer or the back button ends it. A step being shown suspends Refresh through inputBlock.
 * Closing ends that show and marks the player's lucky things as seen.
 */
namespace UI.Inventory;

public enum ExtraItemSortType { All = 0, New = 1, Starred = 2 }

/// <summary>The six pockets above all the lucky things that are in none, with the bar of keys that pays for their next step.</summary>
public sealed partial class ExtraInventoryWindow : PocketsScreen
{
    [Inject] readonly ExtraItemModule pockets = null!;
    [Inject] readonly ExtraItemSetsModule sets = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly UnSeenResourcesModule unseen = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>
    /// The rows of the last Refresh, in the order shown. The item window gets GetSortedItems as a
    /// function, so each call returns the list as it is by then.
    /// </summary>
    ResourceData[] content = [];
    ExtraItemSortType currentSortType;
    /// <summary>
    /// Set only while the player is picking a pocket; null means that taps on pockets have their
    /// usual effect.
    /// </summary>
    IRewardCellData? itemToEquip;

    public IReadOnlyList<IRewardCellData> GetSortedItems() => [.. content.Cast<IRewardCellData>()];

    /// <summary>The player is to pick the pocket for it. Those that cannot take it are greyed.</summary>
    public void SetEquipChooseState(IRewardCellData item)
    {
        itemToEquip = item;
        blockForSelect.Active = true;
        // Starts from clear each time, since the last pick left the dimmer at full alpha.
        blockForSelect.Alpha = 0;
        blockForSelect.FadeTo(1, 0.2f);
        foreach (var slot in equipSlots) slot.UpdateAnimateFadeState(item.Grade);
    }

    /// <summary>
    /// The type chooses which items are listed, through IsListed; the order in Refresh is the same
    /// for all types.
    /// </summary>
    public void Sort(ExtraItemSortType type)
    {
        currentSortType = type;
        ShowFromTop();
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<EquipmentChanged>(_ => RefreshSoon());
        Listen<ExtraItemModuleUpdated>(_ => RefreshSoon());
        foreach (var slot in equipSlots) slot.OnEquipped = OnEquipped;
        filtersBtn.Clicked = () => filtersPanel.ShowFilters(ShowFromTop);
        synergyBtn.Clicked = ShowSets;
        blockForSelect.Clicked = EndChoosing;
        upgradeBtn.Clicked = UpgradeSlots;
        upgradeBtn.Add(new ScaleAnimation(1, 1.05f, 0.8f));
    }

    protected override void OnShow()
    {
        foreach (var slot in equipSlots) slot.TryAnimateNextUpgradeLine();
    }

    protected override void HandleBackButton()
    {
        // Back undoes the topmost thing first: filters, then sets, then the pick, and only then
        // the screen. Leaving the filters this way applies them.
        if (filtersPanel.Active) filtersPanel.Apply();
        else if (synergyPanel.Active) synergyPanel.Hide();
        else if (itemToEquip != null) EndChoosing();
        else base.HandleBackButton();
    }

    protected override void OnClose()
    {
        // A show cut short by closing still has to lift the block and report its step.
        EndUpgrade();
        // Read from the resources and not from content, so that items hidden by a tab or filter
        // are marked too.
        unseen.MarkResourcesAsSeen(resources.GetAllUnStackableWithDataOf<ExtraItemObject>().Select(owned => owned.Item.Guid));
        might.UpdateMaxMight();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Lifts a block that is still held if the window goes without OnClose; the step is not
        // reported here.
        inputBlock?.Dispose();
    }

    protected override void Refresh()
    {
        if (inputBlock != null) return;      // the step is taken already, and is still to be revealed
        UpdateUpgradeButton();
        foreach (var slot in equipSlots) slot.Setup();
        synergySetText.Say("pockets_sets", sets.GetActiveSetCount());
        // With nothing chosen the mark is null, not "0".
        filtersPoi.Mark = filtersPanel.ChosenCount is > 0 and var chosen ? chosen.Prettify() : null;

        // Best grade first, then starred before unstarred, then Id from high to low. Ordinal
        // comparison keeps the order the same in every language; items equal in all three keep the
        // order they came in.
        content =
        [
            .. filtersPanel.FilterContent(resources.GetAllResources().Where(IsListed))
                .OrderByDescending(row => row.Grade.GetIndex())
                .ThenByDescending(row => equipment.IsStarred(row.Guid))
                .ThenByDescending(row => row.Id, StringComparer.Ordinal),
        ];
        grid.Show(content);
        EmptyHint.Active = content.Length == 0;
        // "None" is said only if neither tab nor filter narrowed the list; otherwise the player
        // may own items that did not match.
        EmptyHint.Say(currentSortType == ExtraItemSortType.All && filtersPanel.ChosenCount == 0 ? "pockets_none" : "pockets_no_match");
    }

    bool IsListed(ResourceData row) => row.resource is ExtraItemObject && currentSortType switch
    {
        ExtraItemSortType.New => row.isNew,
        ExtraItemSortType.Starred => equipment.IsStarred(row.Guid),
        _ => true,
    };

    void ShowFromTop()
    {
        grid.Offset = 0;
        RefreshSoon();
    }

    void ShowItem(ResourceData item) =>
        windows.Show<ExtraItemWindow>(w => w.SetParameters(new(item) { canEquip = true, extraItemsAction = GetSortedItems }));

    void ShowSets()
    {
        if (!synergyPanel.Show()) windows.ShowHint("pockets_no_sets");
    }

    bool OnEquipped(EquipType slot)
    {
        // False hands the tap back to the slot, which then opens its item or gives a hint, unless
        // it is greyed.
        if (itemToEquip is not { } item || !pockets.CanEquipToSlot(slot, item.Grade)) return false;
        // This clears itemToEquip, so the item is held in a local for the Equip below.
        EndChoosing();
        equipment.Equip(slot, item.Guid);
        return true;
    }

    void EndChoosing()
    {
        itemToEquip = null;
        blockForSelect.Active = false;
        foreach (var slot in equipSlots) slot.AnimateFade(false);
    }
}

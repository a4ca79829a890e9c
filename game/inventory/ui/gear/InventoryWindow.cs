/*
 * Shows the worn gear, the hero's stats and a sorted shelf of items, all read afresh from the
 * modules instead of being kept here. Awake wires up the events, and each of them only asks for a
 * refresh through RefreshSoon. Refresh then goes through the slots, the hero, the shelf, the
 * pockets and the section buttons. OnClose marks items as seen, updates the highest might and
 * saves.
 */
namespace UI.Inventory;

/// <summary>
/// The hero between her slots, with the health and might that she would take into battle, and the weapons and gadgets that she does
/// not wear.
/// </summary>
public sealed partial class InventoryWindow : GearScreen
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly UnSeenResourcesModule unseen = null!;
    [Inject] readonly PocketsDoor pocketsDoor = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly SavesManager saves = null!;

    /// <summary>
    /// False during the first Refresh, which sets it at its end, so the slots appear without
    /// animation at first and animate in later refreshes.
    /// </summary>
    bool shown;

    public Element MergeButton => mergeBtn;
    public Element HeroesButton => heroesBtn;

    /// <summary>
    /// Throws if no element of `slots` has that type; `extraSlots` is not searched.
    /// </summary>
    public Element PlaceOf(EquipType slot) => slots.First(place => place.EquipType == slot);

    /// <summary>The best item for that slot among those in sight on the shelf.</summary>
    public Element? SpareFor(EquipType slot) =>
        grid.FindAll<OwnedItemElement>()
            .Where(cell => cell.ActiveInTree && grid.Covers(cell.CanvasPosition) && slot.CanEquip(cell.Item.resource))
            .MaxBy(cell => cell.Item.Grade.GetIndex());

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<EquipmentChanged>(_ => RefreshSoon());
        Listen<DroneRemovedEvent>(_ => RefreshSoon());
        Listen<WindowClosed>(_ => RefreshSoon());
        Hold(skins.SubscribeChanges((in SkinChanged _) => RefreshSoon()));
        tabs.Changed = () =>
        {
            // The scroll position belongs to the previous tab's list, so it returns to the top
            // before the new list is shown.
            grid.Offset = 0;
            RefreshSoon();
        };
        foreach (var slot in slots) slot.TappedEmpty = type => tabs.Current = type;
        foreach (var slot in extraSlots) slot.OnEquipped = EnterPocketsIfEmpty;
        rays.Spin(6);
        pockets.Active = pocketsDoor.IsOpen;
        if (!pockets.Active) statChips.At(Bottom, 8, 56);
    }

    protected override void Refresh()
    {
        foreach (var slot in slots) slot.Setup(animate: shown);
        ShowHero();
        ShowItems();
        foreach (var slot in extraSlots) slot.Setup();
        foreach (var door in new[] { heroesBtn, pocketsBtn, mergeBtn }) door.UpdateButtonView();
        shown = true;
    }

    /// <summary>Opens the pockets when an empty one is tapped. A full one shows its lucky thing instead.</summary>
    bool EnterPocketsIfEmpty(EquipType pocket)
    {
        if (equipment.IsEquipped(pocket)) return false;
        pocketsDoor.Enter(this);
        return true;
    }

    void ShowHero()
    {
        ShowGrade(skins.GetCurrentSkin().Grade);
        portrait.Show(skins.GetCurrentSkin().InventoryPortraitOverride);
        // Disposed when the method ends, so its health has to be read here.
        using var preview = new HeroPreview(Scope).WithAllWeapons();
        hpText.Show(preview.MaxHealth);
        powerText.Show(might.GetCurrentMight().defaultMight);
    }

    void ShowItems()
    {
        // Highest grade first, then by slot type, then by Id in descending ordinal order, which
        // does not depend on the player's language. The cast in ThenBy cannot fail, because the
        // filter has let through only IWithEquipTypeDef resources.
        ResourceData[] content =
        [
            .. resources.GetAllResources()
                .Where(row => row.resource is IWithEquipTypeDef item && row.resource.ShowInInventory && tabs.Lists(item.EquipType))
                .OrderByDescending(row => row.Grade.GetIndex())
                .ThenBy(row => ((IWithEquipTypeDef)row.resource).EquipType)
                .ThenByDescending(row => row.Id, StringComparer.Ordinal),
        ];
        grid.Show(content);
        EmptyHint.Active = content.Length == 0;
        EmptyHint.Say("gear_empty");
    }

    protected override void OnClose()
    {
        // Taken from the resources and not from the shelf, so items under tabs that were not
        // opened count as seen too.
        Guid[] seen = [.. resources.GetAllUnStackableWithDataOf<InventoryItemConfigBase>().Select(owned => owned.Item.Guid)];
        if (seen.Length > 0) unseen.MarkResourcesAsSeen(seen);
        might.UpdateMaxMight();
        // Comes last, after the seen marks and the highest might are updated. Closing does not
        // wait for the save to finish.
        _ = saves.Save(sendToServer: true);
    }
}

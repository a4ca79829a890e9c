/*
 * Adds two marks and a tap to the levelled cell. The base Show sets Item and then calls OnShown,
 * which sets both marks anew, so a cell can be reused for another item.
 */
namespace UI.Inventory;

/// <summary>An item that the player owns. A tap opens its window; marks say that it is new, or worn and can be upgraded.</summary>
public sealed class OwnedItemElement : GameResourceInventoryElementWithLvl
{
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly UnSeenResourcesModule unseen = null!;
    [Inject] readonly CanUpgradeHelper upgrades = null!;

    readonly Badge newPoi;
    readonly Picture canUpgradePoi;

    public OwnedItemElement() : this(GridSize) { }

    public OwnedItemElement(float size) : base(size)
    {
        this.With(newPoi = new Badge(), canUpgradePoi = new Picture("item_up", 64).At(TopRight, -14, -10));
        canUpgradePoi.Add(new MoveNearAnimation(0, 12, 1));
        Clicked = ShowProgressionUI;
    }

    protected override void OnShown(ResourceData item)
    {
        // A worn item gets no new mark, even while its id is still listed as unseen; it can get
        // the upgrade arrow instead.
        newPoi.Mark = !item.equipped && unseen.Contains(item.Guid) ? "!" : null;
        canUpgradePoi.Active = item.equipped
            && upgrades.CanUpgrade(item.inventoryData!.ItemData, ((IWithEquipTypeDef)item.resource).EquipType);
    }

    void ShowProgressionUI()
    {
        // Gadgets are tested first: a gadget on the bench is cast to InventoryItemConfigBase too,
        // so the second test would open the weapon window for it.
        if (Item.resource is GadgetObject) windows.Show<GadgetUpgradeWindow>(w => w.SetParameters(Item, canEquip: !Item.equipped));
        else if (Item.resource is InventoryItemConfigBase)
            windows.Show<WeaponUpgradeWindow>(w => w.SetParameters(Item, canEquip: !Item.equipped));
    }
}

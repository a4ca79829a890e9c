/*
 * Opens the upgrade window for the worn main weapon and keeps the helper informed of new weapon
 * kinds. NoteWeapon reports a worn kind that is not yet seen, and Show later marks every new kind
 * as seen, not just the one it opens.
 */
namespace UI.Inventory;

/// <summary>The Anvil: it opens the weapon in the hero's hands, and says NEW when she carries a kind that has never lain on it.</summary>
public sealed class SimpleWeaponsProgressionEnterPoint : OpenFullScreenInteractionPointBase
{
    [Inject] readonly EquipmentModule equipmentModule = null!;
    [Inject] readonly SimpleWeaponProgressionNotificationHelper helper = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    protected override bool HasNew => helper.HasNewWeapons();

    protected override void Start()
    {
        Listen<EquipmentChanged>(_ => NoteWeapon());
        // Covers the weapon that is already worn at the start, without waiting for a change of
        // equipment.
        NoteWeapon();
    }

    protected override void Show()
    {
        // With no main weapon nothing opens, and the new kinds stay new.
        if (equipmentModule[EquipType.MainWeapon] is not { } worn) return;
        var kind = definitions.Get<InventoryItemConfigBase>(worn.ItemData.DefId);
        var row = new GameResourcesModule.ResourceData(kind, 1, inventoryData: worn) with { equipped = true };
        ui.Show<WeaponUpgradeWindow>(w => w.SetParameters(row, canEquip: false));
        StopPlayerMove();
        foreach (var weapon in definitions.GetAllOf<InventoryItemConfigBase>().Where(weapon => helper.WeaponIsNew(weapon.Id)))
            helper.OnWeaponSeen(weapon.Id);
    }

    void NoteWeapon()
    {
        if (equipmentModule[EquipType.MainWeapon]?.ItemData.DefId is { } id && !helper.WeaponIsSeen(id)) helper.OnNewWeaponAdded(id);
    }
}

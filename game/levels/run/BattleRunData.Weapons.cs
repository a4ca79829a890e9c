/*
 * Keeps weapon controllers by type in two dictionaries, those in use and those parked.
 * GetOrCreateController prefers the one in use, then the parked one, then builds a new one.
 * RemoveController takes one out of use and parks it unless hardDelete is set.
 */
namespace Levels;

// The run's special and ultimate weapons. One that makes way for a lent weapon is parked, and keeps its charges.
partial class BattleRunData
{
    readonly Dictionary<WeaponType, SpecialWeaponController> specialWeaponControllers = [], usedControllers = [];

    public bool TryGetController(WeaponType weaponType, out SpecialWeaponController controller) =>
        specialWeaponControllers.TryGetValue(weaponType, out controller!);

    public SpecialWeaponController? ParkedController(WeaponType weaponType) => usedControllers.GetValueOrDefault(weaponType);

    public SpecialWeaponController GetOrCreateController(
        WeaponType weaponType, Player player, SpecialWeaponConfig config, IInventoryData inventoryData, bool dontUseOld = false)
    {
        if (TryGetController(weaponType, out var controller)) return controller;
        // With dontUseOld the Remove is not reached, so a parked controller stays parked beside
        // the new one.
        if (dontUseOld || !usedControllers.Remove(weaponType, out var parked))
            return specialWeaponControllers[weaponType] = new(player, config, inventoryData, weaponType);
        parked.Active = true;
        // A parked controller is handed the current player, while the config and inventory data of
        // this call are ignored.
        parked.OnScopeChanged(player);
        return specialWeaponControllers[weaponType] = parked;
    }

    public void RemoveController(WeaponType weaponType, bool hardDelete)
    {
        if (!specialWeaponControllers.Remove(weaponType, out var controller)) return;
        controller.Active = false;
        if (!hardDelete) usedControllers[weaponType] = controller;
    }
}

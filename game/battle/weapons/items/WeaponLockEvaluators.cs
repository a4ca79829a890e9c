/*
 * Decides whether locks that depend on the hero's weapons are open, by comparing their conditions
 * with the worn main weapon or with the run's controllers for the special and ultimate weapon. The
 * evaluators keep no results: they read the current player or run at each check.
 */
namespace Battle;

sealed class ByMainWeaponLockEvaluator(Current<Player> player) : LockEvaluator<ByMainWeaponLock>
{
    public override bool ClosedOnError => true;

    // By id: the data of a higher grade is a stronger copy of the one that the lock names.
    protected override bool IsOpen(ByMainWeaponLock condition) => player.Value.WornMainWeapon is var weapon
        && (condition.availableTypes.Length == 0 || condition.availableTypes.Contains(weapon.WeaponType))
        && (condition.availableWeapons.Length == 0 || ContainsId(condition.availableWeapons, weapon.Id));

    static bool ContainsId(BaseWeaponCharacteristics[] weapons, string id)
    {
        foreach (var weapon in weapons) if (weapon.Id == id) return true;
        return false;
    }
}

sealed class BySpecialWeaponChargesCountLockEvaluator(Current<BattleRunData> run) : LockEvaluator<BySpecialWeaponChargesCountLock>
{
    /// <summary>
    /// Without a controller for that weapon the lock stays closed, even if it asks for 0 charges.
    /// </summary>
    protected override bool IsOpen(BySpecialWeaponChargesCountLock condition) =>
        run.Value.TryGetController(WeaponType.Special + (int)condition.WeaponType, out var controller)
        && controller.CurrentCharges == condition.ChargesCount;
}

sealed class EveryNSpecialWeaponShootLockEvaluator(Current<BattleRunData> run) : LockEvaluator<EveryNSpecialWeaponShootLock>
{
    protected override bool IsOpen(EveryNSpecialWeaponShootLock condition) =>
        run.Value.TryGetController(WeaponType.Special + (int)condition.TypeOfWeapon, out var controller)
        && controller.TotalShotsCount - condition.FirstShotNumber is var since and >= 0
        && (condition.EveryShotNumber == 0 ? since : since % condition.EveryShotNumber) == 0;
}

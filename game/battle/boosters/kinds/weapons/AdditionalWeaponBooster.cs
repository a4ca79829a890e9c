/*
 * Mounts an extra weapon on a unit and drives it until its time or shots run out. Reactivate only
 * counts the stack, refills the shots and marks the weapon as outdated. The next Tick that finds
 * no weapon, or an outdated idle one, calls Mount, which builds the weapon for the current
 * StackCount. Tick then passes MayFire on to the weapon, and Stop destroys it.
 */
namespace Battle;

/// <summary>Keeps the weapon for its stacks mounted on the carrier, and says when it may fire.</summary>
public sealed class AdditionalWeaponBooster(AdditionalWeaponBoosterData data, BoosterGrant grant)
    : TimedBooster<AdditionalWeaponBoosterData>(data, grant, data.time), IStackable
{
    Ref<AdditionalWeapon> mounted;
    /// <summary>
    /// Falls below zero when there is no limit, so it means something only together with HasShots.
    /// </summary>
    int shotsLeft;
    bool isOutdated, hasGadgets;

    public int StackCount { get; private set; }
    public bool HasShots => EffectData.maxShotsCount > 0;
    public Unit? Target => mounted.Get?.Target;

    bool MayFire => hasGadgets && (!EffectData.syncWithMainWeapon || Unit.IsInAttackState)
        && (string.IsNullOrEmpty(EffectData.worksWithWeaponsWithTag)
            || (Unit is Player
                && Unit.Parameters.MainWeaponCharacteristics?.WeaponTags.Contains(EffectData.worksWithWeaponsWithTag) == true));

    public override void Reactivate()
    {
        base.Reactivate();
        shotsLeft = EffectData.maxShotsCount;
        isOutdated = true;
        StackCount++;
    }

    public override bool Tick(float deltaTime)
    {
        // A stronger weapon waits until the old one has reloaded. While the carrier has no place for one, the time stands still.
        if (mounted.Get is null || (isOutdated && mounted.Get.IsIdle)) Mount();
        if (mounted.Get is not { } weapon) return base.Tick(0);
        if (!base.Tick(deltaTime)) return false;
        if (deltaTime > 0 && weapon.Tick(deltaTime, MayFire)) shotsLeft--;
        return !HasShots || shotsLeft > 0;
    }

    public override void Stop()
    {
        base.Stop();
        mounted.Get?.Destroy();
    }

    void Mount()
    {
        mounted.Get?.Destroy();
        Body? point = string.IsNullOrEmpty(EffectData.transformName)
            ? Unit.HitPoint : WeaponAttackBehaviour.FindPoint(Unit, EffectData.transformName);
        // Several stacks gained while the old weapon was busy cost one swap. With entries for 1
        // and 3 stacks, a count of 2 gets the entry for 1.
        mounted = point?.Add(new AdditionalWeapon(Unit, EffectData, EffectData.GetForStack(StackCount)));
        isOutdated = false;
        // Checked only here: gadgets changed later count from the next mount.
        hasGadgets = WearsGadgets();
    }

    /// <summary>
    /// No condition, a count below 1 or an empty tag all pass.
    /// </summary>
    bool WearsGadgets() => EffectData.gadgetsCondition is not { count: >= 1, gadgetTag.Length: > 0 } needed
        || Scope.Get<EquipmentModule>().GetGadgets()
            .Count(worn => worn.Gadget.GadgetTag == needed.gadgetTag && worn.Data.Grade.IsGreatOrEqual(needed.grade)) >= needed.count;
}

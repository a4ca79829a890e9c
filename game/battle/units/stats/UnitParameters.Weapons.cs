/*
 * Turns the stored figures of a weapon into those in force by running them through the unit's
 * `effects`, with the weapon passed along. A getter is usually one such pass; some chain two, cut
 * off fractions or set a lower bound. Unlike the unit-wide statistics, which hold for a frame,
 * these show a changed booster at the next call. ProcessWeaponBoosters stands apart: it changes no
 * figure, but rolls for the boosters of a hit and gives them to the applier.
 */
namespace Battle;

// The figures of a weapon in this unit's hands. They are worked out at each call.
partial class UnitParameters
{
    public double GetDamage(BaseWeaponCharacteristics weapon) => effects.Modified(ParamType.Damage, weapon.Damage, weapon);
    /// <summary>
    /// Damage boosters act first, then AoeDamage boosters on their result: if the former turn 100
    /// into 150 and the latter add a fifth, 180 comes out.
    /// </summary>
    public double GetAoeDamage(BaseWeaponCharacteristics weapon) =>
        effects.Modified(ParamType.AoeDamage, effects.Modified(ParamType.Damage, weapon.aoeDamage, weapon), weapon);
    public double GetAoeRadius(BaseWeaponCharacteristics weapon) => effects.Modified(ParamType.AoeRadius, weapon.aoeRadius, weapon);
    public double GetAttackDelay(BaseWeaponCharacteristics weapon) => GetCooldown(weapon, weapon.AttackDelay);
    public double GetCooldown(BaseWeaponCharacteristics? weapon, double cooldown) =>
        effects.Modified(ParamType.CooldownReduction, cooldown, weapon);
    public double GetDamageDistance(BaseWeaponCharacteristics weapon) =>
        effects.Modified(ParamType.DamageDistance, weapon.DamageDistance, weapon);
    public double GetAttackDistance(BaseWeaponCharacteristics weapon) =>
        effects.Modified(ParamType.AttackDistance, weapon.AttackDistance, weapon);
    /// <summary>In percent.</summary>
    public double GetCriticalChance(BaseWeaponCharacteristics weapon) =>
        effects.Modified(ParamType.CriticalHitChance, weapon.CriticalHitChance, weapon);
    public double GetCriticalHitMultiplier(BaseWeaponCharacteristics weapon) =>
        effects.Modified(ParamType.CriticalHitMultiplier, weapon.CriticalHitMultiplier, weapon);

    /// <summary>
    /// InBurstDelay boosters act first, then those for CooldownReduction, so the latter shorten the
    /// pauses within a burst as well as the attack delay. A burst that is no
    /// BaseWeaponCharacteristics goes through with a null weapon.
    /// </summary>
    public double GetInBurstDelay(IBurstCharacteristic burst)
    {
        var weapon = burst as BaseWeaponCharacteristics;
        return GetCooldown(weapon, effects.Modified(ParamType.InBurstDelay, burst.InBurstDelay, weapon));
    }
    /// <summary>
    /// The cast cuts off the fraction: a boosted 3.9 gives 3 shots.
    /// </summary>
    public int GetShotsPerBurst(IBurstCharacteristic burst) =>
        (int)effects.Modified(ParamType.ShotsPerBurst, burst.ShotsPerBurst, burst as BaseWeaponCharacteristics);
    /// <summary>
    /// 0 stands for no burst; with one, the result is at least 1, however far boosters lower it.
    /// </summary>
    public float GetBurstPercentOfShotsToReload(IBurstCharacteristic? burst) => burst == null ? 0
        : (float)Math.Max(
            1, effects.Modified(ParamType.BurstPercentOfShotsToReload, burst.PercentOfShotsToReload, burst as BaseWeaponCharacteristics));

    public double GetAccuracyAngle(RangeWeaponCharacteristic weapon) =>
        effects.Modified(ParamType.AccuracyAngle, weapon.AccuracyAngle, weapon);
    public double GetProjectileSpeed(RangeWeaponCharacteristic weapon) =>
        effects.Modified(ParamType.ProjectileSpeed, weapon.ProjectileSpeed, weapon);
    /// <summary>
    /// The stored maximum passes through no booster, so it is raised to the boosted speed where
    /// that is higher: a maximum of 20 with a speed of 25 gives 25.
    /// </summary>
    public double GetProjectileMaxSpeed(RangeWeaponCharacteristic weapon) =>
        Math.Max(weapon.ProjectileMaxSpeed, GetProjectileSpeed(weapon));
    public int GetProjectileCount(RangeWeaponCharacteristic? weapon) =>
        weapon == null ? 0 : (int)effects.Modified(ParamType.ProjectileCount, weapon.ProjectileCount, weapon);
    public int GetRicochetCount(RangeWeaponCharacteristic weapon) =>
        (int)effects.Modified(ParamType.RicochetCount, weapon.RicochetCount, weapon);
    public bool GetCanPierce(RangeWeaponCharacteristic weapon) => weapon.CanPierce || effects.PierceEnabled(weapon);

    public double GetAccuracyVar(BallisticWeaponCharacteristic weapon) =>
        effects.Modified(ParamType.AccuracyVar, weapon.AccuracyVar, weapon);
    public double GetBallisticProjectileSpeed(BallisticWeaponCharacteristic weapon) =>
        effects.Modified(ParamType.BallisticProjectileSpeed, weapon.speed, weapon);
    public int GetBallisticProjectileCount(BallisticWeaponCharacteristic? weapon) =>
        weapon == null ? 0 : (int)effects.Modified(ParamType.BallisticProjectileCount, weapon.shootsCount, weapon);

    public double GetSprayLength(SprayWeaponCharacteristic weapon) => effects.Modified(ParamType.SprayLength, weapon.sprayLength, weapon);

    public double GetSpecialWeaponDuration(BaseWeaponCharacteristics weapon, SpecialWeaponConfig config, Grade grade) =>
        effects.Modified(ParamType.SpecialWeaponDurationValue, config.DurationValue(grade), weapon);

    /// <summary>
    /// With ResCollect the amount to collect is modified, otherwise `reloadValue`. ResCollect needs
    /// `reloadResourceToCollect` to be set, or this throws.
    /// </summary>
    public double GetSpecialWeaponReload(BaseWeaponCharacteristics weapon, SpecialWeaponConfig config) => effects.Modified(
        ParamType.SpecialWeaponReloadValue, config.reloadType == ReloadType.ResCollect
            ? config.reloadResourceToCollect!.Count : config.reloadValue, weapon);

    /// <summary>A hit has landed: hands out what the weapon, the owner's weapon boosters and its critical boosters have for it.</summary>
    public void ProcessWeaponBoosters(
        BaseWeaponCharacteristics weapon, BoosterEffectsApplier applier,
        Vector3 position, Unit? targetUnit, bool isMain, CriticalType isCritical, Unit? owner)
    {
        var tag = owner?.UnitDamageTag;
        // One roll opens all the draws: with a boostersCount of 3, a success gives three weighted
        // picks, and the same entry can come up again. A pick of null adds nothing.
        if (weapon.boosters is { boosterChance: > 0, boostersCount: > 0 } own && RollEffectChance(own.boosterChance))
            for (int i = 0; i < own.boostersCount; i++)
                foreach (var entry in own.boosters.RandomElementByWeight(random)?.boosters ?? [])
                    applier.Process(entry.target, position, targetUnit, entry.targetVariable, entry.booster, 1, tag);

        foreach (var booster in effects.WeaponBoosters)
        {
            var data = booster.EffectData;
            bool fits = (isMain || !data.mustUseOnlyWithMainWeapon)
                && (string.IsNullOrEmpty(data.weaponTag) || weapon.WeaponTags.Contains(data.weaponTag));
            // Each booster that fits has a roll of its own. Its stacks go along as one number, not
            // as repeated calls.
            if (fits && RollEffectChance(booster.Chance))
                applier.Process(data.target, position, targetUnit, data.targetVariable, data.booster, booster.StackCount, tag);
        }

        if (isCritical == CriticalType.None) return;
        // There is no roll here: a critical hit sets off all of these.
        foreach (var booster in effects.CriticalBoosters) applier.Process(booster.EffectData.boosters, position, targetUnit, 1, tag);

        // The weapon scales the chance of its own boosters and of the owner's alike: a modifier of
        // 0.5 turns 0.4 into 0.2.
        bool RollEffectChance(float chance) => random.Happens(weapon.effectChanceModifier * chance);
    }
}

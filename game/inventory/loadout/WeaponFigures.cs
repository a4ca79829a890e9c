using Battle;
using Data.GameResources;
using Data.Inventory;

namespace Meta.EquipmentSystem;

/// <summary>What a weapon would do in the hero's hands when a run begins. Null: that kind of weapon has no such figure.</summary>
public readonly record struct WeaponFigures(
    double Damage, double AttackDelay, double CriticalChance, double CriticalMultiplier, double AttackDistance, double Projectiles, double? AccuracyAngle,
    double? ShotsPerBurst, double DamagePerSecond)
{
    public static WeaponFigures Of(Scope scene, WeaponDataConfigBase weapon, Grade grade, int level)
    {
        using var hero = new HeroPreview(scene).With(weapon, grade, level);
        var attack = weapon.Characteristics(grade);
        var (ranged, burst) = (attack as RangeWeaponCharacteristic, attack as BurstRangedWeaponCharacteristic);
        double damage = attack.aoe ? Read(ParamType.AoeDamage, Read(ParamType.Damage, attack.aoeDamage)) : Read(ParamType.Damage, attack.Damage);
        double delay = Read(ParamType.CooldownReduction, attack.AttackDelay);
        double chance = Read(ParamType.CriticalHitChance, attack.CriticalHitChance), critical = Read(ParamType.CriticalHitMultiplier, attack.CriticalHitMultiplier);
        double projectiles = ranged == null ? 1 : Read(ParamType.ProjectileCount, ranged.ProjectileCount);
        double? shots = burst == null ? null : Read(ParamType.ShotsPerBurst, burst.ShotsPerBurst);

        double volley = Math.Truncate(damage) * (1 + chance / 100 * Math.Abs(1 - critical)) * (attack.aoe ? 2 : 1) * projectiles;
        double seconds = attack switch
        {
            BurstRangedWeaponCharacteristic b => (delay + (shots!.Value - 1) * Read(ParamType.InBurstDelay, b.InBurstDelay)) / shots.Value,
            RangeWeaponCharacteristic => delay,
            SprayWeaponCharacteristic spray => spray.AttackTickTime(hero),
            _ => 1,
        };
        return new(damage, delay, chance, critical, Read(ParamType.AttackDistance, attack.AttackDistance), projectiles,
            ranged == null ? null : Read(ParamType.AccuracyAngle, ranged.AccuracyAngle), shots, volley / seconds);

        double Read(ParamType type, double value) => hero.Modified(type, value, attack);
    }
}

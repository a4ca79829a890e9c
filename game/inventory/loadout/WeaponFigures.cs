/*
 * Computes a weapon's displayed figures from its characteristics at a grade. A temporary
 * HeroPreview gets this weapon's boosters, and the base values are read through it, so that start
 * boosters and talents count too. Damage and timing are then combined into attack rate and damage
 * per second.
 */
namespace Meta.EquipmentSystem;

/// <summary>What a weapon would do in the hero's hands when a run begins. Null: that kind of weapon has no such figure.</summary>
public readonly record struct WeaponFigures(
    double Damage, double AttacksPerSecond, double CriticalChance,
    double CriticalMultiplier, double AttackDistance, double Projectiles, double? Spread,
    double? ShotsPerBurst, double DamagePerSecond)
{
    public static WeaponFigures Of(Scope scene, WeaponDataConfigBase weapon, Grade grade, int level)
    {
        using var hero = new HeroPreview(scene).With(weapon, grade, level);
        var attack = weapon.Characteristics(grade);
        var ranged = attack as RangeWeaponCharacteristic;
        var burst = attack as IBurstCharacteristic;
        // Area damage is raised twice: by the Damage boosters, then by those for AoeDamage.
        double damage = attack.aoe ? Read(ParamType.AoeDamage, Read(ParamType.Damage, attack.aoeDamage))
            : Read(ParamType.Damage, attack.Damage);
        double delay = Cooldown(attack.AttackDelay);
        double chance = Read(ParamType.CriticalHitChance, attack.CriticalHitChance);
        double critical = Read(ParamType.CriticalHitMultiplier, attack.CriticalHitMultiplier);
        double projectiles = ranged == null ? 1 : Read(ParamType.ProjectileCount, ranged.ProjectileCount);
        double shots = burst == null ? 1 : Read(ParamType.ShotsPerBurst, burst.ShotsPerBurst);
        // A burst has one pause fewer than shots: 3 shots with 0.1 s between them take 0.2 s.
        double pauses = burst == null ? 0 : (shots - 1) * Cooldown(Read(ParamType.InBurstDelay, burst.InBurstDelay));
        // A stream has no pause worth naming: it hits with every tick.
        double? tick = (attack as SprayWeaponCharacteristic)?.AttackTickTime(hero)
            ?? (attack as LaserWeaponCharacteristic)?.AttackTickTime(hero);
        if (tick is { } pause) tick = Cooldown(pause);
        // The angle is doubled unless projectiles are split by it: 10 reads as 20.
        double? spread = ranged == null
            ? null : Read(ParamType.AccuracyAngle, ranged.AccuracyAngle) * (ranged.SplitProjectilesByAccuracyAngle ? 1 : 2);

        // Averages critical hits in, with the chance in percent and damage cut to a whole number:
        // 10.7 damage, 20% chance and multiplier 2 give 10 * 1.2 = 12.
        double volley = Math.Truncate(damage) * (1 + chance / 100 * Math.Abs(1 - critical)) * (attack.aoe ? 2 : 1) * projectiles;
        // Time per shot, whereas the rate counts a ranged burst as one attack: a delay of 1 s plus
        // 0.2 s of pauses for 3 shots gives 0.4 s here, but 0.83 attacks per second.
        double seconds = attack switch
        {
            RangeWeaponCharacteristic => (delay + pauses) / shots,
            SprayWeaponCharacteristic => tick!.Value,
            _ => 1,
        };
        // The reload begins when the burst is over. In a burst of gusts, each gust counts as one attack.
        double rate = attack is BurstSprayWeaponCharacteristic gust
            ? shots / (delay + pauses + shots * tick!.Value * Math.Ceiling(gust.sprayTime / gust.attackTickTime))
            : 1 / (tick ?? delay + pauses);
        double reach = Read(ParamType.AttackDistance, attack.AttackDistance);
        return new(damage, rate, chance, critical, reach, projectiles, spread,
            attack is BurstRangedWeaponCharacteristic ? shots : null, volley / seconds);

        double Read(ParamType type, double value) => hero.Modified(type, value, attack);
        double Cooldown(double seconds) => Read(ParamType.CooldownReduction, seconds);
    }
}

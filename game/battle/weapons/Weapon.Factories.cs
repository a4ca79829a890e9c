/*
 * Picks, by the type of the weapon data and the aim data, the objects that carry out an attack and
 * find its direction. Both methods only build and return them. The weapon's loop ticks the aim
 * whenever there is an attack, so the two must be in place together. Unlisted data throws, so a
 * new kind of weapon or aim needs an arm here.
 */
namespace Battle;

// Which attack and which aim belong to which data. Additional and special weapons use these, too.
partial class Weapon
{
    /// <summary>
    /// Arms are tried from the top, so a derived type must stand above its base. Only the ballistic
    /// attack gets `grenadeStartTr`; melee and kamikaze attacks get neither start body.
    /// </summary>
    public static WeaponAttackBehaviour CreatWeaponAttackBehaviour(
        UnitParameters parameters, BaseWeaponCharacteristics config, Body projectileStartTr,
        Body grenadeStartTr, Unit owner, string source, bool isMain)
    {
        var attacker = new Attacker(owner, parameters, config, source, isMain);
        return config switch
        {
            BurstRangedWeaponCharacteristic burst => new BurstRangeWeaponAttack(attacker, burst, projectileStartTr),
            RangeWeaponCharacteristic range => new RangeWeaponAttack(attacker, range, projectileStartTr),
            MeleeWeaponCharacteristic => new MeleeWeaponAttack(attacker),
            KamikazeWeaponCharacteristic => new KamikazeWeaponAttack(attacker),
            BurstSprayWeaponCharacteristic burst => new BurstSprayWeaponAttack(attacker, burst, projectileStartTr),
            SprayWeaponCharacteristic spray => new SprayWeaponAttack(attacker, spray, projectileStartTr),
            BallisticWeaponCharacteristic ballistic => new BallisticWeaponAttack(attacker, ballistic, projectileStartTr, grenadeStartTr),
            LaserWeaponCharacteristic laser => new LaserWeaponAttack(attacker, laser, projectileStartTr),
            _ => throw new InvalidCastException($"No attack is known for {config}"),
        };
    }

    /// <summary>
    /// Missing data means the closest target. A TargetType other than Closest and MaxHp falls
    /// through to the last arm and throws.
    /// </summary>
    public static AttackDirectionBehaviour CreatAttackDirectionBehaviour(
        AttackDirectionData? data, Unit owner, BaseWeaponCharacteristics config) => data switch
        {
            null or TargetAttackDirectionData { targetType: TargetType.Closest } =>
                new ClosestTargetAttackDirectionBehaviour(owner, config),
            TargetAttackDirectionData { targetType: TargetType.MaxHp } => new MaxHpTargetAttackDirectionBehaviour(owner, config),
            AbsAngleAttackDirectionData angles => new AbsAngleAttackDirectionBehaviour(angles, owner, config),
            RelativeAngleAttackDirectionData angles => new RelativeAngleAttackDirectionBehaviour(angles, owner, config),
            _ => throw new ArgumentOutOfRangeException(nameof(data), $"Try use unknown attack direction data {data}"),
        };
}

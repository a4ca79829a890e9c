namespace Battle;

/// <summary>Hurts all in a straight beam, tick by tick.</summary>
public sealed class LaserWeaponCharacteristic : BaseWeaponCharacteristics
{
    public float attackTickTime, laserLength, laserWidth;
    public StreamTemplate? effect;
    /// <summary>Seconds of one beam; below 0 it lasts until it is stopped.</summary>
    public float laserTime = -1;
    public float laserCalculationPositionOffSet;
    /// <summary>Neither units nor obstacles cut the beam.</summary>
    public bool IgnoreColliding { get; init; }

    public override WeaponTypes WeaponType => WeaponTypes.Laser;

    public float AttackTickTime(IParamsModifier effects) => (float)effects.Modified(ParamType.LaserAttackTickTime, attackTickTime, this);
    public float LaserLength(IParamsModifier effects) => (float)effects.Modified(ParamType.LaserLength, laserLength, this);
    public override int GetBaseProjectileCount(UnitParameters parameters) => Ticks(laserTime, AttackTickTime(parameters.ParamsModifier));

    protected override void Check(Action<string> fault)
    {
        if (attackTickTime <= 0 || laserLength <= 0) fault("a laser needs an attackTickTime and a laserLength above 0");
    }
}

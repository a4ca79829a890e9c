namespace Battle;

/// <summary>Hurts all in a sector on the ground, tick by tick.</summary>
public class SprayWeaponCharacteristic : BaseWeaponCharacteristics
{
    public float attackTickTime, sprayLength;
    /// <summary>The whole opening, in degrees.</summary>
    public float sprayAngle;
    public StreamTemplate? effect;
    /// <summary>Obstacles give cover.</summary>
    public bool enableCollision;
    /// <summary>Seconds of one spray; below 0 it lasts until it is stopped.</summary>
    public float sprayTime = -1;
    /// <summary>The reach grows from this to `sprayLength`.</summary>
    public float? StartSprayLength { get; init; }
    /// <summary>Only a band of this width at the far edge hurts.</summary>
    public float? SprayWidth { get; init; }
    public float sprayCalculationPositionOffSet;
    public WeaponBallisticImpulseSettings? ballisticImpulseSettings;

    public override WeaponTypes WeaponType => WeaponTypes.Spray;

    public float AttackTickTime(IParamsModifier effects) => (float)effects.Modified(ParamType.SprayAttackTickTime, attackTickTime, this);
    public override int GetBaseProjectileCount(UnitParameters parameters) => Ticks(sprayTime, AttackTickTime(parameters.ParamsModifier));

    protected override void Check(Action<string> fault)
    {
        if (attackTickTime <= 0 || sprayLength <= 0) fault("a spray needs an attackTickTime and a sprayLength above 0");
    }
}

/// <summary>Several sprays for each reload.</summary>
public sealed class BurstSprayWeaponCharacteristic : SprayWeaponCharacteristic, IBurstCharacteristic
{
    public int ShotsPerBurst { get; init; }
    public float InBurstDelay { get; init; }
    public float PercentOfShotsToReload { get; init; }

    /// <summary>Not BurstSpray: locks that ask for a burst weapon mean this one, too.</summary>
    public override WeaponTypes WeaponType => WeaponTypes.BurstRanged;
    public override int GetProjectileCountWithBurst(UnitParameters parameters) =>
        GetBaseProjectileCount(parameters) * parameters.GetShotsPerBurst(this);
}

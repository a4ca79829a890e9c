namespace Battle;

/// <summary>
/// Answers every question about a unit's statistics: the value of its definition, run through the boosters that it carries. Those of the
/// unit as a whole are worked out once a frame, so a booster shows in them from the next frame on.
/// </summary>
public sealed partial class UnitParameters(
    UnitCharacteristics unitCharacteristics, BaseWeaponCharacteristics? weaponCharacteristics,
    IParamsModifier effects, MainLoop loop, Random random)
{
    struct ByFrameCachedParameter
    {
        public int? LastFrame;
        public double Value;
    }

    ByFrameCachedParameter moveSpeed, moveSpeedInBurst, damageReduceDelimiter, rotationSpeed, maxHealth, expModifier, armor, pickUpRadius;

    /// <summary>The attack data of the weapon in hand. That of a hero can be a special or a lent one: see Player.WornMainWeapon.</summary>
    public BaseWeaponCharacteristics? MainWeaponCharacteristics { get; set; } = weaponCharacteristics;
    public IParamsModifier ParamsModifier => effects;
    /// <summary>The random numbers of the scene.</summary>
    public Random Random => random;

    public double MoveSpeed => Cached(ref moveSpeed, ParamType.MoveSpeed, unitCharacteristics.MoveSpeed);
    public double MoveSpeedInBurst =>
        unitCharacteristics is EnemyCharacteristics enemy ? Cached(ref moveSpeedInBurst, ParamType.MoveSpeed, enemy.MoveSpeedInBurst) : 0;
    public double DamageReduceDelimiter =>
        Cached(ref damageReduceDelimiter, ParamType.DamageReduceDelimiter, unitCharacteristics.DamageReduceDelimiter);
    public double RotationSpeed => Cached(ref rotationSpeed, ParamType.RotationSpeed, unitCharacteristics.RotationSpeed);
    public double MaxHealth =>
        unitCharacteristics.DontScaleHealth ? unitCharacteristics.MaxHealth
            : Cached(ref maxHealth, ParamType.MaxHealth, unitCharacteristics.MaxHealth);
    public double ExpModifier => Cached(ref expModifier, ParamType.ExperienceModifier, 1);
    public double Armor => Cached(ref armor, ParamType.Armor, unitCharacteristics.Armor);
    public double PickUpRadius => Cached(ref pickUpRadius, ParamType.PickUpRadius, unitCharacteristics.PickUpRadius);

    public double DamageForExplosion => unitCharacteristics.DamageForExplosion;
    public UnitBallisticJumpSettings? BallisticsSettings => unitCharacteristics.BallisticsSettings;
    public IReadOnlyList<ResistBoosterData> BoosterResists => unitCharacteristics.BoosterResists;

    public double GetReviveHpPercent(double percent) => effects.Modified(ParamType.ReviveHpMultiplier, percent, MainWeaponCharacteristics);
    public bool TryEvadeDamage() => effects.Modified(ParamType.EvadeChance, 0, MainWeaponCharacteristics) > random.NextDouble();
    public void ProcessDamageByTag(Unit target, ref double damage) => effects.ProcessDamageByTag(target, ref damage);

    /// <summary>For a unit that is just being set up: its boosters count in this frame already.</summary>
    public void ClearCache() =>
        moveSpeed = moveSpeedInBurst = damageReduceDelimiter = rotationSpeed = maxHealth = expModifier = armor = pickUpRadius = default;

    double Cached(ref ByFrameCachedParameter cache, ParamType type, double value)
    {
        if (cache.LastFrame != loop.FrameNumber)
        {
            cache.Value = effects.Modified(type, value, MainWeaponCharacteristics);
            cache.LastFrame = loop.FrameNumber;
        }
        return cache.Value;
    }
}

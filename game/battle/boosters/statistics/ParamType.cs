namespace Battle;

/// <summary>The statistics that boosters can change.</summary>
public enum ParamType
{
    MoveSpeed = 0,
    /// <summary>Incoming damage is divided by it.</summary>
    DamageReduceDelimiter = 1,
    RotationSpeed = 2,
    AccuracyAngle = 3,
    MaxHealth = 4,
    /// <summary>Despite its name the delay itself: smaller is faster.</summary>
    CooldownReduction = 5,
    Damage = 6,
    /// <summary>In percent.</summary>
    CriticalHitChance = 7,
    CriticalHitMultiplier = 8,
    ProjectileSpeed = 9,
    ProjectileCount = 10,
    AttackDistance = 11,
    DamageDistance = 12,
    ExperienceModifier = 13,
    HealthChangeTickCount = 14,
    HealthChangeCount = 15,
    Armor = 16,
    PickUpRadius = 17,
    AoeRadius = 18,
    HealthChangeTickDelay = 19,
    DnaModifier = 20,
    AWBWeaponDamageMultiplier = 21,
    SprayLength = 22,
    HealthChangeInstantCount = 23,
    HealthChangePctInstantCount = 24,
    ShieldsRegenDelay = 25,
    ShieldsRegenSpeed = 26,
    InvulnerabilityTimeAfterHit = 27,
    ReviveHpMultiplier = 28,
    /// <summary>Applied after Damage.</summary>
    AoeDamage = 29,
    SpecialWeaponChargesCount = 30,
    SpecialWeaponDurationValue = 31,
    SpecialWeaponReloadValue = 32,
    EvadeChance = 33,
    BallisticProjectileCount = 34,
    BallisticProjectileSpeed = 35,
    AccuracyVar = 36,
    RicochetCount = 37,
    VampireEfficiency = 38,
    ImpulseModifier = 39,
    InBurstDelay = 40,
    LaserLength = 41,
    LaserAttackTickTime = 42,
    SprayAttackTickTime = 43,
    BurstPercentOfShotsToReload = 44,
    ShotsPerBurst = 45,
    SpecialWeaponReloadCountAtOneTime = 46,
    GigaGrindRewards = 47,
}

/// <summary>How a modifier m changes a value v. The pipeline runs Abs, PctStack, Pct, InversePlus, in that order.</summary>
public enum ModificatorType
{
    /// <summary>v + m</summary>
    Abs = 0,
    /// <summary>v + v * m, one after the other: several compound.</summary>
    Pct = 1,
    /// <summary>v / (1 + m)</summary>
    InversePlus = 2,
    /// <summary>v + v * m, once with the sum of all.</summary>
    PctStack = 3,
}

/// <summary>What a resist weakens: an amount, or a duration and its count of ticks.</summary>
public enum ResistModifier { Value = 0, Time = 1 }

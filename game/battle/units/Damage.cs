namespace Battle;

/// <summary>Hidden damage is bookkeeping, such as self-destruction: it passes armor and shields, and nobody flinches.</summary>
public enum DamageType { Acide = 0, Weapon = 1, Hidden = 2 }

public enum CriticalType { None = 0, Critical = 1, MultiCritical = 2 }

/// <summary>On a unit's own bus, after every hit that it accepted.</summary>
public readonly record struct OnDamageReceiveMessage(
    double Damage, bool ShouldIgnoreDamageReceiveIgnore, Unit? FromUnit, BaseWeaponCharacteristics? WeaponCharacteristics);

/// <summary>On the attacker's own bus, when something that it shot or threw lands.</summary>
public readonly record struct OnImpactMessage(
    Vector3 Position, BaseWeaponCharacteristics WeaponCharacteristic, bool IsUnitHit, CriticalType IsCritical);

/// <summary>`UnclampedDamage` is the damage before it was limited to the hit points that were left.</summary>
public readonly record struct DamageReceiveEvent(
    Unit Owner, double DamageValue, double UnclampedDamage, CriticalType IsCritical, string SourceName, string? UnitDamageTag);

public readonly record struct HealReceiveEvent(Unit Owner, double HealValue);

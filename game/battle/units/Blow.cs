namespace Battle;

/// <summary>
/// One hit on a unit, on its way from the attacker through armor and shield to the boosters that answer it. Its defaults are those of a
/// plain hit. `Source` names what hurt, `UnitDamageTag` who did. (A `Hit` is where a ray meets a collider.)
/// </summary>
public readonly record struct Blow(double Damage, string Source, string? UnitDamageTag)
{
    /// <summary>The attacker, to whom reflected damage goes.</summary>
    public Unit? From { get; init; }
    public BaseWeaponCharacteristics? Weapon { get; init; }
    public int KnockBackForce { get; init; }
    public CriticalType IsCritical { get; init; }
    public DamageType DamageType { get; init; } = DamageType.Weapon;

    /// <summary>It also hurts a hero who was hit in this same frame. Otherwise a hero is safe for a moment after each hit.</summary>
    public bool CanStillGetDamageIfSomebodyElseHitThisFrame { get; init; }
    /// <summary>Neither invulnerability nor a dodge helps.</summary>
    public bool DefinitelyTakeDamageIfAlive { get; init; }
    public bool IgnoreDamageReduceDelimiter { get; init; }
    public bool IgnoreShield { get; init; }
    /// <summary>`Unit.CountOfDamageIgnores` does not hold for this hit: it does its damage, and does not lower that count.</summary>
    public bool ShouldIgnoreDamageReceiveIgnore { get; init; }
}

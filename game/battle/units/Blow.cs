namespace Battle;

/// <summary>
/// One hit on a unit, from whoever deals it through armor and shield to the boosters that answer it. What is not said is that of a plain
/// hit. `Source` names what hurt, `UnitDamageTag` who. (A `Hit` is where a ray meets a collider.)
/// </summary>
public readonly record struct Blow(double Damage, string Source, string? UnitDamageTag)
{
    /// <summary>Whoever it may be thrown back at.</summary>
    public Unit? From { get; init; }
    public BaseWeaponCharacteristics? Weapon { get; init; }
    public int KnockBackForce { get; init; }
    public CriticalType IsCritical { get; init; }
    public DamageType DamageType { get; init; } = DamageType.Weapon;

    /// <summary>One blast may hurt the hero in the same frame as another, who is safe for a moment after all other hits.</summary>
    public bool CanStillGetDamageIfSomebodyElseHitThisFrame { get; init; }
    /// <summary>Neither invulnerability nor a dodge helps.</summary>
    public bool DefinitelyTakeDamageIfAlive { get; init; }
    public bool IgnoreDamageReduceDelimiter { get; init; }
    public bool IgnoreShield { get; init; }
    /// <summary>It neither uses up one of the hits that do no damage, nor is one.</summary>
    public bool ShouldIgnoreDamageReceiveIgnore { get; init; }
}

/*
 * Joins the unit's own effects with those of a second holder that AuraManager has for the unit, in
 * statistics, in ticks and in walks through HolderAt. That holder is looked up anew at each use
 * and may be null, which the code here allows for.
 */
namespace Battle;

/// <summary>A holder that also counts the boosters from the auras in which its unit stands.</summary>
public class BoosterEffectsHolderWithAura(Unit? unit, Scope scope) : BoosterEffectsHolder(unit, scope)
{
    readonly AuraManager auras = scope.Get<AuraManager>();

    protected BoosterEffectsHolder? AuraHolder => auras.GetAuraBoosterEffectsHolder(Unit);

    internal override int HolderCount => 2;
    internal override BoosterEffectsHolder? HolderAt(int index) => index == 0 ? this : AuraHolder;

    public override void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon, Unit? enemy) =>
        value = SumSteps([this, AuraHolder], type, TagsOf(weapon), enemy).ApplyTo(value);

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        AuraHolder?.Tick(deltaTime);
    }

    public override void ResetOwner(Unit unit, Scope scope)
    {
        // Must come before the base call, which replaces Unit: the aura holder is found by the old
        // unit.
        auras.DisposeAuraBoosterEffectsHolder(Unit);        // those auras stayed behind in the last scene
        base.ResetOwner(unit, scope);
    }

    public override void Dispose()
    {
        base.Dispose();
        auras.DisposeAuraBoosterEffectsHolder(Unit);
    }
}

public sealed class EnemyBoosterEffectsHolder(Unit unit, Scope scope) : BoosterEffectsHolderWithAura(unit, scope);

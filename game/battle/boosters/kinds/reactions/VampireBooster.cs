/*
 * Listens to damage events of the whole battle loop, since the hits that matter land on other
 * units, and turns those bearing the hero's damage tag into healing.
 */
namespace Battle;

/// <summary>The hero heals by a part of all damage that the hero deals.</summary>
public sealed class VampireBoosterData : BoosterEffectData
{
    public double pctOfDamageHealAmount { get; init; } = 0.1;
    public BoosterVfx? activateEffectTemplate { get; init; }

    internal override bool IsHeroOnly => true;
    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new VampireBooster(this, grant);
}

public sealed class VampireBooster(VampireBoosterData data, BoosterGrant grant) : BoosterEffect<VampireBoosterData>(data, grant)
{
    protected override IDisposable Subscribe() => Scope.Loop.Events.Listen<DamageReceiveEvent>(OnDamage);

    void OnDamage(DamageReceiveEvent hit)
    {
        // The tag decides whose hit it was; a dead hero is not healed.
        if (Unit is not { Alive: true, IsAlive: true } hero || hit.UnitDamageTag != hero.UnitDamageTag) return;
        // A hit of 50 at the default 0.1 gives 5, which VampireEfficiency then modifies. The
        // result is not truncated.
        double heal = hit.DamageValue * EffectData.pctOfDamageHealAmount;
        hero.Health!.SetHeal(Holder.Modified(ParamType.VampireEfficiency, heal, hero.Parameters.MainWeaponCharacteristics));
        ShowBriefly(EffectData.activateEffectTemplate);
    }
}

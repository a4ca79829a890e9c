namespace Battle;

/// <summary>What one-off heals and one-off damage share.</summary>
public abstract class InstantHealthBoosterData : BoosterEffectData, IWithTagBooster
{
    public string? effectTag { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }
    /// <summary>The amount goes through the caster's statistics.</summary>
    public bool affectedByBuffs { get; init; } = true;

    public string? EffectTag => effectTag;

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
}

public abstract class InstantHealthBooster<TData>(TData data, BoosterGrant grant) : InstantBooster<TData>(data, grant), IReusableEffect
    where TData : InstantHealthBoosterData
{
    protected string? UnitDamageTag => Grant.UnitDamageTag;

    void IReusableEffect.Reset() { }

    /// <summary>Without its sign, after the carrier's resists and the caster's statistics.</summary>
    protected double Amount(double amount, ParamType type)
    {
        amount = Resisted(EffectData.effectTag, Math.Abs(amount), ResistModifier.Value);
        return EffectData.affectedByBuffs ? Grant.Caster.Modified(type, amount) : amount;
    }
}

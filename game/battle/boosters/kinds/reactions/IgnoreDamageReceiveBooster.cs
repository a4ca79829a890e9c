namespace Battle;

/// <summary>
/// The next few hits do no damage. With a `Time`, the protection ends after it, even if some of those hits have not come.
/// </summary>
public sealed class IgnoreDamageReceiveBoosterData : BoosterEffectData
{
    public int ToIgnoreAttackCount { get; init; }
    public BoosterVfx? ActivateEffectTemplate { get; init; }
    public float Time { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new IgnoreDamageReceiveBooster(this, grant);
}

public sealed class IgnoreDamageReceiveBooster(IgnoreDamageReceiveBoosterData data, BoosterGrant grant)
    : TimedBooster<IgnoreDamageReceiveBoosterData>(data, grant, data.Time)
{
    int ignoresLeft;

    protected override BoosterVfx? Vfx => EffectData.ActivateEffectTemplate;

    public override int TimeLeft => WholeSecondsLeft;

    public override void Reactivate()
    {
        base.Reactivate();
        ignoresLeft += EffectData.ToIgnoreAttackCount;
        Unit.CountOfDamageIgnores += EffectData.ToIgnoreAttackCount;
    }

    public override bool Tick(float deltaTime)
    {
        if (base.Tick(deltaTime)) return ignoresLeft > 0;
        if (SecondsLeft < 0) Unit.CountOfDamageIgnores -= ignoresLeft;
        return false;
    }

    /// <summary>The hero of the new scene starts with an empty counter.</summary>
    public override void OnScopeChanged()
    {
        base.OnScopeChanged();
        Unit.CountOfDamageIgnores += ignoresLeft;
    }

    /// <summary>An ignored hit has lowered the unit's count. The first booster that has any left then lowers its own.</summary>
    protected override IDisposable Subscribe() => Unit.UnitEventBus.Subscribe((in OnDamageReceiveMessage _) =>
    {
        if (ignoresLeft > 0 && SumIgnoresLeft() > Unit.CountOfDamageIgnores) ignoresLeft--;
    });

    int SumIgnoresLeft()
    {
        int sum = 0;
        foreach (var effect in Holder.OwnEffects)
            if (effect is IgnoreDamageReceiveBooster booster) sum += booster.ignoresLeft;
        return sum;
    }
}

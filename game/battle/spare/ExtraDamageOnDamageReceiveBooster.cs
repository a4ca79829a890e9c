namespace Battle;

/// <summary>Each weapon hit on the carrier is followed by more damage, a frame later.</summary>
public sealed class ExtraDamageOnDamageReceiveBoosterData : BoosterEffectData
{
    public float Time { get; init; } = -1;
    /// <summary>When there are any, the weapon must have one of them.</summary>
    [WeaponTag] public string[] WeaponTags { get; init; } = [];
    public bool ScaleByBoostersOfAttacker { get; init; }
    public BoosterVfx? Vfx { get; init; }
    public int MaxStackCount { get; init; }
    /// <summary>For each stack.</summary>
    public float Damage { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new ExtraDamageOnDamageReceiveBooster(this, grant);
}

public sealed class ExtraDamageOnDamageReceiveBooster(ExtraDamageOnDamageReceiveBoosterData data, BoosterGrant grant)
    : TimedBooster<ExtraDamageOnDamageReceiveBoosterData>(data, grant, data.Time), IStackable
{
    public int StackCount { get; private set; }

    protected override BoosterVfx? Vfx => EffectData.Vfx;

    public override int TimeLeft => WholeSecondsLeft;

    public override void Reactivate()
    {
        base.Reactivate();
        StackCount = Stacked(StackCount, EffectData.MaxStackCount);
    }

    protected override IDisposable Subscribe() => Unit.UnitEventBus.Subscribe<OnDamageReceiveMessage>(OnHit);

    // The extra damage has no attacker, so it does not come back here.
    void OnHit(in OnDamageReceiveMessage hit)
    {
        if (hit is not { FromUnit: { } attacker, WeaponCharacteristics: { } weapon } || !Admits(EffectData.WeaponTags, weapon.WeaponTags))
            return;
        double damage = EffectData.Damage * StackCount;
        if (EffectData.ScaleByBoostersOfAttacker) attacker.EffectsHolder.ProcessParam(ParamType.Damage, ref damage, weapon);
        DamageNextFrame(Unit, damage);
    }

    async void DamageNextFrame(Unit carrier, double damage)
    {
        await carrier.NextFrame();
        if (carrier.IsAlive) carrier.GetDamage(new(damage, Data.Label, ""));
    }
}

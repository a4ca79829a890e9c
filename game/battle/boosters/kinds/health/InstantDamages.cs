/*
 * Deals one hit to the carrier each time it is reactivated, either of a fixed size or as a share
 * of its maximum or current health. The data objects hold the settings and act as factories:
 * Create pairs them with a booster for one grant. Reactivate shows the visual, gets the size from
 * the inherited Amount, which drops the sign and applies resists and statistics, and hands the hit
 * to Unit.GetDamage.
 */
namespace Battle;

/// <summary>Hurts once, by whole hit points.</summary>
public sealed class InstantDamageHealthChangeBoosterData : InstantHealthBoosterData
{
    public double amount { get; init; }
    /// <summary>False: the visual stays a little longer than the effect.</summary>
    public bool shouldEffectBeRemoved { get; init; } = true;
    public bool IgnoreDamageReduceDelimiter { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new InstantDamageHealthChangeBooster(this, grant);
}

public sealed class InstantDamageHealthChangeBooster(InstantDamageHealthChangeBoosterData data, BoosterGrant grant)
    : InstantHealthBooster<InstantDamageHealthChangeBoosterData>(data, grant)
{
    const float AfterglowSeconds = 0.35f;

    public override void Reactivate()
    {
        // Zero adds no extra time to the visual; with shouldEffectBeRemoved false it gets 0.35
        // seconds.
        ShowBriefly(EffectData.activateEffectTemplate, EffectData.shouldEffectBeRemoved ? 0 : AfterglowSeconds);
        // Truncated after resists and statistics, so 7.9 hits for 7, and a result below 1 becomes
        // a hit of 0 that is still sent.
        double damage = Math.Truncate(Amount(EffectData.amount, ParamType.Damage));
        Unit.GetDamage(new(damage, Data.Label, UnitDamageTag) { IgnoreDamageReduceDelimiter = EffectData.IgnoreDamageReduceDelimiter });
    }
}

/// <summary>Hurts once, by a part of the hit points.</summary>
public sealed class InstantDamageHealthChangePctBoosterData : InstantHealthBoosterData
{
    public enum HpType { Max = 0, Current = 1 }

    /// <summary>0.1 is a tenth.</summary>
    public double amount { get; init; }
    public HpType TypeOfHpPctFrom { get; init; }
    public bool IgnoreDamageReduceDelimiter { get; init; }
    public bool IgnoreShield { get; init; }
    public bool ShouldIgnoreDamageReceiveIgnore { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new InstantDamageHealthChangePctBooster(this, grant);
}

public sealed class InstantDamageHealthChangePctBooster(InstantDamageHealthChangePctBoosterData data, BoosterGrant grant)
    : InstantHealthBooster<InstantDamageHealthChangePctBoosterData>(data, grant)
{
    public override void Reactivate()
    {
        var data = EffectData;
        // Read before the hit lands. With an amount of 0.1, a unit at 50 of 200 points loses 20 by
        // Max but 5 by Current, before resists and statistics.
        double whole = data.TypeOfHpPctFrom switch
        {
            InstantDamageHealthChangePctBoosterData.HpType.Max => Unit.Health!.MaxValue,
            InstantDamageHealthChangePctBoosterData.HpType.Current => Unit.Health!.CurrentValue,
            var other => throw new ArgumentOutOfRangeException(nameof(data.TypeOfHpPctFrom), other, null),
        };
        ShowBriefly(data.activateEffectTemplate);
        // Resists and statistics act on the share, which is then multiplied by the pool. Unlike
        // the fixed kind, the result keeps its fraction: 0.1 of 55 is 5.5.
        Unit.GetDamage(new(Amount(data.amount, ParamType.Damage) * whole, data.Label, UnitDamageTag)
        {
            IgnoreDamageReduceDelimiter = data.IgnoreDamageReduceDelimiter,
            IgnoreShield = data.IgnoreShield,
            ShouldIgnoreDamageReceiveIgnore = data.ShouldIgnoreDamageReceiveIgnore,
        });
    }
}

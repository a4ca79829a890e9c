/*
 * Heals the carrier once per reactivation, by a fixed amount or by a share of its maximum health.
 * Both boosters check their lock first, then show the visual, and pass a truncated amount to
 * SetHeal. The inherited Amount removes the sign, so a negative setting heals as well.
 */
namespace Battle;

/// <summary>Heals once, by whole hit points.</summary>
public sealed class InstantHealthChangeBoosterData : InstantHealthBoosterData
{
    public double instantCount { get; init; } = 0.5;
    public Lock? @lock { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new InstantHealthChangeBooster(this, grant);
}

public sealed class InstantHealthChangeBooster(InstantHealthChangeBoosterData data, BoosterGrant grant)
    : InstantHealthBooster<InstantHealthChangeBoosterData>(data, grant)
{
    public override void Reactivate()
    {
        // A closed lock ends the call before the visual, so the player sees nothing and no heal is
        // sent.
        if (!LocksResolver.IsUnlocked(EffectData.@lock)) return;
        ShowBriefly(EffectData.activateEffectTemplate);
        // The fraction is cut last, so the default 0.5 heals nothing unless resists or statistics
        // bring it to at least 1.
        Unit.Health!.SetHeal(Math.Truncate(Amount(EffectData.instantCount, ParamType.HealthChangeInstantCount)));
    }
}

/// <summary>Heals once, by a part of the most hit points.</summary>
public sealed class InstantHealthChangePctBoosterData : InstantHealthBoosterData
{
    /// <summary>0.5 is half.</summary>
    public double instantCount { get; init; } = 0.5;
    public Lock? @lock { get; init; }

    /// <summary>
    /// Overrides the AlwaysNew that the fixed heal inherits, so a repeated add is treated
    /// differently for the two kinds.
    /// </summary>
    internal override RepeatedAdd Repeat => RepeatedAdd.ReactivateOnce;
    internal override BoosterEffect Create(BoosterGrant grant) => new InstantHealthChangePctBooster(this, grant);
}

public sealed class InstantHealthChangePctBooster(InstantHealthChangePctBoosterData data, BoosterGrant grant)
    : InstantHealthBooster<InstantHealthChangePctBoosterData>(data, grant)
{
    public override void Reactivate()
    {
        if (!LocksResolver.IsUnlocked(EffectData.@lock)) return;
        ShowBriefly(EffectData.activateEffectTemplate);
        var health = Unit.Health!;
        // Must be truncated after the multiplication: 0.5 of 75 gives 37, while cutting the share
        // first would give 0.
        health.SetHeal(Math.Truncate(Amount(EffectData.instantCount, ParamType.HealthChangePctInstantCount) * health.MaxValue));
    }
}

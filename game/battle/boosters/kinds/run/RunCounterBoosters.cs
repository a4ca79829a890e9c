/*
 * Adds to counters in BattleRunData that belong to the run and not to the booster. Nothing here
 * subtracts the amount again, so a removed booster leaves its revives or re-rolls in place.
 */
namespace Battle;

/// <summary>Free revives for this run.</summary>
public sealed class ExtraLifeBoosterData : BoosterEffectData
{
    public int extraLives { get; init; } = 1;

    internal override bool IsHeroOnly => true;
    internal override BoosterEffect Create(BoosterGrant grant) => new ExtraLifeBooster(this, grant);
}

public sealed class ExtraLifeBooster(ExtraLifeBoosterData data, BoosterGrant grant) : InstantBooster<ExtraLifeBoosterData>(data, grant)
{
    /// <summary>
    /// With nothing to count down, the time reads as NoCountdown and the bar as full.
    /// </summary>
    public override int TimeLeft => NoCountdown;
    public override float NormalizedTime => 1;

    /// <summary>
    /// Adds instead of assigning, so repeated activations build up: two at the default of 1 give
    /// two more revives.
    /// </summary>
    public override void Reactivate() => Scope.Get<BattleRunData>().freeRevives += EffectData.extraLives;
}

/// <summary>Free re-rolls of the level-up cards for this run.</summary>
public sealed class FreeReRollBoosterData : BoosterEffectData
{
    public int reRollsCount { get; init; } = 1;

    internal override bool IsHeroOnly => true;
    /// <summary>
    /// The extra life keeps the inherited repeat rule, while each further add of this one makes a
    /// new booster.
    /// </summary>
    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new FreeReRollBooster(this, grant);
}

public sealed class FreeReRollBooster(FreeReRollBoosterData data, BoosterGrant grant) : InstantBooster<FreeReRollBoosterData>(data, grant)
{
    public override int TimeLeft => NoCountdown;
    public override float NormalizedTime => 1;

    public override void Reactivate() => Scope.Get<BattleRunData>().freeReRollsCount += EffectData.reRollsCount;
}

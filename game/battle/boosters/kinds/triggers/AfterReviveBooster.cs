/*
 * Listens to the revive event of the carrier's health and passes the configured boosters to the
 * applier each time.
 */
namespace Battle;

/// <summary>Hands out boosters each time the hero gets up again.</summary>
public sealed class AfterReviveBoosterData : BoosterEffectData
{
    public BoostersForTargets[] boosters { get; init; } = [];

    internal override bool IsHeroOnly => true;
    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new AfterReviveBooster(this, grant);
}

public sealed class AfterReviveBooster(AfterReviveBoosterData data, BoosterGrant grant) : BoosterEffect<AfterReviveBoosterData>(data, grant)
{
    protected override IDisposable Subscribe()
    {
        // Kept in a local so that the handler is removed from the same health object to which it
        // was added.
        var health = Unit.Health!;
        health.OnRevive += Apply;
        return new Undo(() => health.OnRevive -= Apply);
    }

    void Apply() => Applier.Process(EffectData.boosters, Unit);
}

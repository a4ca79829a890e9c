/*
 * Fires from one of two sides: the health's OnPreDeath event, or Reactivate when the carrier is no
 * longer alive. Both lead to Fire, which lets only the first call through.
 */
namespace Battle;

/// <summary>Hands out boosters once, when the carrier falls; at once when it has fallen already.</summary>
public sealed class MobDeathBoosterData : BoosterEffectData
{
    public BoostersForTargets[] boostersOnDeath { get; init; } = [];
    public BoosterVfx? vfxOnDeath { get; init; }

    public override bool CanApplyOnDeadUnits => true;

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new MobDeathBooster(this, grant);
}

public sealed class MobDeathBooster(MobDeathBoosterData data, BoosterGrant grant) : BoosterEffect<MobDeathBoosterData>(data, grant)
{
    bool hasFired;

    public override void Reactivate() { if (!Unit.IsAlive) Fire(); }

    protected override IDisposable? Subscribe()
    {
        // A carrier without health has no death event; only Reactivate can fire then.
        if (Unit.Health is not { } health) return null;
        health.OnPreDeath += Fire;
        return new Undo(() => health.OnPreDeath -= Fire);
    }

    void Fire()
    {
        if (hasFired) return;
        // Set before the boosters are handed out, so that a death event they cause cannot fire it
        // again.
        hasFired = true;
        EffectData.vfxOnDeath?.ShowAt(Applier.ObjectPool, Unit.WorldPosition);
        Applier.Process(EffectData.boostersOnDeath, Unit);
    }
}

namespace Battle;

/// <summary>
/// Hands out boosters after every so many kills by drones; also once in each stage, with a stack for every kill that drones have ever made.
/// </summary>
public sealed class EnemyKilledByDroneBoosterData : KillBoosterData
{
    internal override BoosterEffect Create(BoosterGrant grant) => new EnemyKilledByDroneBooster(this, grant);
}

public sealed class EnemyKilledByDroneBooster(EnemyKilledByDroneBoosterData data, BoosterGrant grant) : EnemyKilledBooster(data, grant)
{
    public override void Reactivate()
    {
        base.Reactivate();
        int kills = Scope.Get<DroneModule>().GetKilledCount();
        if (kills > 0) Applier.Process(EffectData.boostersForTargets, Unit.WorldPosition, Unit, kills);
    }

    public override void OnScopeChanged()
    {
        base.OnScopeChanged();
        Reactivate();
    }

    protected override bool Counts(EnemyKilledEvent kill) => kill.UnitDamageTag == DroneModule.DroneTag && base.Counts(kill);
}

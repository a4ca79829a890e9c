namespace Battle;

/// <summary>Hands out boosters each time the carrier has taken so many hits.</summary>
public sealed class OnHitBoosterData : BoosterEffectData
{
    public float hitsToTake { get; init; } = 1;
    /// <summary>Seconds afterwards in which hits are not counted.</summary>
    public float cooldownTime { get; init; }
    public BoostersForTargets[] boosters { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.BeginAgain;

    internal override BoosterEffect Create(BoosterGrant grant) => new OnHitBooster(this, grant);
}

public sealed class OnHitBooster(OnHitBoosterData data, BoosterGrant grant) : BoosterEffect<OnHitBoosterData>(data, grant)
{
    int hits;
    float cooldown;
    bool isApplying;

    public override void Reactivate() => cooldown = 0;

    public override bool Tick(float deltaTime)
    {
        if (cooldown > 0) cooldown -= deltaTime;
        return base.Tick(deltaTime);
    }

    protected override IDisposable Subscribe()
    {
        var health = Unit.Health!;
        DamageTaken onHit = (_, _, in _) => CountHit();
        health.OnTakeDamage += onHit;
        return new Undo(() => health.OnTakeDamage -= onHit);
    }

    // Damage from its own boosters is not counted, or else it would never end with one hit to take and no cooldown.
    void CountHit()
    {
        if (isApplying || cooldown > 0 || ++hits < EffectData.hitsToTake) return;
        hits = 0;
        cooldown = EffectData.cooldownTime;
        isApplying = true;
        try { Applier.Process(EffectData.boosters, Unit); }
        finally { isApplying = false; }
    }
}

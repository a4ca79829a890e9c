namespace Battle;

/// <summary>Keeps other boosters on the carrier, depending on how much of its health it has.</summary>
public sealed class HealthDependentBoosterData : BoosterEffectData
{
    /// <summary>The first that fits counts.</summary>
    public HealthRangeBoosters[] healthRangeBoostersList { get; init; } = [];
    /// <summary>
    /// Asked when the booster is added and in each new stage. If it is shut then, the health is not watched until it is asked again.
    /// </summary>
    public Lock? @lock { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.BeginAgain;

    internal override BoosterEffect Create(BoosterGrant grant) => new HealthDependentBooster(this, grant);

    /// <summary>1 is full health.</summary>
    public sealed class HealthRangeBoosters
    {
        public float minExclusive { get; init; }
        public float maxInclusive { get; init; }
        public BoostersForTargets[] boostersForTargets { get; init; } = [];

        public bool Contains(float number) => minExclusive < number && number <= maxInclusive;
    }
}

public sealed class HealthDependentBooster(HealthDependentBoosterData data, BoosterGrant grant)
    : SwitchingBooster<HealthDependentBoosterData>(data, grant)
{
    HealthDependentBoosterData.HealthRangeBoosters? range;

    bool IsOpen => LocksResolver.IsUnlocked(EffectData.@lock);

    public override void Reactivate()
    {
        if (!IsOpen) return;
        Resubscribe();
        Evaluate();
    }

    protected override IDisposable? Subscribe()
    {
        if (!IsOpen) return null;
        var health = Unit.Health!;
        HealthChanged changed = (_, _, _) => Evaluate();
        health.OnValueChanged += changed;
        health.OnRevive += Evaluate;
        return new Undo(() =>
        {
            health.OnValueChanged -= changed;
            health.OnRevive -= Evaluate;
        });
    }

    void Evaluate()
    {
        float part = (float)(Unit.Health!.CurrentValue / Unit.Health.MaxValue);
        HealthDependentBoosterData.HealthRangeBoosters? newRange = null;
        foreach (var candidate in EffectData.healthRangeBoostersList)
            if (candidate.Contains(part)) newRange ??= candidate;
        if (newRange != range) SwitchTo((range = newRange)?.boostersForTargets ?? []);
    }
}

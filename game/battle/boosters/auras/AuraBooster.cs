namespace Battle;

/// <summary>Gives boosters to the units around its carrier, for as long as they stay there.</summary>
public sealed class AuraBoosterData : BoosterEffectData
{
    public BoosterVfx? ActivateEffectTemplate { get; init; }
    public float Time { get; init; }
    public float Radius { get; init; }
    public BoosterEffectData[] AuraBoosters { get; init; } = [];
    /// <summary>The sides that it reaches. Player or Allies stands for both of these and the neutrals.</summary>
    public Fraction[] Fractions { get; init; } = [];
    /// <summary>When there are any, an enemy must have one of them.</summary>
    public EnemyTag[] Tags { get; init; } = [];

    internal override RepeatedAdd Repeat => Time > 0 ? RepeatedAdd.ReactivateOnce : RepeatedAdd.BeginAgain;

    internal override BoosterEffect Create(BoosterGrant grant) => new AuraBooster(this, grant);
}

public sealed class AuraBooster(AuraBoosterData data, BoosterGrant grant) : TimedBooster<AuraBoosterData>(data, grant, data.Time)
{
    readonly AuraManager manager = grant.Holder.Scope.Get<AuraManager>();
    readonly Layers layers = AttackLayers.GetMaskForFractions(data.Fractions);
    readonly Unit[] nearbyUnits = new Unit[HitColliderExtensions.MostFound];
    Colliders colliders = grant.Holder.Scope.Get<Colliders>();

    protected override BoosterVfx? Vfx => EffectData.ActivateEffectTemplate;

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        int count = 0;
        foreach (var unit in nearbyUnits.AsSpan(0, colliders.UnitsWithin(Unit.WorldPosition, EffectData.Radius, layers, nearbyUnits)))
            if (EffectData.Tags.Length == 0 || unit is not Enemy enemy || Array.IndexOf(EffectData.Tags, enemy.Tag) >= 0)
                nearbyUnits[count++] = unit;
        manager.RegisterAura(this, nearbyUnits.AsSpan(0, count), EffectData.AuraBoosters);
        return true;
    }

    public override void Stop()
    {
        base.Stop();
        manager.UnregisterAura(this);
    }

    public override void OnScopeChanged()
    {
        base.OnScopeChanged();
        colliders = Scope.Get<Colliders>();
        Reactivate();
    }
}

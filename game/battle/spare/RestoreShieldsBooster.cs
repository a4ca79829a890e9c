namespace Battle;

/// <summary>Refills the carrier's shield once, if it has one.</summary>
public sealed class RestoreShieldsBoosterData : BoosterEffectData
{
    /// <summary>A part of the shield's capacity.</summary>
    public double restorePercent { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new RestoreShieldsBooster(this, grant);
}

public sealed class RestoreShieldsBooster(RestoreShieldsBoosterData data, BoosterGrant grant)
    : InstantBooster<RestoreShieldsBoosterData>(data, grant)
{
    public override float NormalizedTime => 1;

    public override void Reactivate()
    {
        ShowBriefly(EffectData.activateEffectTemplate);
        Unit.Health!.RestoreShields(EffectData.restorePercent, true);
    }
}

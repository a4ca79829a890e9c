namespace Battle;

/// <summary>An enemy that carries it stays where it is when it would vanish or dodge.</summary>
public sealed class NoTeleportBoosterData : BoosterEffectData
{
    public float time { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new NoTeleportBooster(this, grant);
}

public sealed class NoTeleportBooster(NoTeleportBoosterData data, BoosterGrant grant)
    : TimedBooster<NoTeleportBoosterData>(data, grant, data.time)
{
    protected override BoosterVfx? Vfx => EffectData.activateEffectTemplate;
}

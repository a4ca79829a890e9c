namespace Battle;

/// <summary>Every critical hit of the carrier also hands out these boosters.</summary>
public sealed class CriticalBoosterData : BoosterEffectData
{
    public float time { get; init; } = -1;
    public BoostersForTargets[] boosters { get; init; } = [];

    internal override BoosterEffect Create(BoosterGrant grant) => new CriticalBooster(this, grant);
}

public sealed class CriticalBooster(CriticalBoosterData data, BoosterGrant grant)
    : TimedBooster<CriticalBoosterData>(data, grant, data.time);

/// <summary>Lets weapons make double critical hits: those with one of the tags or, without tags, all.</summary>
public sealed class DoubleCriticalBoosterData : BoosterEffectData
{
    public BoosterVfx? ActivateEffectTemplate { get; init; }
    public float Time { get; init; } = -1;
    [WeaponTag] public string[] WeaponTags { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new DoubleCriticalBooster(this, grant);
}

public sealed class DoubleCriticalBooster(DoubleCriticalBoosterData data, BoosterGrant grant)
    : TimedBooster<DoubleCriticalBoosterData>(data, grant, data.Time)
{
    protected override BoosterVfx? Vfx => EffectData.ActivateEffectTemplate;

    public bool Enabled(IReadOnlySet<string> weaponTags) => Admits(EffectData.WeaponTags, weaponTags);
}

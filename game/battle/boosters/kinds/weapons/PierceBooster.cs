namespace Battle;

/// <summary>The carrier's shots fly on through units that they hit. With a tag, this holds only for weapons that have it.</summary>
public sealed class PierceBoosterData : BoosterEffectData
{
    public float time { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }
    [WeaponTag] public string? weaponTag { get; init; }

    internal override RepeatedAdd Repeat => time > 0 ? RepeatedAdd.ReactivateOnce : RepeatedAdd.BeginAgain;

    internal override BoosterEffect Create(BoosterGrant grant) => new PierceBooster(this, grant);
}

public sealed class PierceBooster(PierceBoosterData data, BoosterGrant grant) : TimedBooster<PierceBoosterData>(data, grant, data.time)
{
    protected override BoosterVfx? Vfx => EffectData.activateEffectTemplate;

    public bool Enabled(IReadOnlySet<string> weaponTags) =>
        string.IsNullOrEmpty(EffectData.weaponTag) || weaponTags.Contains(EffectData.weaponTag);
}

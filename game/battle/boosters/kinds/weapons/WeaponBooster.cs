namespace Battle;

/// <summary>A chance for every hit of the carrier's weapons to hand out boosters.</summary>
public sealed class WeaponBoosterData : BoosterEffectData
{
    public Lock? @lock { get; init; }
    public float time { get; init; } = -1;
    /// <summary>From 0 to 1. `chance` counts for each stack, `baseChance` once.</summary>
    public float chance { get; init; }
    public float baseChance { get; init; }
    public BoosterEffectData[] booster { get; init; } = [];
    public BoosterTarget target { get; init; }
    public float targetVariable { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }
    /// <summary>Unlike in other kinds, 0 does not mean "no limit".</summary>
    public int maxStackCount { get; init; } = 1;
    public bool sumBoostersOnStack { get; init; } = true;
    public bool sumChanceOnStack { get; init; } = true;
    public bool mustUseOnlyWithMainWeapon { get; init; }
    [WeaponTag] public string? weaponTag { get; init; }

    internal override int StackLimit => time > 0 ? 0 : maxStackCount;
    internal override BoosterEffect Create(BoosterGrant grant) => new WeaponBooster(this, grant);
}

public sealed class WeaponBooster(WeaponBoosterData data, BoosterGrant grant)
    : TimedBooster<WeaponBoosterData>(data, grant, data.time), IStackable
{
    int stacks;

    /// <summary>With how many stacks its boosters are handed out.</summary>
    public int StackCount => EffectData.sumBoostersOnStack ? stacks : 1;
    public float Chance => EffectData.baseChance + EffectData.chance * (EffectData.sumChanceOnStack ? stacks : 1);

    internal override bool IsDormant => !LocksResolver.IsUnlocked(EffectData.@lock);
    protected override BoosterVfx? Vfx => EffectData.activateEffectTemplate;

    public override void Reactivate()
    {
        base.Reactivate();
        if (stacks < EffectData.maxStackCount) stacks++;
    }
}

namespace Battle;

/// <summary>Hands out boosters each time a special or ultimate weapon is used.</summary>
public sealed class AfterSpecialWeaponUseBoosterData : BoosterEffectData
{
    public enum Type { Any = 0, Special = 1, Ultimate = 2 }

    public Type weaponType { get; init; }
    /// <summary>When there are any, the weapon must have one of them. Upper and lower case make no difference.</summary>
    [WeaponTag] public string[] weaponTags { get; init; } = [];
    public BoostersForTargets[] boosters { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new AfterSpecialWeaponUseBooster(this, grant);

    internal bool Answers(in OnSpecialWeaponUseMessage use) =>
        (weaponType == Type.Any
            || use.config.EquipType == (weaponType == Type.Special ? WeaponType.Special : WeaponType.Ultimate).GetEquipType())
        && (weaponTags.Length == 0
            || weaponTags.Intersect(use.baseWeaponCharacteristics.WeaponTags, StringComparer.OrdinalIgnoreCase).Any());
}

public sealed class AfterSpecialWeaponUseBooster(AfterSpecialWeaponUseBoosterData data, BoosterGrant grant)
    : BoosterEffect<AfterSpecialWeaponUseBoosterData>(data, grant)
{
    protected override IDisposable Subscribe() => Scope.Get<GlobalMessageBus>().Subscribe((in OnSpecialWeaponUseMessage use) =>
    {
        if (Unit.Alive && EffectData.Answers(use)) Applier.Process(EffectData.boosters, Unit);
    });
}

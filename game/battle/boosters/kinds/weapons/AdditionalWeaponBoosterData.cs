namespace Battle;

/// <summary>A weapon that fires by itself, beside the carrier's own. Further stacks can make it a stronger one.</summary>
public sealed class AdditionalWeaponBoosterData : BoosterEffectData
{
    /// <summary>It fires only while the hero's main weapon has this tag.</summary>
    [WeaponTag] public string? worksWithWeaponsWithTag { get; init; }
    public GadgetEquipData? gadgetsCondition { get; init; }
    public required BaseWeaponCharacteristics weaponCharacteristics { get; init; }
    /// <summary>The part of the carrier where shots start; without one, its middle.</summary>
    public string? transformName { get; init; }
    /// <summary>Seconds and attacks after which it ends; not above 0: never.</summary>
    public float time { get; init; }
    public int maxShotsCount { get; init; } = -1;
    public PerStackData[] perStackData { get; init; } = [];
    /// <summary>It fires only while the carrier is in its attack state.</summary>
    public bool syncWithMainWeapon { get; init; }
    public AttackDirectionData? overrideAttackDirectionData { get; init; }
    public bool AttackWithoutTarget { get; init; }

    public BaseWeaponCharacteristics GetForStack(int stackCount) =>
        perStackData.Where(d => d.stackCount <= stackCount).MaxBy(d => d.stackCount)?.weaponCharacteristics ?? weaponCharacteristics;

    internal override int StackLimit => time > 0 || maxShotsCount > 0 ? 0 : perStackData.Select(entry => entry.stackCount).Append(1).Max();
    internal override BoosterEffect Create(BoosterGrant grant) => new AdditionalWeaponBooster(this, grant);

    /// <summary>The weapon from so many stacks on.</summary>
    public sealed class PerStackData
    {
        public int stackCount { get; init; }
        public required BaseWeaponCharacteristics weaponCharacteristics { get; init; }
    }

    /// <summary>It fires only if so many gadgets with this tag, of this grade or a better one, were worn when it was mounted.</summary>
    public sealed class GadgetEquipData
    {
        [GadgetTag] public string? gadgetTag { get; init; }
        public Grade grade { get; init; }
        public int count { get; init; }
    }
}

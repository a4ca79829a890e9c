namespace Battle;

/// <summary>
/// Lends the hero a weapon: a main one for seconds or shots, a charged one for one use, or until it is empty if its config has
/// KeepActiveWhileChargesExist.
/// </summary>
public sealed class TempWeaponBoosterData : BoosterEffectData
{
    public enum DurationType { Time = 0, ShotsCount = 1 }

    public DurationType TypeOfDuration { get; init; }
    public float DurationValue { get; init; }
    public WeaponType WeaponType { get; init; }
    public required WeaponDataConfigBase Config { get; init; }
    public Grade WeaponGrade { get; init; }
    /// <summary>It has the grade of what is equipped in its slot, if anything is.</summary>
    public bool CopyGradeFromCurrentEquip { get; init; }
    /// <summary>A main weapon is taken in hand at once, a charged one fired.</summary>
    public bool ImmediateUse { get; init; }
    /// <summary>The charged weapons of the other slots cannot be used meanwhile.</summary>
    public bool LockOtherWeapons { get; init; }

    internal override bool IsHeroOnly => true;
    internal override BoosterEffect Create(BoosterGrant grant) => new TempWeaponBooster(this, grant);

    /// <summary>One at a time: the one before gives the equipment back first.</summary>
    internal override bool TryJoin(BoosterEffectsHolder holder, int stackCount, out BoosterEffect? held)
    {
        if (holder.OwnEffects.Find(static effect => effect is TempWeaponBooster) is { } before) holder.Remove(before);
        held = null;
        return false;
    }

    protected override void Check(Action<string> fault)
    {
        if (WeaponType is not (WeaponType.Main or WeaponType.Special or WeaponType.Ultimate)) fault($"the hero has no slot {WeaponType}");
        else if (WeaponType != WeaponType.Main && Config is not SpecialWeaponConfig) fault($"{Config} has no charges");
    }
}

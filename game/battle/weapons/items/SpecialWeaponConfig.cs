namespace Battle;

public enum ReloadType { Time = 0, Kill = 1, ResCollect = 2, NoReload = 3 }

public enum DurationType { Time = 0, Shots = 1 }

/// <summary>A special or ultimate weapon: it has charges, and each takes over the hero's firing for a while.</summary>
public class SpecialWeaponConfig : WeaponDataConfigBase
{
    /// <summary>The timing of one grade.</summary>
    public sealed record PerGradeData(Grade Grade, float StartDelay, float ExitDelay, float DurationValue, int StartChargesCount);

    public EquipType equipType = EquipType.SpecialWeapon;
    public int chargesCount;
    public ReloadType reloadType;
    /// <summary>Seconds or kills for a refill.</summary>
    public float reloadValue;
    public float ReloadCountAtOneTime { get; init; } = 1;
    /// <summary>What must be collected for a refill, and how much of it.</summary>
    public PriceData.PriceElement? reloadResourceToCollect;

    public DurationType durationType;
    /// <summary>Seconds or shots of one use.</summary>
    public float durationValue;
    public float startDelay = 1, exitDelay = 1;
    public PerGradeData[] perGradeDelays = [];

    /// <summary>It is not taken into the hands: the main weapon only pauses for the start delay.</summary>
    public bool isFakeWeapon;
    public IReadOnlyList<BoostersForTargets> OnUseBoosters { get; init; } = [];
    public bool alwaysUpdateTarget;
    /// <summary>The hero keeps it in hand between uses until it is empty.</summary>
    public bool KeepActiveWhileChargesExist { get; init; }

    public override EquipType EquipType => equipType;
    public override bool AlwaysUpdateTarget => alwaysUpdateTarget;

    public float StartDelay(Grade grade) => DataFor(grade)?.StartDelay ?? startDelay;
    public float ExitDelay(Grade grade) => DataFor(grade)?.ExitDelay ?? exitDelay;
    public float DurationValue(Grade grade) => DataFor(grade)?.DurationValue ?? durationValue;
    /// <summary>For weapons that are refilled by kills; all others start full.</summary>
    public int StartChargesCount(Grade grade) => DataFor(grade)?.StartChargesCount ?? 0;

    PerGradeData? DataFor(Grade grade) => Array.Find(perGradeDelays, data => data.Grade == grade);

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (equipType is not (EquipType.SpecialWeapon or EquipType.UltimateWeapon))
            fault("equipType must be SpecialWeapon or UltimateWeapon");
        if (reloadType == ReloadType.ResCollect && reloadResourceToCollect == null) fault("ResCollect needs a reloadResourceToCollect");
    }
}

/// <summary>A special weapon whose use is its boosters; the HUD shows an effect for as long as they last.</summary>
public sealed class BoosterSpecialWeaponConfig : SpecialWeaponConfig
{
    public sealed record PerGradeVFXTime(Grade Grade, float Time);

    public PerGradeVFXTime[] PerGradeVFXTimes { get; init; } = [];

    public float GetVFXTime(Grade grade) => Array.Find(PerGradeVFXTimes, entry => entry.Grade == grade)?.Time ?? 0;
}

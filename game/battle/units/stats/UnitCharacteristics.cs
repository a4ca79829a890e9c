namespace Battle;

/// <summary>What a unit is like before any booster.</summary>
public abstract class UnitCharacteristics : Definition
{
    public required long MaxHealth { get; init; }
    /// <summary>All damage to it is divided by this.</summary>
    public double DamageReduceDelimiter { get; init; } = 1;
    /// <summary>Multiplied by BattleGlobals.moveActionSpeedMultiplier it is metres a second.</summary>
    public double MoveSpeed { get; init; }
    public double RotationSpeed { get; init; } = 2;
    /// <summary>A last hit of at least this much bursts it; below 0 none does.</summary>
    public double DamageForExplosion { get; init; } = -1;
    /// <summary>Taken off every hit.</summary>
    public double Armor { get; init; }
    public double PickUpRadius { get; init; } = 3;
    public IReadOnlyList<ResistBoosterData> BoosterResists { get; init; } = [];
    /// <summary>How it flies when it jumps or a blast throws it. Null: no blast throws it.</summary>
    public UnitBallisticJumpSettings? BallisticsSettings { get; init; }

    public virtual bool DontScaleHealth => false;

    protected override void Check(Action<string> fault)
    {
        if (MaxHealth < 1) fault("a unit needs at least 1 hit point");
        if (DamageReduceDelimiter <= 0) fault("the damage divisor must be above 0");
    }
}

/// <summary>What a hero is like before gear, levels and talents.</summary>
public sealed class CharacterCharacteristics : UnitCharacteristics
{
    public IReadOnlyList<BoosterEffectData> FromStartBoosters { get; init; } = [];
    public int BasePower { get; init; }
    public float? BasePowerPctStack { get; init; }

    /// <summary>What its start boosters do to statistics, as the player reads it.</summary>
    public List<string> GetAbilityValues() =>
        [.. FromStartBoosters.OfType<ParamModificatorBoosterData>().Select(booster => booster.GetInfoForLevel(1, false))];

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (MoveSpeed <= 0) fault("a hero must be able to walk");
    }
}

/// <summary>The flight of a unit that jumps or that a blast throws.</summary>
public sealed class UnitBallisticJumpSettings : Definition
{
    public double impulseModifier;
    /// <summary>How fast the flight's time runs.</summary>
    public float dropSpeed = 1;
    public float dropGravity = 9.81f;
}

namespace Data.Episodes;

public enum PowerMode { EASY = 0, NORMAL = 1, HARD = 2 }

/// <summary>
/// The might that an episode is made for, and what the enemies get for each step by which the player's is higher or lower.
/// </summary>
public sealed class PowerRequirement
{
    public int requiredPower { get; init; }
    public ModificatorType debuffModificationType { get; init; }
    public float debuffStep { get; init; }
    public IReadOnlyList<BoosterEffectData> debuffBoosters { get; init; } = [];
    public ModificatorType buffModificationType { get; init; }
    public float buffStep { get; init; }
    public IReadOnlyList<BoosterEffectData> buffBoosters { get; init; } = [];

    /// <summary>Fractions, despite their names: 0.1 is a tenth.</summary>
    public float easyOffsetFromNormalInPercent { get; init; }
    public float hardOffsetFromNormalInPercent { get; init; }

    public PowerMode GetMode(float might) =>
        requiredPower - requiredPower * hardOffsetFromNormalInPercent > might ? PowerMode.HARD
        : requiredPower + requiredPower * easyOffsetFromNormalInPercent < might ? PowerMode.EASY
        : PowerMode.NORMAL;
}

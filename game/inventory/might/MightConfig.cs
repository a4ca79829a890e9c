namespace Meta.Might;

/// <summary>How fast the lagging might follows the highest one, and what might does to enemies.</summary>
public sealed class MightConfig : Definition, IDefinitionSingle
{
    /// <summary>The part of the gap that one step closes, from 0 to 1.</summary>
    public required float LaggingPercentAtStartOfDay { get; init; }
    public required float LaggingPercentAtStartOfMission { get; init; }
    public required float LaggingPercentAtEndODefaultEpisode { get; init; }
    public int enemiesHpCoef1 { get; init; } = 105;
    public int enemiesDamageCoef1 { get; init; } = 700;
    public float enemiesDamageCoef2 { get; init; } = 100f / 7;
    public float enemiesDamageCoef3 { get; init; } = 2f / 3;

    /// <summary>By how much enemies grow at that might: 0 leaves them as they are.</summary>
    public float UseFormula(float might, FormulaType type, float defaultPlayerHp) => type switch
    {
        FormulaType.A => might / enemiesHpCoef1 - 1,
        FormulaType.B =>
            enemiesDamageCoef3 * ((might / enemiesDamageCoef1 + 1) * (enemiesDamageCoef2 * might + defaultPlayerHp) / defaultPlayerHp) - 1,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    protected override void Check(Action<string> fault)
    {
        float[] parts = [LaggingPercentAtStartOfDay, LaggingPercentAtStartOfMission, LaggingPercentAtEndODefaultEpisode];
        if (parts.Any(part => part is < 0 or > 1)) fault("the lagging fractions lie between 0 and 1");
        if (enemiesHpCoef1 <= 0 || enemiesDamageCoef1 <= 0) fault("the first coefficients are divisors and must be above 0");
    }
}

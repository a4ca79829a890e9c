namespace Battle;

/// <summary>A booster that is handed out if its lock is open.</summary>
public sealed class BoosterConfig
{
    public Lock? Lock { get; init; }
    public required BoosterEffectData Booster { get; init; }

    /// <summary>Stacks.</summary>
    public int Count { get; init; } = 1;
}

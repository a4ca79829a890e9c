namespace Data.Settings;

/// <summary>When the player is asked what he thinks of the game, and from how many stars on he is sent to the store to say so.</summary>
public sealed class RateUsConfig : Definition, IDefinitionSingle
{
    public Lock? @lock { get; init; }
    public int minStarsToStore { get; init; } = 3;
    [TimeDisplay(TimeIn.Days)] public float minShowIntervalDays { get; init; } = 1;
}

namespace Data.Episodes;

/// <summary>The episode that a new player plays before the hub, and what says that this is over.</summary>
public sealed class TutorData : Definition, IDefinitionSingle
{
    public required Lock tutorCondition { get; init; }

    /// <summary>Names the last level of the tutorial.</summary>
    public required ByLvlLockCondition tutorLvlsLock { get; init; }
    public required EpisodeConfig tutorLevels { get; init; }
}

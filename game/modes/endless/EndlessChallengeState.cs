namespace Meta.EndlessChallenge;

public sealed class EndlessChallengeState : StateBase
{
    /// <summary>Empty while no challenge is drawn.</summary>
    public string? episodeConfigId { get; set; }
    public List<ChallengePropertyData> propertyDataList { get; set; } = [];
    public int currentStage { get; set; }
    [Within(0)] public int rerollCount { get; set; }
    public bool wasChallengePassBought { get; set; }
}

public sealed record ChallengePropertyData(string propertyId, bool isActive);

/// <summary>The drawn challenge, or one of its properties, has changed.</summary>
public readonly record struct ChallengeChangedEvent;

public readonly record struct ChallengeRewardsPassBoughtEvent;

namespace Meta.LeaderboardEvents;

/// <summary>The nearest of the server's periodical boards, as it was last taken over.</summary>
public sealed class LeaderboardEventsState : StateBase
{
    public string? nearestLeaderboardType { get; set; }
    public bool active { get; set; }
    /// <summary>When `active` changes next.</summary>
    public DateTime nextDateTime { get; set; }
}

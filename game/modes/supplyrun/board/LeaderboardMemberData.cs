namespace Meta.Leaderboards;

/// <summary>A row of the ranking. Places count from 1.</summary>
public record LeaderboardMemberData(int leaderboardPoints, int placeNumber, string memberName, bool isPlayer) : ILeaderboardMemberData
{
    public int GetLeaderboardPoints() => leaderboardPoints;
    public string GetMemberName() => memberName;
}

/// <summary>A row of the ranking while the player's change of place is shown.</summary>
public sealed record AnimatedLeaderboardMemberData : LeaderboardMemberData
{
    public AnimatedLeaderboardMemberData(LeaderboardMemberData row) : base(row) { }

    /// <summary>The player as last seen.</summary>
    public bool isFakePlayer { get; init; }
    /// <summary>The bot that stands where the player stood.</summary>
    public bool isPlaceOfFakePlayer { get; init; }
    /// <summary>The bot that has to make room for the player.</summary>
    public bool isPlaceOfPlayer { get; init; }
}

using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

public sealed class GlobalLeaderboardsState : StateBase
{
    /// <summary>Gained since the player last looked at the default board.</summary>
    [Within(0)] public int unseenPoints { get; set; }
    /// <summary>The same for the events' boards.</summary>
    public Dictionary<string, int> unseenPointsWithTypes { get; set; } = [];
    /// <summary>By board: points that have left, and of which no answer has told yet.</summary>
    public Dictionary<string, PointsOnTheirWay> pointsOnTheirWay { get; set; } = [];
    /// <summary>By server and board: a prize that was claimed, and is not paid yet.</summary>
    public Dictionary<string, PrizeOnItsWay> prizesOnTheirWay { get; set; } = [];
}

public sealed class PointsOnTheirWay
{
    /// <summary>Their server's address; empty for the game's own. Elsewhere they count as if they had never left.</summary>
    public string host { get; set; } = "";
    public Guid groupId { get; set; }
    /// <summary>What the player had in that group when they left.</summary>
    public long pointsBefore { get; set; }
    [Within(0)] public int count { get; set; }
}

public sealed class PrizeOnItsWay
{
    public Guid groupId { get; set; }
    public int place { get; set; }
    public List<ItemData> items { get; set; } = [];
}

/// <summary>Something that is known of that board has changed.</summary>
public readonly record struct OnLeaderboardUpdated(string Type);

/// <summary>The time of the player's group has run out.</summary>
public readonly record struct OnLeaderboardEnded(string Type);

/// <summary>The server was asked about a board that runs, whether or not it answered.</summary>
public readonly record struct OnServerDataRefreshed(string Type);

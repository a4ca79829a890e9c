using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

public sealed class GlobalLeaderboardsState : StateBase
{
    /// <summary>Gained since the player last looked at the default board.</summary>
    [Within(0)] public int unseenPoints { get; set; }
    /// <summary>The same for the events' boards.</summary>
    public Dictionary<string, int> unseenPointsWithTypes { get; set; } = [];
    /// <summary>By board: points that were sent, and whose arrival no answer has confirmed yet.</summary>
    public Dictionary<string, PointsOnTheirWay> pointsOnTheirWay { get; set; } = [];
    /// <summary>By server and board: a prize that is being claimed, and is not paid yet.</summary>
    public Dictionary<string, PrizeOnItsWay> prizesOnTheirWay { get; set; } = [];
}

public sealed class PointsOnTheirWay
{
    /// <summary>The address of the server they were sent to; empty for the game's own. For other servers, they count as not sent.</summary>
    public string host { get; set; } = "";
    public Guid groupId { get; set; }
    /// <summary>The player's points in that group when these were sent.</summary>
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

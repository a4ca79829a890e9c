namespace Meta.CheatersMarking;

public sealed class CheaterConditionsState : StateBase
{
    public TimeMark lastOpenedGameDate { get; set; }
    public TimeMark lastOpenedLeaderboardDate { get; set; }
    [Within(0)] public int numberOfDaysActivity { get; set; }
    [Within(0)] public int numberOfDaysActivityInLeaderboard { get; set; }

    /// <summary>By their type, for all boards but the main one.</summary>
    public Dictionary<string, int> numberOfDaysActivityInLeaderboards { get; set; } = [];
    public Dictionary<string, TimeMark> lastOpenedLeaderboardsDate { get; set; } = [];

    /// <summary>By the condition's id.</summary>
    public Dictionary<string, int> progresses { get; set; } = [];
}

/// <summary>The server's boards, as far as the conditions ask them.</summary>
public interface ILeaderboardPoints
{
    /// <summary>The type of the main board.</summary>
    string LeaderboardType { get; }

    /// <summary>The player's points in his current group.</summary>
    int GetFullPoints(string leaderboardType);
}

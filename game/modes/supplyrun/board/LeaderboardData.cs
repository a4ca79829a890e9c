using Newtonsoft.Json;

namespace Meta.Leaderboards;

public enum LeaderboardState { Inactive = 0, Completed = 1, Active = 2 }

public abstract class LeaderboardStateBase : StateBase
{
    public LeaderboardData leaderboard { get; set; } = new();
    public int periodCount { get; set; }
}

public sealed class SupplyRunLeaderboardState : LeaderboardStateBase, IWithVersionState
{
    public int Version => 1;
    public bool wasLeaderboardShownToday { get; set; }
}

public interface ILeaderboardMemberData
{
    int GetLeaderboardPoints();
    string GetMemberName();
}

/// <summary>One period, and the player's own row in it.</summary>
public sealed class LeaderboardData : ILeaderboardMemberData
{
    /// <summary>Midnight of its first day; not set before the first period.</summary>
    public TimeMark startEventDate { get; set; }

    /// <summary>Midnight of the first day, even if startEventDate was shifted when a wrong clock was put right.</summary>
    [JsonIgnore] public DateTime FirstDay => startEventDate.Time.Date;
    public bool wasPrizeClaimed { get; set; }
    public int leaderboardPoints { get; set; }
    /// <summary>The player's place when he last looked; 0 for never.</summary>
    public int lastPlayerPlace { get; set; }
    public int unseenLeaderboardPoints { get; set; }
    public List<LeaderboardBotData> leaderboardBotDataList { get; set; } = [];

    public int GetLeaderboardPoints() => leaderboardPoints;
    public string GetMemberName() => "";
}

public sealed class LeaderboardBotData : ILeaderboardMemberData
{
    /// <summary>The id of its LeaderboardBot, which says how active it is.</summary>
    public int id { get; set; }
    public string botName { get; set; } = "";
    public int leaderboardPoints { get; set; }
    /// <summary>What it has yet to do, by day from 1.</summary>
    public Dictionary<int, EventDayData> eventDayDataList { get; set; } = [];

    public int GetLeaderboardPoints() => leaderboardPoints;
    public string GetMemberName() => botName;
}

public sealed class EventDayData
{
    public List<GamePassData> gamePassDataList { get; set; } = [];
    public List<AddSourceData> addSourceDataList { get; set; } = [];
    public List<ProgressRewardData> progressRewardsList { get; set; } = [];

    [JsonIgnore] public bool IsEmpty => gamePassDataList.Count + addSourceDataList.Count + progressRewardsList.Count == 0;
}

public abstract class BotActivity
{
    /// <summary>The time after midnight of its day.</summary>
    public SerializedTime activityTime { get; set; }
}

public sealed class GamePassData : BotActivity
{
    public float rewardMultiplier { get; set; }
}

public sealed class AddSourceData : BotActivity;

public sealed class ProgressRewardData : BotActivity;

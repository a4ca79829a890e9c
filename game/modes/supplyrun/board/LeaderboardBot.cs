namespace Data.Leaderboards;

public sealed class LeaderboardBots
{
    public required LeaderboardBot leaderboardBot { get; init; }
    public int botsCount { get; init; }
}

/// <summary>How active a bot is. Its numbers a day are averages: 1.7 is once, and seven times in ten once more.</summary>
public sealed class LeaderboardBot : Definition
{
    public int id { get; init; }
    public required ActivityPeriodList activityPeriodList { get; init; }
    public float minGamePassCountPerDay { get; init; }
    public float maxGamePassCountPerDay { get; init; }
    public float minRewardMultiplier { get; init; } = 1;
    public float maxRewardMultiplier { get; init; } = 1;
    /// <summary>Points that come without a run, as if bought.</summary>
    public float addSourceProbabilityPerDay { get; init; }
    /// <summary>In place of that, on the last day.</summary>
    public float lastDayDonationChance { get; init; }
    public AddSourceList? addSourceList { get; init; }
    public float progressRewardsProbabilityPerDay { get; init; }
    public AddSourceList? progressRewardsList { get; init; }
    public required DefaultNamesConfig defaultNamesConfig { get; init; }
}

public sealed class ActivityPeriodList : Definition
{
    public required IReadOnlyList<ActivityPeriod> activityPeriods { get; init; }
}

/// <summary>Seconds after midnight, UTC, both included.</summary>
public sealed class ActivityPeriod
{
    public SerializedTime minEndTimeInDayGMT { get; init; }
    public SerializedTime maxEndTimeInDayGMT { get; init; }
}

public sealed class AddSourceList
{
    public required IReadOnlyList<AddSource> addSources { get; init; }
}

public sealed class AddSource : IRandomByWeight
{
    public int weight { get; init; } = 1;
    public int eventResourceCount { get; init; }

    int IRandomByWeight.Weight => weight;
}

/// <summary>What a bot's run is worth: the most of these that is open to the player. The first is always open.</summary>
public sealed class GamePassRewardList
{
    public IReadOnlyList<GamePassReward> gamePassRewards { get; init; } = [];
}

public sealed class GamePassReward
{
    public Lock? claimLock { get; init; }
    public int eventResourceCount { get; init; }
}

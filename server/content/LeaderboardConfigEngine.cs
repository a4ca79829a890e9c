/*
 * Holds the leaderboards as they are written in boards.json and turns them into the form that the
 * game is told. AcceptBoards calls Checked and then Convert on each board; Convert walks down the
 * tree from board to places, prizes, sets and single rewards, and keeps their order. An exception
 * from either step makes EditedFile log the file as broken and keep its last good value, so one
 * bad board holds back all changes in the file. What the operator leaves out keeps the default
 * given here.
 */
namespace Server.Utils;

/// <summary>
/// A leaderboard as the operator writes it; durations are seconds. Groups remember its version: add a new version, never edit an old one.
/// </summary>
public sealed class LeaderboardConfigEngine
{
    public string LeaderboardType { get; init; } = LeaderBoardsConfigShared.BaseType;
    public int LeaderboardVersion { get; init; }
    public string MinVersion { get; init; } = "0.0.0.0";
    public string MaxVersion { get; init; } = "1.1.1.1";
    public DateTime StartTime { get; init; }
    public DateTime UsersFillEndTime { get; init; }
    public int GroupActiveTime { get; init; }
    public int CooldownForUser { get; init; }
    public int TargetGroupSize { get; init; }
    public int MinSizeToShow { get; init; } = 10;
    public LeaderBoardRewardsEditor Rewards { get; init; } = new();
    public int MinAccountLifeTime { get; init; }
    public int MaxAccountLifeTime { get; init; }
    public int MinGroupsCountInHistory { get; init; }
    public int MaxGroupsCountInHistory { get; init; } = -1;

    /// <summary>Makes it a periodical board.</summary>
    public int? RepeatPeriod { get; init; }

    /// <summary>Multiplies what the townsfolk score, for a board whose points are harder or easier to come by.</summary>
    public double TownsfolkPace { get; init; } = 1;

    /// <summary>
    /// TownsfolkPace is not carried over: AcceptBoards keeps it beside the result, in Board, since
    /// only the server knows it.
    /// </summary>
    public LeaderBoardsConfigShared Convert()
    {
        // A RepeatPeriod decides the kind of board, and TargetGroupSize is then dropped; that is
        // why Checked asks for a size only where there is no period.
        var board = RepeatPeriod is { } period
            ? new LeaderBoardsPeriodicalConfigShared { Period = TimeSpan.FromSeconds(period) }
            : new LeaderBoardsConfigShared { TargetGroupSize = TargetGroupSize };
        board.Type = LeaderboardType;
        board.LeaderBoardVersion = LeaderboardVersion;
        board.From = StartTime;
        board.UsersFillEndTime = UsersFillEndTime;
        board.GroupActiveTime = TimeSpan.FromSeconds(GroupActiveTime);
        board.CooldownForUser = TimeSpan.FromSeconds(CooldownForUser);
        board.MinSizeToShow = MinSizeToShow;
        // Parse throws on text that is no version, which refuses the file just as a failed check
        // does.
        board.MinVersion = Version.Parse(MinVersion);
        board.MaxVersion = Version.Parse(MaxVersion);
        board.MinAccountLifeTime = TimeSpan.FromSeconds(MinAccountLifeTime);
        board.MaxAccountLifeTime = TimeSpan.FromSeconds(MaxAccountLifeTime);
        board.MinGroupsCountInHistory = MinGroupsCountInHistory;
        board.MaxGroupsCountInHistory = MaxGroupsCountInHistory;
        board.Rewards = new() { RewardsPerPlace = Rewards.Places.ConvertAll(place => place.Convert()) };
        return board;
    }

    /// <summary>Returns the board itself, or fails if the server could not run it.</summary>
    internal LeaderboardConfigEngine Checked()
    {
        // Comparing a missing RepeatPeriod gives false, so the negation lets a board without one
        // pass. With a GroupActiveTime of 3600, a period of 3600 passes and one of 1800 is
        // refused.
        Need(GroupActiveTime > 0 && !(RepeatPeriod < GroupActiveTime), "a GroupActiveTime that fits into its RepeatPeriod");
        Need(RepeatPeriod != null || TargetGroupSize > 0, "a TargetGroupSize");
        // Written as a range that must hold, so that NaN is refused too.
        Need(TownsfolkPace is >= 0 and <= 1_000_000, "a TownsfolkPace from 0 to a million");
        // A prize needs at least one set, a set at least one reward, and the weights of both must
        // be above 0. A place without prizes passes, as it adds nothing to this loop.
        foreach (var sets in Rewards.Places.SelectMany(place => place.Rewards).Select(prize => prize.sets))
            Need(sets.Count > 0
                && sets.All(set => set is { weight: > 0, list.Count: > 0 } && set.list.All(one => one.weight > 0)), "something to draw");
        return this;

        void Need(bool given, string what)
        {
            if (!given) throw new InvalidDataException($"version {LeaderboardVersion} needs {what}");
        }
    }
}

public sealed class LeaderBoardRewardsEditor
{
    public List<LeaderBoardPlaceEditor> Places { get; init; } = [];
}

public sealed class LeaderBoardPlaceEditor
{
    public string? icon { get; init; }
    public int PlaceFromInclusive { get; init; }
    public int PlaceToInclusive { get; init; }
    public List<RewardDataEditor> Rewards { get; init; } = [];

    internal PlaceRewardData Convert() => new()
    {
        Icon = icon,
        PlaceFrom = PlaceFromInclusive,
        PlaceTo = PlaceToInclusive,
        RewardSettings = Rewards.ConvertAll(prize => new RewardSettings
        {
            Sprite = prize.icon,
            Count = prize.count,
            RewardSets = prize.sets.ConvertAll(
                set => new RewardList { Weight = set.weight, Rewards = set.list.ConvertAll(one => one.Convert()) }),
        }),
    };
}

public sealed class RewardDataEditor
{
    public string? icon { get; init; }
    public int count { get; init; } = 1;
    public List<RewardsSetEditor> sets { get; init; } = [];
}

/// <summary>Written like a set of rewards in the game's own definitions.</summary>
public sealed class RewardsSetEditor
{
    public int weight { get; init; } = 1;
    public List<ResourceRewardEditor> list { get; init; } = [];
}

public sealed class ResourceRewardEditor
{
    public string? resource { get; init; }
    public string grade { get; init; } = "Common";
    public int resCount { get; init; } = 1;
    public int weight { get; init; } = 1;

    /// <summary>
    /// The grade has no property of its own in the result: it lies in ExtraData under GradeKey,
    /// where ContentAudit reads it back as a string.
    /// </summary>
    internal RewardDataWithWeight Convert() =>
        new() { Weight = weight, Count = resCount, Id = resource, ExtraData = new() { [RewardData.GradeKey] = grade } };
}

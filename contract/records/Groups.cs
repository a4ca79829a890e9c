namespace IronwakeServerShared.Services;

/// <summary>Those who compete on a leaderboard until EndTime.</summary>
[MessagePackObject]
public sealed class GroupDataShared_V2
{
    [Key(0)] public int LeaderBoardVersion { get; set; }
    [Key(1)] public Guid GroupId { get; set; }
    [Key(2)] public List<LeaderBoardUserDataShared_V2>? Users { get; set; }
    [Key(3)] public DateTime EndTime { get; set; }
    [Key(4)] public bool IsFilled { get; set; }

    /// <summary>Counted from 1.</summary>
    [Key(5)] public int YourPlace { get; set; }
    [Key(6)] public long YourPoints { get; set; }
}

[MessagePackObject]
public record struct LeaderBoardUserDataShared_V2(
    [property: Key(0)] string? Id,
    [property: Key(1)] string? NickName,
    [property: Key(2)] long Points,
    [property: Key(3)] string? Avatar,
    [property: Key(4)] string? Frame,
    [property: Key(5)] bool IsYou,
    [property: Key(6)] bool IsCheater);

/// <summary>A group as the first version of the calls tells it.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class GroupDataShared
{
    public int LeaderBoardVersion { get; set; }
    public Guid GroupId { get; set; }
    public List<LeaderBoardUserDataShared>? Users { get; set; }
    public DateTime EndTime { get; set; }
    public bool IsFilled { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public record struct LeaderBoardUserDataShared(
    string? Id, string? NickName, long Points, string? Avatar, string? Frame, bool IsYou, bool IsCheater);

/// <summary>What a player has won in a group that is over. Without rewards there is nothing to claim.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class UserRewardData
{
    public Guid GroupID { get; set; }
    public int Place { get; set; }
    public List<RewardData>? Rewards { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public class RewardData
{
    /// <summary>In ExtraData: the name of an item's grade.</summary>
    public const string GradeKey = "Grade";

    public string? Id { get; set; }
    public int Count { get; set; }
    public Dictionary<string, object?>? ExtraData { get; set; }
}

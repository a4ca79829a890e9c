using System.Threading;
using Grpc.Core;
using IronwakeServerShared.Services;

namespace Server;

// The leaderboards. The last answers are kept by type, so that their windows have something to show at once.
partial class ServerManager
{
    readonly Dictionary<string, GroupDataShared_V2?> cachedGroups = [];
    readonly Dictionary<string, UserRewardData?> cachedRewards = [];
    readonly Dictionary<string, Task> groupRequests = [];
    Task incrementRequest = Task.CompletedTask;

    /// <summary>Whether the last question for the unclaimed rewards of a type was answered.</summary>
    public Dictionary<string, bool> WasGetUnclaimedRewardsReceived { get; } = [];

    /// <summary>Whether each periodical board runs, and when that changes; the least date while it is not known.</summary>
    public Dictionary<string, (bool Active, DateTime Next)> StartLeaderboardsInfo { get; } = [];

    public GroupDataShared_V2? GetCachedGroupDataShared(string lbType) => cachedGroups.GetValueOrDefault(lbType);

    /// <summary>Joins a group if the player has none. Calls that come while a request runs get its answer.</summary>
    public async Task<GroupDataShared_V2?> GetCurrentGroupData(string nickName, string lbType, CancellationToken token)
    {
        if (!IsOnline) return GetCachedGroupDataShared(lbType);
        if (groupRequests.GetValueOrDefault(lbType) is { IsCompleted: false } running)
        {
            await running.WaitAsync(token);
            return GetCachedGroupDataShared(lbType);
        }
        var request = KeepGroup(lbType, Try(Calls.GetOrCreateCurrentGroupData_V2, (UserId, nickName, AppRoot.GameVersion, lbType), token));
        groupRequests[lbType] = request;
        return await request;
    }

    /// <summary>
    /// Calls wait for each other. Any answer but null means that the points were counted; with `expectedStanding` (see Wire.Standing),
    /// only the total in the answer tells whether they were.
    /// </summary>
    public async Task<GroupDataShared_V2?> IncrementPoints(
        int points, string lbType, CancellationToken token, string? expectedStanding = null)
    {
        while (!incrementRequest.IsCompleted) await incrementRequest.WaitAsync(token);
        var condition = expectedStanding == null ? null : new Metadata.Entry(Wire.StandingHeader, expectedStanding);
        var request = KeepGroup(lbType, Try(Calls.IncrementPoints_V2, (UserId, (long)points, lbType), token, condition));
        incrementRequest = request;
        return await request;
    }

    /// <summary>Null also from an older host, which does not know this call.</summary>
    public async Task<GroupDataShared_V2?> GetEndedGroup(string lbType, Guid groupId, CancellationToken token) =>
        SortByPoints((await Try(Calls.GetEndedGroup, (UserId, lbType, groupId), token)).Value);

    /// <summary>The rewards as the server last told them; it is not asked.</summary>
    public UserRewardData? GetUnclaimedRewards(string lbType) => cachedRewards.GetValueOrDefault(lbType);

    public async Task<UserRewardData?> GetUnclaimedRewards(string lbType, CancellationToken token)
    {
        WasGetUnclaimedRewardsReceived[lbType] = false;
        if (!IsOnline) return GetUnclaimedRewards(lbType);
        var answer = await Try(Calls.GetUnclaimedRewards_V2, (UserId, lbType), token);
        WasGetUnclaimedRewardsReceived[lbType] = answer.Arrived;
        return KeepRewards(lbType, answer);
    }

    public async Task<UserRewardData?> ClaimUnclaimedRewards(string lbType, CancellationToken token) =>
        KeepRewards(lbType, await Try(Calls.ClaimUnclaimedRewards_V2, (UserId, lbType), token));

    public async Task<LeaderBoardConfig?> GetConfigByVersion(int version, CancellationToken token) =>
        LogAnswer(await Try(Calls.GetConfigByVersion_V2, version, token));

    /// <summary>A failure reaches the caller.</summary>
    public async Task SetLeaderboardNickName(string nickName)
    {
        if (IsOnline) await Send(Calls.SetLeaderBoardNickName, (UserId, nickName), config.SaveTimeout, default);
    }

    public void SetAvatarAndFrame(string avatar, string frame) => _ = Try(Calls.SetAvatarAndFrame, (UserId, avatar, frame), default);

    /// <summary>The texts of another player's states, in the order of `typeNames`; "" for a state that he does not have.</summary>
    public async Task<List<string>?> GetUserStateInfo(string publicId, List<string> typeNames, CancellationToken token) =>
        (await TryExclusively(Calls.GetUserStateInfoArr, (publicId, typeNames), token)).Value;

    public async Task<(bool Active, DateTime Next)> GetEventLeaderboardInfo(string lbType, CancellationToken token)
    {
        if (!IsOnline) return StartLeaderboardsInfo.GetValueOrDefault(lbType);
        StartLeaderboardsInfo.TryAdd(lbType, default);
        var answer = await Try(Calls.GetInfo, (UserId, lbType), token);
        return answer.Arrived ? StartLeaderboardsInfo[lbType] = answer.Value : default;
    }

    /// <summary>The first periodical board that runs, or else the one that starts next. False when nothing is known of any.</summary>
    public bool GetNearestLeaderboardStartInfo(out KeyValuePair<string, (bool Active, DateTime Next)> nearest)
    {
        nearest = default;
        foreach (var board in StartLeaderboardsInfo)
        {
            if (!board.Value.Active && board.Value.Next == DateTime.MinValue) continue;
            if (nearest.Key == null || board.Value.Active || board.Value.Next < nearest.Value.Next) nearest = board;
            if (board.Value.Active) break;
        }
        return nearest.Key != null;
    }

    public async Task MarkAsCheater(CancellationToken token)
    {
        if ((await TryExclusively(Calls.MarkAsCheater, UserId, token)).Arrived) log.Info("MarkAsCheater sent");
    }

    async Task<GroupDataShared_V2?> KeepGroup(string lbType, Task<Answer<GroupDataShared_V2?>> request)
    {
        var (arrived, group) = await request;
        return arrived ? cachedGroups[lbType] = SortByPoints(group) : null;
    }

    static GroupDataShared_V2? SortByPoints(GroupDataShared_V2? group)
    {
        group?.Users = [.. (group.Users ?? []).OrderByDescending(row => row.Points)];
        return group;
    }

    UserRewardData? KeepRewards(string lbType, Answer<UserRewardData?> answer) =>
        answer.Arrived ? cachedRewards[lbType] = LogAnswer(answer) : null;
}

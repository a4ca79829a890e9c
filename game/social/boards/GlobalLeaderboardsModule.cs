using System.Diagnostics.CodeAnalysis;
using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>
/// Answers questions about the server's boards, and never asks the server. Of each board it knows the group that the player saw last,
/// the actual one, and the one before while its prize waits.
/// </summary>
public sealed partial class GlobalLeaderboardsModule(
    GlobalLeaderboardsState state, GlobalLeaderboardsConfig config, ServerManager server, PlayerInfoModule profile, LocksResolver locks,
    ITimeProvider clock, Scope account) : MetaModuleBase<GlobalLeaderboardsState>(state), ILeaderboardPoints, IStart
{
    readonly Dictionary<string, KnownBoard> knownBoards = [];

    public string LeaderboardType => config.LeaderboardType;

    public KnownBoard Of(string type)
    {
        if (!knownBoards.TryGetValue(type, out var board)) knownBoards[type] = board = new(type);
        return board;
    }

    public int GetUnseenPoints(string type) =>
        type == LeaderboardType ? State.unseenPoints : State.unseenPointsWithTypes.GetValueOrDefault(type);

    public void AddUnseenPoints(string type, int count)
    {
        int sum = int.CreateSaturating((long)GetUnseenPoints(type) + count);
        if (type == LeaderboardType) State.unseenPoints = sum;
        else State.unseenPointsWithTypes[type] = sum;
        State.SetChanged();
    }

    public void ClearUnseenPoints(string type)
    {
        if (type == LeaderboardType) State.unseenPoints = 0;
        else State.unseenPointsWithTypes.Remove(type);
        State.SetChanged();
    }

    /// <summary>Notes that the player has seen this group.</summary>
    public void UpdateGroupDataShared(string type, GroupDataShared_V2 group)
    {
        var board = Of(type);
        board.SeenGroup = group;
        ClearUnseenPoints(type);
        if (!ShouldRemindToUpdate(type)) board.LastFreshView = clock.GetTime();
        account.Publish(new OnLeaderboardUpdated(type));
    }

    public bool ShouldRemindToUpdate(string type) =>
        clock.GetTime() - Of(type).LastFreshView > config.UpdateReminderTime && server.GetCachedGroupDataShared(type) == null;

    public void UpdateLeaderBoardsConfigShared(string type, LeaderBoardsConfigShared? rules)
    {
        Of(type).Rules = rules;
        account.Publish(new OnLeaderboardUpdated(type));
    }

    /// <summary>False also for rules of another version than the actual group's.</summary>
    public bool TryGetActualLeaderBoardsConfigShared(string type, [NotNullWhen(true)] out LeaderBoardsConfigShared? board)
    {
        board = Of(type).Rules;
        return board != null && board.LeaderBoardVersion == GetActualGroupDataShared(type)?.LeaderBoardVersion;
    }

    public GroupDataShared_V2? GetSeenGroupDataShared(string type) => Of(type).SeenGroup;

    /// <summary>
    /// The group that the server sent last, or else the one that the player saw last: `withPoints`, with what he has gained since.
    /// </summary>
    public GroupDataShared_V2? GetActualGroupDataShared(string type, bool withPoints = false) =>
        server.GetCachedGroupDataShared(type) ?? (withPoints ? GetSeenGroupWithPoints(type) : GetSeenGroupDataShared(type));

    /// <summary>The group whose prize waits, or else the actual one with all points.</summary>
    public GroupDataShared_V2? GetGroupToShow(string type) => Of(type).WonGroup ?? GetActualGroupDataShared(type, withPoints: true);

    public bool TryGetActiveTimeLeft(string type, out TimeSpan timeLeft, bool useSeen = false)
    {
        timeLeft = TimeLeft(GroupOf(type, useSeen));
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>Zero while the board does not run.</summary>
    public TimeSpan TimeLeft(string type) => TryGetActiveTimeLeft(type, out var left) ? left : TimeSpan.Zero;

    /// <summary>Below zero for a group that is over.</summary>
    public TimeSpan TimeLeft(GroupDataShared_V2? group) => group == null ? TimeSpan.Zero : group.EndTime - clock.GetTime();

    public bool TryGetTimePassed(string type, out TimeSpan timePassed, bool useSeen = false)
    {
        timePassed = GroupOf(type, useSeen) is { } group && TryGetActualLeaderBoardsConfigShared(type, out var board)
            ? board.GroupActiveTime - (group.EndTime - clock.GetTime())
            : TimeSpan.Zero;
        return timePassed > TimeSpan.Zero;
    }

    public bool CanShowLeaderboard(string type) =>
        TryGetActiveTimeLeft(type, out _) && locks.IsUnlocked(config.OpenLock) && TryGetActualLeaderBoardsConfigShared(type, out var board)
        && GetActualGroupDataShared(type)!.CountShownRows() >= board.MinSizeToShow;

    public int GetFullPoints(string leaderboardType) => int.CreateSaturating(GetActualGroupDataShared(leaderboardType)?.YourPoints ?? 0);

    /// <summary>The place is 0 for a player who is first without any points, because everybody is when a week begins.</summary>
    public (int Place, long Points) GetActualPanelViewData(string type)
    {
        long points = GetActualGroupDataShared(type, withPoints: true)?.YourPoints ?? 0;
        int place = GetActualGroupDataShared(type)?.YourPlace ?? 0;
        return (points > 0 || place > 1 ? place : 0, points);
    }

    void IStart.Start()
    {
        account.Listen<GameResourceCountChanged>(Handle);
        account.Listen<ResourceSpendPointsEarned>(e => AddUnseenPoints(e.LeaderboardType, e.Points));
        account.Listen<OnPastResourceSpendDataCleared>(e => ClearUnseenPoints(e.LeaderboardType));
    }

    void Handle(GameResourceCountChanged change)
    {
        if (change.Diff < 1 || change.Resource != config.LeaderboardGameResource) return;
        AddUnseenPoints(LeaderboardType, change.Diff);
        account.Publish(new OnLeaderboardUpdated(LeaderboardType));
    }

    GroupDataShared_V2? GroupOf(string type, bool seen) => seen ? GetSeenGroupDataShared(type) : GetActualGroupDataShared(type);
}

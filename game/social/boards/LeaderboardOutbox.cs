using System.Threading;
using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>
/// Sends the player's points to the server. They are saved as sent first, so that after a lost answer or a crash, his total on the board
/// tells whether they have arrived. Until then, the same call is repeated, and the server counts only one of them.
/// </summary>
public sealed class LeaderboardOutbox(
    GlobalLeaderboardsState state, GlobalLeaderboardsModule boards, GlobalLeaderboardsConfig config, GameResourcesModule resources,
    ResourceSpendModule spending, CheaterConditionsModule cheaters, ServerManager server, ServerLink link, SavesManager saves,
    Scope account) : IStart
{
    public int Count(string type) => IsDefault(type)
        ? resources.Count(config.LeaderboardGameResource) : spending.GetLeaderboardPoints(type);

    /// <summary>Points were sent, and no answer has confirmed them yet.</summary>
    public bool IsUnanswered(string type) => Sent(type) != null;

    public bool HasToSend(string type) => Count(type) > 0 || IsUnanswered(type);

    /// <summary>`group`: the one that the points are for. Null when no answer has come.</summary>
    public async Task<GroupDataShared_V2?> Send(string type, GroupDataShared_V2 group, CancellationToken token)
    {
        if (Sent(type) is not { } sent)
        {
            sent = new() { host = link.HostName, groupId = group.GroupId, pointsBefore = group.YourPoints, count = Count(type) };
            state.pointsOnTheirWay[type] = sent;
            state.SetChanged();
            if (!await saves.Save())
            {
                state.pointsOnTheirWay.Remove(type);
                return null;
            }
        }
        if (token.IsCancellationRequested) return null;
        var answer = await server.IncrementPoints(sent.count, type, token, Wire.Standing(sent.groupId, sent.pointsBefore));
        if (answer != null) CheckArrival(type, answer);
        return answer;
    }

    /// <summary>
    /// Checks whether the points that were sent have arrived. `fresh`: the group as the server has just told it. If it is another one than
    /// they were sent to, they count as arrived, and are not sent again.
    /// </summary>
    public void CheckArrival(string type, GroupDataShared_V2 fresh)
    {
        if (Sent(type) is { } sent)
        {
            bool arrived = fresh.GroupId != sent.groupId || fresh.YourPoints >= sent.pointsBefore + sent.count;
            if (arrived || fresh.YourPoints != sent.pointsBefore) Settle(type, arrived);
        }
        var board = boards.Of(type);
        if (board.SeenGroup != null && board.SeenGroup.GroupId != fresh.GroupId && board.GroupWithClearedPoints != fresh.GroupId)
            BeginGroup(type, fresh.GroupId);
    }

    PointsOnTheirWay? Sent(string type) =>
        state.pointsOnTheirWay.TryGetValue(type, out var sent) && sent.host == link.HostName ? sent : null;

    void IStart.Start() => account.Listen<OnPastResourceSpendDataCleared>(e =>
    {
        if (state.pointsOnTheirWay.Remove(e.LeaderboardType)) state.SetChanged();
    });

    /// <summary>Deletes the note of what was sent. Points that have arrived are removed; those that were gained meanwhile stay.</summary>
    void Settle(string type, bool arrived)
    {
        state.pointsOnTheirWay.Remove(type, out var sent);
        state.SetChanged();
        if (arrived) Remove(type, sent!.count);
    }

    /// <summary>Clears the player's points, because everybody begins a new group with none.</summary>
    void BeginGroup(string type, Guid groupId)
    {
        boards.Of(type).GroupWithClearedPoints = groupId;
        cheaters.ClearNumberOfDaysActivityInLeaderboard(type);
        Remove(type, Count(type));
        boards.ClearUnseenPoints(type);
    }

    void Remove(string type, int most)
    {
        int count = Math.Min(most, Count(type));
        if (count <= 0) return;
        if (IsDefault(type)) resources.TrySpend(config.LeaderboardGameResource.Id, count, silently: true);
        else spending.RemoveLeaderboardPoints(type, count);
    }

    bool IsDefault(string type) => type == config.LeaderboardType;
}

using IronwakeServerShared.Services;
using Row = IronwakeServerShared.Services.LeaderBoardUserDataShared_V2;

namespace Meta.GlobalLeaderboards;

// What has changed since the player last looked.
partial class GlobalLeaderboardsModule
{
    public Row CreateYourLeaderBoardUserData(long points) =>
        new(server.PublicId, profile.GetPlayerName(), points, profile.GetAvatar(), profile.GetFrame(), IsYou: true, IsCheater: false);

    public bool WasPlayerPlaceChanged(string type) =>
        SeenOfShownGroup(type) is { } seen && seen.YourPlace != GetGroupToShow(type)!.YourPlace;

    /// <summary>Players who have joined below the others are no change.</summary>
    public bool WasPlacesChanged(string type)
    {
        if (WasPlayerPlaceChanged(type)) return true;
        if (SeenOfShownGroup(type)?.Users is not { } seen || GetGroupToShow(type)!.Users is not { } shown) return false;
        for (int i = 0; i < Math.Min(seen.Count, shown.Count); i++)
            if (IsPlacesDifferent(seen[i], shown[i])) return true;
        return false;
    }

    public static bool IsPlacesDifferent(Row a, Row b) =>
        (a.IsYou, a.Id, a.Points, a.NickName, a.Avatar) != (b.IsYou, b.Id, b.Points, b.NickName, b.Avatar);

    /// <summary>The group to show, as it is drawn; null when there is none.</summary>
    public BoardStanding? GetDisplayGroupDataShared(string type) => StandingOf(type, GetGroupToShow(type));

    /// <summary>Null when there is nothing to compare.</summary>
    public BoardChange? GetCachedPlaceOrderListWithOldPlayerPlace(string type) =>
        StandingOf(type, SeenOfShownGroup(type)) is { } before && GetDisplayGroupDataShared(type) is { } now ? new(before, now) : null;

    /// <summary>Null when the player saw another group last: places in two groups have nothing to do with each other.</summary>
    GroupDataShared_V2? SeenOfShownGroup(string type) =>
        GetSeenGroupDataShared(type) is { } seen && seen.GroupId == GetGroupToShow(type)?.GroupId ? seen : null;

    BoardStanding? StandingOf(string type, GroupDataShared_V2? group) =>
        group == null ? null : new(type, group, CreateYourLeaderBoardUserData(group.YourPoints));

    /// <summary>A copy of the group that the player saw last, with the points that he has gained since.</summary>
    GroupDataShared_V2? GetSeenGroupWithPoints(string type)
    {
        var seen = GetSeenGroupDataShared(type);
        int gained = GetUnseenPoints(type);
        if (seen == null || gained <= 0 || !TryGetActiveTimeLeft(type, out _, useSeen: true)) return seen;

        var users = seen.Users ?? [];
        int listedAt = seen.YourPlace <= users.Count ? users.FindIndex(row => row.IsYou) : -1;
        var own = listedAt < 0 ? CreateYourLeaderBoardUserData(seen.YourPoints) : users[listedAt];
        List<Row> rows = [.. users.Where(row => !row.IsYou)
            .Append(own with { Points = own.Points + gained }).OrderByDescending(row => row.Points)];
        int index = rows.FindIndex(row => row.IsYou);
        int place = index == rows.Count - 1 ? seen.YourPlace : index + 1;
        if (listedAt < 0) rows.RemoveAt(index);
        return new()
        {
            LeaderBoardVersion = seen.LeaderBoardVersion, GroupId = seen.GroupId, EndTime = seen.EndTime, IsFilled = seen.IsFilled,
            Users = rows, YourPlace = place, YourPoints = seen.YourPoints + gained,
        };
    }
}

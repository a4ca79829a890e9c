using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>A player's place in one group. Of players with equal points, the one who `Reached` them first leads.</summary>
sealed record Seat(long Group, Guid GroupId, int Version, DateTime Ends, int Size, long Points, long Reached);

/// <summary>The leaderboards: who joins which group, and his points there.</summary>
sealed partial class Boards(Database db, ServerContent content, Func<DateTime> now)
{
    const string Base = LeaderBoardsConfigShared.BaseType;
    const string SeatsSql =
        "SELECT g.id, guid, version, ends, size, points, reached FROM members JOIN groups g ON g.id = grp WHERE player = @1 AND type = @2";

    static readonly TimeSpan clockTolerance = TimeSpan.FromDays(7);

    long lastReached;

    public void Bind(CallTable calls)
    {
        calls.On(Calls.GetConfigByVersion_V2, Config);
        calls.On(Calls.GetOrCreateCurrentGroupData_V2, a => a.Id, (me, a) => Join(me, a.NickName, a.Version, a.Type));
        calls.On(Calls.IncrementPoints_V2, a => a.Id, (me, a, headers) => AddPoints(me, a.Count, a.Type, headers.Standing));
        calls.On(Calls.GetUnclaimedRewards_V2, a => a.Id, (me, a) => Winnings(me, a.Type, claims: false));
        calls.On(Calls.ClaimUnclaimedRewards_V2, a => a.Id, (me, a) => Winnings(me, a.Type, claims: true));
        calls.On(Calls.GetEndedGroup, a => a.Id, (me, a) => View(me, EndedSeat(me, a.Type, a.Group)));
        calls.On(Calls.IsUserInGroup, a => a.Id, (me, a) => LastSeat(me, a.Type)?.Ends > now());
        calls.On(Calls.GetInfo, a => a.Id, (me, a) => NextChange(me, a.Type));
        calls.On(Calls.MarkAsCheater, id => id, (me, _) => MarkAsCheater(me));

        calls.On(Calls.GetConfigByVersion, Config);
        calls.On(Calls.GetOrCreateCurrentGroupData, a => a.Id, (me, a) => AsFirstVersion(Join(me, a.NickName, a.Version, Base)));
        calls.On(Calls.IncrementPoints, a => a.Id, (me, a) => AsFirstVersion(AddPoints(me, a.Count, Base)));
        calls.On(Calls.GetUnclaimedRewards, id => id, (me, _) => Winnings(me, Base, claims: false));
        calls.On(Calls.ClaimUnclaimedRewards, id => id, (me, _) => Winnings(me, Base, claims: true));
    }

    LeaderBoardsConfigShared? Config(int version) => content.Boards.FirstOrDefault(board => board.LeaderBoardVersion == version);

    /// <summary>The newest version of the board that takes this player now; failing that, one that will later.</summary>
    LeaderBoardsConfigShared? CurrentBoard(PlayerData me, Version? version, string? type) => content.Boards
        .Where(board => board.Type == type && now() < board.UsersFillEndTime && Takes(board, me, version))
        .MaxBy(board => (board.From <= now(), board.LeaderBoardVersion));

    /// <summary>`Next` is always in the future, or the game would ask again in every frame.</summary>
    (bool Active, DateTime Next) NextChange(PlayerData me, string? type)
    {
        if (LastSeat(me, type) is { } seat && seat.Ends > now()) return (true, seat.Ends);     // also where nobody new is taken any more
        return CurrentBoard(me, version: null, type) is LeaderBoardsPeriodicalConfigShared board
            ? CurrentRound(board) : (false, now().Date.AddYears(1));
    }

    (bool Active, DateTime Next) CurrentRound(LeaderBoardsPeriodicalConfigShared board)
    {
        var time = now();
        if (time < board.From) return (false, board.From);
        var start = time.AddTicks(-((time - board.From).Ticks % board.Period.Ticks));
        return time < start + board.GroupActiveTime ? (true, start + board.GroupActiveTime) : (false, start + board.Period);
    }

    /// <summary>A player who can join no group gets his last one, because the game needs a group to show rewards on.</summary>
    GroupDataShared_V2? Join(PlayerData me, string? name, Version? version, string? type)
    {
        var seat = LastSeat(me, type);
        if (seat?.Ends > now() || CurrentBoard(me, version, type) is not { } board || now() < board.From) return View(me, seat);
        if (now() < seat?.Ends + board.CooldownForUser) return View(me, seat);
        var (isOpen, ends) = board is LeaderBoardsPeriodicalConfigShared periodical
            ? CurrentRound(periodical) : (true, now() + board.GroupActiveTime);
        if (!isOpen) return View(me, seat);
        long group = GroupWithRoom(board, ends);
        db.Run("INSERT INTO members(player, grp, reached, hidden) VALUES(@1, @2, @3, @4)", me.PublicId, group, NextReached(), me.IsCheater);
        db.Run("UPDATE groups SET size = size + 1 WHERE id = @1", group);
        db.Run("UPDATE players SET name = @2 WHERE id = @1", me.UserId, Refusal.Cleaned(name) ?? me.NickName);
        return View(me, LastSeat(me, type));
    }

    /// <summary>
    /// The group with room that ends last, or a new one. With few players it may be near its end, but in a new group a newcomer would be
    /// apart from his friends for days. `ends`: when a new group would end.
    /// </summary>
    long GroupWithRoom(LeaderBoardsConfigShared board, DateTime ends)
    {
        long found = db.Number(
            "SELECT id FROM groups WHERE version = @1 AND ends > @2 AND ends <= @3 AND size < @4 ORDER BY ends DESC LIMIT 1",
            board.LeaderBoardVersion, now().Ticks, ends.Ticks, board.TargetGroupSize);
        if (found != 0) return found;
        return db.Number("INSERT INTO groups VALUES(NULL, @1, @2, @3, @4, 0) RETURNING id",
            Guid.NewGuid(), board.LeaderBoardVersion, board.Type, ends.Ticks);
    }

    /// <summary>Null without a running group, so that the game keeps the points for the next.</summary>
    GroupDataShared_V2? AddPoints(PlayerData me, long count, string? type, string? expectedStanding = null)
    {
        Refusal.Unless(count is >= 0 and <= int.MaxValue, "count");
        if (LastSeat(me, type) is not { } seat || seat.Ends <= now() || Config(seat.Version) == null) return null;
        if (count == 0 || expectedStanding != null && expectedStanding != Wire.Standing(seat.GroupId, seat.Points)) return View(me, seat);
        seat = seat with { Points = seat.Points + count, Reached = NextReached() };
        db.Run("UPDATE members SET points = @3, reached = @4 WHERE player = @1 AND grp = @2",
            me.PublicId, seat.Group, seat.Points, seat.Reached);
        return View(me, seat);
    }

    void MarkAsCheater(PlayerData me)
    {
        db.Run("UPDATE players SET cheater = 1 WHERE id = @1", me.UserId);
        db.Run("UPDATE members SET hidden = 1 WHERE player = @1", me.PublicId);
    }

    /// <summary>
    /// A group that ends much later than a new one would was begun by a clock that was ahead. It ends now, or its players would wait for
    /// years.
    /// </summary>
    Seat? LastSeat(PlayerData me, string? type)
    {
        var seat = SeatsOf(me, type, SeatsSql + " ORDER BY ends DESC LIMIT 1").FirstOrDefault();
        if (seat == null || Config(seat.Version) is not { } board) return seat;
        if (seat.Ends <= now() + board.GroupActiveTime + clockTolerance) return seat;
        db.Run("UPDATE groups SET ends = @2 WHERE id = @1", seat.Group, now().Ticks);
        return LastSeat(me, type);
    }

    Seat? EndedSeat(PlayerData me, string? type, Guid group) =>
        SeatsOf(me, type, SeatsSql).Find(seat => seat.GroupId == group && seat.Ends <= now());

    List<Seat> SeatsOf(PlayerData me, string? type, string sql) => db.Rows(sql,
        row => new Seat(row.GetInt64(0), row.GetGuid(1), row.GetInt32(2),
            Database.Utc(row.GetInt64(3)), row.GetInt32(4), row.GetInt64(5), row.GetInt64(6)),
        me.PublicId, type);

    long NextReached() => lastReached = Math.Max(lastReached + 1, now().Ticks);
}

using IronwakeServer.DB.Data;
using Row = IronwakeServerShared.Services.LeaderBoardUserDataShared_V2;

namespace IronwakeServer;

// How a group stands in one player's eyes, and what he has won there.
partial class Boards
{
    const int MostRows = 100;

    const string BestRowsSql = """
        SELECT open, name, points, avatar, frame, hidden FROM members JOIN players ON open = player
        WHERE grp = @1 AND (NOT hidden OR player = @2) ORDER BY points DESC, reached LIMIT @3
        """;

    /// <summary>A cheater sees himself, but is hidden from the others and takes nobody's place.</summary>
    GroupDataShared_V2? View(PlayerData me, Seat? seat)
    {
        if (seat == null || Config(seat.Version) is not { } board) return null;
        var rows = db.Rows(BestRowsSql, row =>
        {
            string id = row.GetString(0);
            return new Row(id, row[1] as string, row.GetInt64(2), row[3] as string, row[4] as string, id == me.PublicId, row.GetBoolean(5));
        }, seat.Group, me.PublicId, MostRows);
        var townsfolk = Townsfolk(seat, board);
        int ahead = rows.FindIndex(row => row.IsYou) is >= 0 and var index ? index : CountAhead(seat);
        return new()
        {
            LeaderBoardVersion = seat.Version,
            GroupId = seat.GroupId,
            Users = townsfolk.Length == 0 ? rows : [.. rows.Concat(townsfolk).OrderByDescending(row => row.Points).Take(MostRows)],
            EndTime = seat.Ends,
            IsFilled = seat.Size + townsfolk.Length >= board.TargetGroupSize,
            YourPlace = ahead + townsfolk.Count(row => row.Points > seat.Points) + 1,
            YourPoints = seat.Points,
        };
    }

    int CountAhead(Seat seat) => (int)db.Number(
        "SELECT count(*) FROM members WHERE grp = @1 AND points >= @2 AND NOT hidden AND (points > @2 OR reached < @3)",
        seat.Group, seat.Points, seat.Reached);

    /// <summary>Nothing of them is stored: their points follow from their pace, the group and the hour, not from the player.</summary>
    Row[] Townsfolk(Seat seat, LeaderBoardsConfigShared board)
    {
        if (content.Townsfolk.Length == 0) return [];
        var random = new Random(seat.GroupId.GetHashCode());
        // They rest in the last hour, or the moment of the end would still change the places.
        double last = Math.Max(0, board.GroupActiveTime.TotalHours - 1);
        double hours = Math.Clamp((board.GroupActiveTime - (seat.Ends - now())).TotalHours, 0, last);
        double share = Math.Floor(hours) / 24 * content.TownsfolkPace(board.LeaderBoardVersion);
        return Array.ConvertAll(content.Townsfolk, person =>
        {
            long points = (long)(person.PointsADay * share * (0.7 + 0.6 * random.NextDouble()));
            return new Row(person.Id, person.Name, points, person.Avatar, Townsperson.Frame, IsYou: false, IsCheater: false);
        });
    }

    /// <summary>The prizes of the oldest ended group that still owes him some. Draws are seeded, so asking and claiming agree.</summary>
    UserRewardData Winnings(PlayerData me, string? type, bool claims)
    {
        foreach (var seat in SeatsOf(me, type, SeatsSql + " AND points > 0 AND NOT claimed ORDER BY ends")
            .Where(seat => seat.Ends <= now()))
        {
            if (View(me, seat) is not { } group) continue;
            if (Config(seat.Version)?.Rewards?.GetRewardForPlace(group.YourPlace)?.RewardSettings is not { Count: > 0 } prizes) continue;
            if (claims) db.Run("UPDATE members SET claimed = 1 WHERE player = @1 AND grp = @2", me.PublicId, seat.Group);
            var random = new Random(seat.GroupId.GetHashCode() ^ (int)seat.Reached);
            var drawn = prizes.SelectMany(
                prize => Enumerable.Range(0, prize.Count).Select(_ => Draw(Draw(prize.RewardSets!, random).Rewards!, random)));
            return new() { GroupID = seat.GroupId, Place = group.YourPlace, Rewards = [.. drawn] };
        }
        return new() { Rewards = [] };
    }

    static T Draw<T>(List<T> all, Random random) where T : IRandomByWeight
    {
        int left = random.Next(all.Sum(one => one.Weight));
        return all.First(one => (left -= one.Weight) < 0);
    }

    static GroupDataShared? AsFirstVersion(GroupDataShared_V2? group) => group == null ? null : new()
    {
        LeaderBoardVersion = group.LeaderBoardVersion,
        GroupId = group.GroupId,
        Users = group.Users!.ConvertAll(
            r => new LeaderBoardUserDataShared(r.Id, r.NickName, r.Points, r.Avatar, r.Frame, r.IsYou, r.IsCheater)),
        EndTime = group.EndTime,
        IsFilled = group.IsFilled,
    };
}

using IronwakeServer.DB.Data;

namespace IronwakeServer;

// Which players a board takes. Newcomers can have a board of their own, and so can the players of an early version.
partial class Boards
{
    const string CountSeatsSql = "SELECT count(*) FROM members JOIN groups g ON g.id = grp WHERE player = @1 AND type = @2";

    bool Takes(LeaderBoardsConfigShared board, PlayerData me, Version? version) =>
        IsOldEnough(board, now() - me.Made) && IsVersionOf(board, version ?? SignedInWith(me)) && HasHistoryFor(board, me);

    /// <summary>An account has a negative age if it was made while the clock was far ahead; a board without limits takes it, too.</summary>
    static bool IsOldEnough(LeaderBoardsConfigShared board, TimeSpan age) =>
        (board.MinAccountLifeTime == default || age >= board.MinAccountLifeTime)
        && (board.MaxAccountLifeTime == default || age <= board.MaxAccountLifeTime);

    static bool IsVersionOf(LeaderBoardsConfigShared board, Version version)
    {
        bool hasEnd = board.MaxVersion != null && board.MaxVersion != LeaderBoardsConfigShared.NoMaxVersion;
        return WithFourParts(version) >= board.MinVersion && (!hasEnd || WithFourParts(version) <= board.MaxVersion);
    }

    bool HasHistoryFor(LeaderBoardsConfigShared board, PlayerData me)
    {
        if (board is { MinGroupsCountInHistory: <= 0, MaxGroupsCountInHistory: < 0 }) return true;
        long earlier = db.Number(CountSeatsSql, me.PublicId, board.Type);
        return earlier >= board.MinGroupsCountInHistory && (board.MaxGroupsCountInHistory < 0 || earlier <= board.MaxGroupsCountInHistory);
    }

    static Version SignedInWith(PlayerData me) => Version.TryParse(me.LastVersion, out var version) ? version : new(0, 0);

    /// <summary>Or else 1.0 would come before 1.0.0.0.</summary>
    static Version WithFourParts(Version version) =>
        new(version.Major, version.Minor, Math.Max(version.Build, 0), Math.Max(version.Revision, 0));
}

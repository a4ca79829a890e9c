using IronwakeServerShared.Services;
using Row = IronwakeServerShared.Services.LeaderBoardUserDataShared_V2;

namespace Meta.GlobalLeaderboards;

/// <summary>One row as it is drawn. `index` counts from 0; `placeNumber` is what the row says.</summary>
public sealed record LeaderBoardUserDataSharedToDisplay(string lbType, int index, int placeNumber, Row userData);

/// <summary>A group as it is drawn: the best first, and no cheater but the player himself.</summary>
public sealed class BoardStanding
{
    /// <summary>`ownRow` serves when the player is not among the group's rows.</summary>
    public BoardStanding(string type, GroupDataShared_V2 group, Row ownRow)
    {
        List<Row> shown = [.. (group.Users ?? []).Where(BoardGroups.IsShown).OrderByDescending(row => row.Points)];
        int own = group.YourPlace <= shown.Count ? shown.FindIndex(row => row.IsYou) : -1;
        Rows = [.. shown.Select((row, i) => new LeaderBoardUserDataSharedToDisplay(type, i, i == own ? group.YourPlace : i + 1, row))];
        IsListed = own >= 0;
        Own = IsListed ? Rows[own] : new(type, Rows.Count, group.YourPlace, ownRow);
    }

    public IReadOnlyList<LeaderBoardUserDataSharedToDisplay> Rows { get; }

    /// <summary>The player's own row. If he is not listed, its index is the one after the last row.</summary>
    public LeaderBoardUserDataSharedToDisplay Own { get; }
    public bool IsListed { get; }
}

/// <summary>What has changed between the board as the player last saw it and the board as it is now, for the motion of his row.</summary>
public sealed class BoardChange
{
    /// <summary>The first places are the steps of the podium. Those never move, but change their members.</summary>
    public const int TopPlaces = 3;

    public BoardChange(BoardStanding before, BoardStanding now)
    {
        (Before, Now) = (before, now);
        RowFlies = Math.Min(before.Own.index, now.Own.index) >= TopPlaces;
        List<LeaderBoardUserDataSharedToDisplay> rows = [.. before.Rows];
        if (!before.IsListed) rows.Add(before.Own);
        int count = now.Rows.Count + (now.IsListed ? 0 : 1);
        while (rows.Count < count) rows.Add(new(now.Own.lbType, rows.Count, rows.Count + 1, default));
        if (RowFlies) rows.RemoveAt(before.Own.index);
        Rows = RowFlies ? [.. rows.Select((row, i) => row with { index = i, placeNumber = i + 1 })] : rows;
        OldIndex = Math.Min(before.Own.index, rows.Count - 1);
        NewIndex = Math.Min(now.Own.index, rows.Count - 1);
    }

    public BoardStanding Before { get; }
    public BoardStanding Now { get; }

    /// <summary>Neither his old nor his new place is on the podium: his row is taken out of `Rows`, to fly over them.</summary>
    public bool RowFlies { get; }

    /// <summary>The rows as the player last saw them, with empty ones added for those who have joined since.</summary>
    public IReadOnlyList<LeaderBoardUserDataSharedToDisplay> Rows { get; }

    /// <summary>The indices in `Rows` of his old and his new place.</summary>
    public int OldIndex { get; }
    public int NewIndex { get; }
}

static class BoardGroups
{
    public static bool IsShown(Row row) => !row.IsCheater || row.IsYou;

    public static int CountShownRows(this GroupDataShared_V2 group)
    {
        int count = 0;
        for (int i = 0; i < group.Users?.Count; i++)
            if (IsShown(group.Users[i])) count++;
        return count;
    }
}

/*
 * Counts the days on which the game, or a given leaderboard, was opened. The main board has its
 * own fields in the state, while other boards share dictionaries keyed by type, and IsMain decides
 * between them for reading and writing alike.
 */
namespace Meta.CheatersMarking;

// The days that the counts are divided by.
partial class CheaterConditionsModule
{
    public int GetNumberOfDaysActivity() => State.numberOfDaysActivity;

    public int GetNumberOfDaysActivityInLeaderboard(string type) =>
        IsMain(type) ? State.numberOfDaysActivityInLeaderboard : State.numberOfDaysActivityInLeaderboards.GetValueOrDefault(type);

    /// <summary>To be called when a board's window is opened while the board runs.</summary>
    public void UpdateNumberOfDaysActivityInLeaderboard(string type)
    {
        var last = IsMain(type) ? State.lastOpenedLeaderboardDate : State.lastOpenedLeaderboardsDate.GetValueOrDefault(type);
        // Only the first opening in a day counts: 3 days become 4, and a second opening that day
        // leaves 4.
        WriteBoard(type, time.GetDay(), GetNumberOfDaysActivityInLeaderboard(type) + (last.Time < time.GetDay() ? 1 : 0));
    }

    /// <summary>To be called when the player comes into another group.</summary>
    public void ClearNumberOfDaysActivityInLeaderboard(string type) => WriteBoard(type, default, 0);

    /// <summary>
    /// The first board names the main type.
    /// </summary>
    bool IsMain(string type) =>
        type == (boards.Value is [var source, ..] ? source.LeaderboardType : CheaterConditionByLeaderboard.MainType);

    void WriteBoard(string type, DateTime lastOpened, int days)
    {
        if (IsMain(type))
        {
            State.lastOpenedLeaderboardDate = lastOpened;
            State.numberOfDaysActivityInLeaderboard = days;
        }
        else
        {
            State.lastOpenedLeaderboardsDate[type] = lastOpened;
            State.numberOfDaysActivityInLeaderboards[type] = days;
        }
        State.SetChanged();
    }

    void CountToday()
    {
        // Compare before the date is overwritten below, or no day would count. Start and the daily
        // reset may both call this in one day.
        if (State.lastOpenedGameDate.Time < time.GetDay()) State.numberOfDaysActivity++;
        State.lastOpenedGameDate = time.GetDay();
        State.SetChanged();
    }
}

/*
 * Fills the list with the board's ranking and scrolls to the player's row. Board must be set
 * before UpdateScroll, and the rows must contain the player.
 */
namespace UI.Leaderboards;

/// <summary>All places of a simulated board.</summary>
public class LeaderboardScrollRect : PlaceList<LeaderboardMemberData, LeaderboardPlaceView>
{
    public ILeaderboardModule Board { get; set; } = null!;
    public int PlayerPlaceNumber { get; private set; }

    public void UpdateScroll() => Show(Board.GetActualPlaceOrderList(), ScrollDuration);

    protected void Show(IReadOnlyList<LeaderboardMemberData> rows, float scrollSeconds)
    {
        var own = Board.GetPlayerPlaceData(rows)!;
        PlayerPlaceNumber = own.placeNumber;
        // Places count from 1 and rows from 0, so place 4 is row 3.
        Show(rows, own, own.placeNumber - 1);
        ScrollToPlayer(scrollSeconds);
    }
}

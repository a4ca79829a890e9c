namespace UI.Leaderboards;

/// <summary>All rows of a board, with the player's own pinned below them. A tap on that one finds it in the list.</summary>
public class LeaderboardScrollRect : Box
{
    protected const float Gap = 10, ScrollDuration = 0.5f;

    public LeaderboardScrollRect() : base(Skin.Well) => this.Wide(Full).Pad(14).Column(gap: 14).With(
        List = new ListView<LeaderboardMemberData, LeaderboardPlaceView>(gap: Gap, made: row => row.Board = Board).Size(Full, Full),
        Pinned = new LeaderboardPlaceView { Clicked = () => ScrollToPlayer(ScrollDuration) });

    public ILeaderboardModule Board
    {
        get => Pinned.Board;
        set => Pinned.Board = value;
    }

    public int PlayerPlaceNumber { get; protected set; }
    protected ListView<LeaderboardMemberData, LeaderboardPlaceView> List { get; }
    protected LeaderboardPlaceView Pinned { get; }

    public void UpdateScroll() => Show(Board.GetActualPlaceOrderList(), ScrollDuration);

    protected void Show(IReadOnlyList<LeaderboardMemberData> rows, float scrollSeconds)
    {
        var own = Board.GetPlayerPlaceData(rows)!;
        PlayerPlaceNumber = own.placeNumber;
        List.Show(rows);
        Pinned.Show(own);
        ScrollToPlayer(scrollSeconds);
    }

    protected void ScrollToPlayer(float seconds) => List.ScrollToItem(PlayerPlaceNumber - 1, seconds);
}

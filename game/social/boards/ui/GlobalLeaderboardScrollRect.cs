/*
 * Splits rows by board index: those below TopPlaces go to the podium steps, the rest to the
 * inherited list, whose indexes are lower by TopPlaces. UpdateScroll shows a standing at once and
 * scrolls to the player. The animations use ShowRows and ViewAt on the same rows.
 */
namespace UI.GlobalLeaderboards;

/// <summary>A board of the server's: the podium, and the other places in a list.</summary>
public sealed partial class GlobalLeaderboardScrollRect : PlaceList<LeaderBoardUserDataSharedToDisplay, GlobalLeaderboardPlaceView>
{
    const int TopPlaces = BoardChange.TopPlaces;

    [Inject] readonly GlobalLeaderboardsModule boards = null!;

    readonly GlobalLeaderboardPlaceView[] podium;

    public GlobalLeaderboardScrollRect() : this([new("medal_gold", 310), new("medal_silver", 280), new("medal_bronze", 264)]) { }

    /// <summary>
    /// The array is in order of rank, but the silver step stands left of the gold one.
    /// </summary>
    GlobalLeaderboardScrollRect(GlobalLeaderboardPlaceView[] podium)
        : base(Row(gap: 12).Size(Full, 310).With(Step(podium[1]), Step(podium[0]), Step(podium[2]))) => this.podium = podium;

    public void UpdateScroll(string type)
    {
        if (boards.GetDisplayGroupDataShared(type) is { } standing) UpdateScroll(standing);
    }

    static Element Step(Element view) => Stack().Fill().With(view.At(Bottom).Hidden());

    void UpdateScroll(BoardStanding standing)
    {
        ShowRows(standing.Rows, standing.Own, standing.IsListed ? standing.Own.index : null);
        ScrollToPlayer();
    }

    void ShowRows(IReadOnlyList<LeaderBoardUserDataSharedToDisplay> rows, LeaderBoardUserDataSharedToDisplay own, int? ownIndex)
    {
        foreach (var (i, step) in podium.Index())
        {
            step.Active = i < rows.Count;
            if (step.Active) step.Show(rows[i]);
        }
        // A null index stays null, so the player's row is pinned; a podium index falls below 0,
        // which hides the pinned row.
        Show([.. rows.Skip(TopPlaces)], own, ownIndex - TopPlaces);
    }

    /// <summary>Null while it is out of view.</summary>
    GlobalLeaderboardPlaceView? ViewAt(int index) => index < TopPlaces ? podium[index] : RowAt(index - TopPlaces);
}

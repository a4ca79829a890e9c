using static Meta.GlobalLeaderboards.BoardChange;

namespace UI.GlobalLeaderboards;

/// <summary>A board: the podium, the other places in a list, and the player's own pinned below. A tap on that one finds it in the list.</summary>
public sealed partial class GlobalLeaderboardScrollRect : Box
{
    const float Gap = 10, ScrollDuration = 0.5f;

    [Inject] readonly GlobalLeaderboardsModule boards = null!;

    readonly GlobalLeaderboardPlaceView[] podium = [new("medal_gold", 310), new("medal_silver", 280), new("medal_bronze", 264)];
    readonly ListView<LeaderBoardUserDataSharedToDisplay, GlobalLeaderboardPlaceView> list = new(gap: Gap);
    readonly GlobalLeaderboardPlaceView pinned = new(), flying = new();
    readonly Element modalBlocker = new() { Solid = true };
    int myPlaceIndex = -1;

    public GlobalLeaderboardScrollRect() : base(Skin.Well)
    {
        pinned.Clicked = ScrollToPlayer;
        this.Size(Full, Full).With(
            Column(gap: 14).Fill(new(14, 28, 14, 14)).With(
                Row(gap: 12).Size(Full, 310).With(Step(podium[1]), Step(podium[0]), Step(podium[2])),
                list.Size(Full, Full),
                pinned),
            flying.Fill((14, 0)).High(GlobalLeaderboardPlaceView.RowHeight).Hidden(),
            modalBlocker.Fill().Hidden());

        static Element Step(Element view) => Stack().Fill().With(view.At(Bottom).Hidden());
    }

    public void UpdateScroll(string type)
    {
        if (boards.GetDisplayGroupDataShared(type) is { } standing) UpdateScroll(standing);
    }

    void UpdateScroll(BoardStanding standing)
    {
        ShowRows(standing.Rows);
        pinned.Show(standing.Own);
        myPlaceIndex = standing.IsListed ? standing.Own.index : -1;
        ScrollToPlayer();
    }

    void ShowRows(IReadOnlyList<LeaderBoardUserDataSharedToDisplay> rows)
    {
        foreach (var (i, step) in podium.Index())
        {
            step.Active = i < rows.Count;
            if (step.Active) step.Show(rows[i]);
        }
        list.Show([.. rows.Skip(TopPlaces)]);
    }

    void ScrollToPlayer() => ScrollTo(myPlaceIndex);

    void ScrollTo(int index)
    {
        if (index >= TopPlaces) list.ScrollToItem(index - TopPlaces, ScrollDuration);
    }

    /// <summary>Null while it is out of view.</summary>
    GlobalLeaderboardPlaceView? ViewAt(int index) => index < TopPlaces ? podium[index] : list.CellOf(index - TopPlaces);
}

namespace UI.Leaderboards;

/// <summary>The player's row lifts off its old place and lands on the new one, where the others make room.</summary>
public sealed class AnimateLeaderboardView : Element
{
    readonly ClimbingList list;
    readonly LeaderboardPlaceView copy;
    readonly Element modalBlocker;

    public AnimateLeaderboardView() => this.With(
        list = new ClimbingList().High(Full),
        copy = new LeaderboardPlaceView().Fill((14, 0)).High(LeaderboardPlaceView.RowHeight).Hidden(),
        modalBlocker = new Element { Solid = true }.Fill().Hidden());

    /// <summary>Not when the view is gone before that.</summary>
    public event Action? OnAnimationFinished;

    public void UpdateContent(SupplyRunLeaderboardModule board)
    {
        list.Board = board;
        list.ShowFinal(board.GetPlaceOrderAnimatedList());
        copy.Active = modalBlocker.Active = false;
    }

    public async void StartAnimation(SupplyRunLeaderboardModule board)
    {
        const float Lifted = 1.06f, LiftSeconds = 0.2f, MoveSeconds = 0.4f;
        list.Board = copy.Board = board;
        modalBlocker.Active = true;
        var change = board.GetActualPlaceOrderListWithOldPlayerPlace();
        copy.Show(change.Before);
        list.ShowBots(change);
        var oldPlace = await list.Reveal(change.IndexOfFakePlace);
        copy.Active = true;
        copy.CanvasPosition = oldPlace;
        await copy.ScaleTo(Lifted, LiftSeconds);
        var landing = await list.Reveal(change.IndexOfPlayerPlace);
        await copy.FlyTo(landing, MoveSeconds, Ease.InOutSine);
        list.MakeRoom(change, MoveSeconds);
        _ = copy.Fade();
        await Wait(MoveSeconds);
        await copy.ScaleTo(1, LiftSeconds);
        UpdateContent(board);
        list.PlayerRow?.UnFade();
        OnAnimationFinished?.Invoke();
    }

    sealed class ClimbingList : LeaderboardScrollRect
    {
        public LeaderboardPlaceView? PlayerRow => List.CellOf(PlayerPlaceNumber - 1);

        public void ShowFinal(IReadOnlyList<LeaderboardMemberData> rows) => Show(rows, scrollSeconds: 0);

        public void ShowBots(PlaceChange change)
        {
            PlayerPlaceNumber = change.Now.placeNumber;
            Pinned.Show(change.Now);
            List.Show(change.Bots);
        }

        /// <summary>Scrolls to a row, and gives its place on the canvas.</summary>
        public async ValueTask<Vector2> Reveal(int index)
        {
            List.ScrollToItem(index, ScrollDuration);
            await Wait(ScrollDuration);
            await NextFrame();
            return ((Element?)List.CellOf(index) ?? List).CanvasPosition;
        }

        public void MakeRoom(PlaceChange change, float seconds)
        {
            for (int i = change.IndexOfPlayerPlace; i < change.Bots.Count; i++)
                if (List.CellOf(i) is { } row) row.MoveTo(row.Position - new Vector2(0, LeaderboardPlaceView.RowHeight + Gap), seconds);
        }
    }
}

namespace UI.Leaderboards;

/// <summary>The board for a player who comes back. His row moves from the place that he last saw to his present one.</summary>
public sealed class AnimateLeaderboardView : LeaderboardScrollRect
{
    /// <summary>Not raised if the view has gone before the end.</summary>
    public event Action? OnAnimationFinished;

    public void UpdateContent(SupplyRunLeaderboardModule board)
    {
        Board = board;
        Show(board.GetPlaceOrderAnimatedList(), scrollSeconds: 0);
    }

    public async void StartAnimation(SupplyRunLeaderboardModule board)
    {
        Board = board;
        var change = board.GetActualPlaceOrderListWithOldPlayerPlace();
        Show(change.Bots, change.Before, index: null);
        await Play(() => Fly(change.Before, change.Now, change.IndexOfFakePlace, change.IndexOfPlayerPlace));
        UpdateContent(board);
        OnAnimationFinished?.Invoke();
    }
}

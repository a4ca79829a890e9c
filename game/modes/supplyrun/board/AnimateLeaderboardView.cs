namespace UI.Leaderboards;

/// <summary>The board on coming back: from where the player was last seen to where he is.</summary>
public sealed class AnimateLeaderboardView : LeaderboardScrollRect
{
    /// <summary>Not when the view is gone before that.</summary>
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

namespace UI.GlobalLeaderboards;

// From the board as it was last seen to the board as it is.
partial class GlobalLeaderboardScrollRect
{
    const float Lifted = 1.06f, LiftSeconds = 0.2f, MoveSeconds = 0.4f, RowAnimDelay = 0.4f;

    [Inject] readonly AudioPlayer sounds = null!;

    public bool IsAnimating => modalBlocker.Active;

    /// <summary>Cancelled when the list is gone before its end.</summary>
    public async Task StartAnimation(string type)
    {
        if (boards.GetCachedPlaceOrderListWithOldPlayerPlace(type) is not { } change) return;
        modalBlocker.Active = true;
        try
        {
            if (!change.Before.IsListed && !change.Now.IsListed) await CountPlace(change);
            else if (change.Before.Own.placeNumber == change.Now.Own.placeNumber) await Stay(change);
            else if (change.Flies) await Fly(change);
            else await Swap(change);
            await Renew(change);
        }
        finally
        {
            if (Alive) modalBlocker.Active = flying.Active = false;
        }
    }

    /// <summary>He is below all rows, and was before: only his number changes.</summary>
    async Task CountPlace(BoardChange change)
    {
        UpdateScroll(change.Before);
        await Wait(ScrollDuration);
        await pinned.AnimatePlaceNumber(change.Now.Own.placeNumber);
    }

    async Task Stay(BoardChange change)
    {
        UpdateScroll(change.Before);
        await Wait(ScrollDuration);
    }

    async Task Fly(BoardChange change)
    {
        ShowRows(change.Rows);
        pinned.Show(change.Now.Own);
        flying.Show(change.Before.Own);
        var from = await Reveal(change.OldIndex);
        flying.Active = true;
        flying.CanvasPosition = from;
        await flying.ScaleTo(Lifted, LiftSeconds);
        sounds.Play("Toss_Snd");
        await flying.FlyTo(await Reveal(change.NewIndex), MoveSeconds, Ease.InOutSine);
        for (int i = change.Now.Own.index; i < change.Rows.Count; i++)
            if (ViewAt(i) is { } row) _ = row.MoveTo(row.Position - new Vector2(0, row.Height + Gap), MoveSeconds);
        _ = flying.Fade();
        await Wait(MoveSeconds);
        await flying.ScaleTo(1, LiftSeconds);
        flying.Show(change.Now.Own);
        Cheer(change);
        await flying.UnFade();
    }

    /// <summary>One of the two places is on the podium: the rows stay, and change their members.</summary>
    async Task Swap(BoardChange change)
    {
        ShowRows(change.Rows);
        pinned.Show(change.Now.Own);
        await Reveal(Math.Max(change.OldIndex, change.NewIndex));
        var (left, reached) = (ViewAt(change.OldIndex), ViewAt(change.NewIndex));
        await Together([left?.Fade(), reached?.Fade()]);
        if (change.Now.Rows.ElementAtOrDefault(change.OldIndex) is { } successor) left?.Show(successor);
        reached?.Show(change.Now.Own);
        Cheer(change);
        await Together([left?.UnFade(), reached?.UnFade()]);
    }

    /// <summary>The rows in view that show somebody else now, or other points, fade out and in one after the other.</summary>
    async Task Renew(BoardChange change)
    {
        var now = change.Now.Rows;
        bool flew = flying.Active;
        List<int> stale = [];
        for (int i = 0; i < now.Count; i++)
        {
            var shown = ViewAt(flew && i > change.Now.Own.index ? i - 1 : i)?.ItemData;
            if (shown != null && !now[i].userData.IsYou && GlobalLeaderboardsModule.IsPlacesDifferent(shown.userData, now[i].userData)) stale.Add(i);
        }
        await InTurn(stale.Select(i => ViewAt(flew && i > change.Now.Own.index ? i - 1 : i)?.Fade()));
        flying.Active = false;
        UpdateScroll(change.Now);
        await InTurn(stale.Select(i => ViewAt(i)?.UnFade()));

        Task InTurn(IEnumerable<Tween?> fades) => Together(fades, RowAnimDelay / (stale.Count + BoardChange.TopPlaces));
    }

    /// <summary>Scrolls to a row, and gives its place on the canvas.</summary>
    async Task<Vector2> Reveal(int index)
    {
        ScrollTo(index);
        await Wait(ScrollDuration);
        await NextFrame();
        return (ViewAt(index) ?? pinned).CanvasPosition;
    }

    async Task Together(IEnumerable<Tween?> tweens, float apart = 0)
    {
        var all = this.Sequence();
        foreach (var (i, tween) in tweens.OfType<Tween>().Index()) _ = all.Insert(i * apart, tween);
        await all;
    }

    void Cheer(BoardChange change)
    {
        if (change.Now.Own.placeNumber < change.Before.Own.placeNumber) sounds.Play("Upgrade_Snd");
    }
}

namespace UI.GlobalLeaderboards;

// The motion from the board as the player last saw it to the board as it is now.
partial class GlobalLeaderboardScrollRect
{
    const float RowAnimDelay = 0.4f;

    /// <summary>The task is cancelled if the list is destroyed before the motion ends.</summary>
    public async Task StartAnimation(string type)
    {
        if (boards.GetCachedPlaceOrderListWithOldPlayerPlace(type) is not { } change) return;
        await Play(async () =>
        {
            if (!change.Before.IsListed && !change.Now.IsListed) await CountPlace(change);
            else if (change.Before.Own.placeNumber == change.Now.Own.placeNumber) await Stay(change);
            else if (change.RowFlies) await Fly(change);
            else await Swap(change);
            await Renew(change);
        });
    }

    /// <summary>The player is below all rows, as he was before, so only his place number changes.</summary>
    async Task CountPlace(BoardChange change)
    {
        UpdateScroll(change.Before);
        await Wait(ScrollDuration);
        await PinnedRow.AnimatePlaceNumber(change.Now.Own.placeNumber);
    }

    async Task Stay(BoardChange change)
    {
        UpdateScroll(change.Before);
        await Wait(ScrollDuration);
    }

    Task Fly(BoardChange change)
    {
        ShowRows(change.Rows, change.Before.Own, ownIndex: null);
        return Fly(change.Before.Own, change.Now.Own, change.OldIndex - TopPlaces, change.Now.Own.index - TopPlaces);
    }

    /// <summary>One of the two places is on the podium: the rows stay, and change their members.</summary>
    async Task Swap(BoardChange change)
    {
        ShowRows(change.Rows, change.Before.Own, change.OldIndex);
        await Reveal(Math.Max(change.OldIndex, change.NewIndex) - TopPlaces);
        var oldPlace = ViewAt(change.OldIndex);
        var newPlace = ViewAt(change.NewIndex);
        await PlayTogether([oldPlace?.Fade(), newPlace?.Fade()]);
        if (change.Now.Rows.ElementAtOrDefault(change.OldIndex) is { } successor) oldPlace?.Show(successor);
        newPlace?.Show(change.Now.Own);
        if (change.Now.Own.placeNumber < change.Before.Own.placeNumber) sounds.Play("Upgrade_Snd");
        await PlayTogether([oldPlace?.UnFade(), newPlace?.UnFade()]);
    }

    /// <summary>The rows in view that show somebody else now, or other points, fade out and in one after the other.</summary>
    async Task Renew(BoardChange change)
    {
        var now = change.Now.Rows;
        bool flew = FlyingRow.Active;
        List<int> stale = [];
        for (int i = 0; i < now.Count; i++)
        {
            var shown = ViewAt(flew && i > change.Now.Own.index ? i - 1 : i)?.ItemData;
            if (shown != null && !now[i].userData.IsYou && GlobalLeaderboardsModule.IsPlacesDifferent(shown.userData, now[i].userData))
                stale.Add(i);
        }
        await PlayInTurn(stale.Select(i => ViewAt(flew && i > change.Now.Own.index ? i - 1 : i)?.Fade()));
        FlyingRow.Active = false;
        UpdateScroll(change.Now);
        await PlayInTurn(stale.Select(i => ViewAt(i)?.UnFade()));

        Task PlayInTurn(IEnumerable<Tween?> fades) => PlayTogether(fades, RowAnimDelay / (stale.Count + BoardChange.TopPlaces));
    }

    async Task PlayTogether(IEnumerable<Tween?> tweens, float interval = 0)
    {
        var all = this.Sequence();
        foreach (var (i, tween) in tweens.OfType<Tween>().Index()) _ = all.Insert(i * interval, tween);
        await all;
    }
}

namespace UI.Hub;

/// <summary>
/// Offers the hub's pop-ups for as long as the hub stands: every kind in each round, in their order, while the player is not busy. It
/// counts the windows of this visit, and holds back what would be one too many.
/// </summary>
public sealed class MetaSceneStarter(
    Scope hub, UiWindowsManager windows, SceneLoader scenes, HubAttention player, SalesPacing sales, UIWindowOrderConfig order,
    IReadOnlyList<IStartWindow> features, IReadOnlyList<IFirstPurchaseGift> gifts, ITimeProvider clock, Log log) : IStart, ITick
{
    const float Pause = 0.25f;
    const int NewsLimit = 2;

    readonly HashSet<object> broken = [];
    IStartWindow[] queue = [];
    DateTime day = clock.GetDay();
    float pause;
    int windowsOpened;
    bool isBusy = true;

    /// <summary>
    /// How many pop-ups this visit had. Sequels, offers over an open window, and the window that opens after a battle don't count.
    /// </summary>
    public int PopUpCount { get; private set; }

    /// <summary>Since the player last came out of a window, no pop-up was left to show.</summary>
    public bool IsDone { get; private set; }

    async void IStart.Start()
    {
        // A kind comes as often as features have registered it; the sales that have waited longest come first.
        var listed = order.Windows.SelectMany(Of).ToLookup(feature => feature.Rank == PopUpRank.Sale);
        queue = [.. listed[false], .. listed[true].OrderBy(feature => sales.LastShown(feature.Type))];
        hub.Listen<WindowOpened>(_ => windowsOpened++);
        await hub.Until(() => !scenes.IsLoading);
        foreach (var feature in Of(WindowType.AfterBattleWindows))
            if (await Ask(feature, considerTryCount: true)) await Show(feature);
        isBusy = false;
    }

    void ITick.Tick(float dt)
    {
        if (player.IsInWindow) IsDone = false;
        if (isBusy || (pause -= dt) > 0) return;
        pause = Pause;
        if (day != clock.GetDay())
        {
            day = clock.GetDay();
            PopUpCount = 0;
        }        // a game left open overnight is visited anew
        _ = RunQueue();
    }

    IEnumerable<IStartWindow> Of(WindowType type) => features.Where(feature => feature.Type == type);

    /// <summary>Allocates nothing while nothing is due.</summary>
    async Task RunQueue()
    {
        isBusy = true;
        try
        {
            if (player.IsInWindow) await OfferOverWindows();
            else if (player.IsFree)
            {
                int before = windowsOpened;
                if (await CanShowAnyWindows()) await OfferAll();
                IsDone = windowsOpened == before && player.IsFree;
            }
        }
        finally { isBusy = false; }
    }

    async ValueTask<bool> CanShowAnyWindows()
    {
        for (int i = 0; i < gifts.Count; i++)
            if (IsEarned(gifts[i])) return true;
        foreach (var feature in queue)
            if (HasRoomFor(feature) && await Ask(feature, considerTryCount: true)) return true;
        return false;
    }

    async ValueTask OfferAll()
    {
        await AwaitFirstPurchaseWindowWhenCanReceive();
        foreach (var feature in queue)
        {
            if (!player.IsFree) return;     // from the top next time, or a later kind would take the place of an earlier one
            if (!HasRoomFor(feature) || !await Ask(feature, considerTryCount: false)) continue;
            await hub.Until(() => player.IsFree);       // she may have walked off while the server was asked
            bool counts = feature.Type != WindowType.AfterBattleWindows && !feature.IsSequel;
            int before = windowsOpened;
            await Show(feature);
            if (counts && windowsOpened > before) PopUpCount++;        // an account level without a gift opens no window
            await hub.WaitReal(Pause);
        }
    }

    /// <summary>An offer that answers a shortage inside a window heeds only the gap between two sales.</summary>
    async ValueTask OfferOverWindows()
    {
        foreach (var feature in queue)
            if (feature.Rank == PopUpRank.Sale && player.IsInWindow && sales.HasRested && IsDueOverWindows(feature)) await Show(feature);
    }

    bool HasRoomFor(IStartWindow feature) => feature.Rank switch
    {
        PopUpRank.News => PopUpCount < NewsLimit || feature.IsSequel,
        PopUpRank.Sale => PopUpCount == 0 && !sales.IsAfterDefeat && sales.HasRested
            && !(feature.IsOncePerDay && sales.WasShownToday(feature.Type)),
        _ => true,
    };

    async ValueTask<bool> Ask(IStartWindow feature, bool considerTryCount)
    {
        try { return !broken.Contains(feature) && await feature.CanShowAsync(considerTryCount); }
        catch (Exception e) when (IsFault(e)) { return GiveUp(feature, e); }
    }

    bool IsDueOverWindows(IStartWindow feature)
    {
        try { return !broken.Contains(feature) && feature.CanShowWhenHudNotOnTop; }
        catch (Exception e) when (IsFault(e)) { return GiveUp(feature, e); }
    }

    bool IsEarned(IFirstPurchaseGift gift)
    {
        try { return !broken.Contains(gift) && windows.IsHudOnTop && gift.CanShowWhenCanReceive; }
        catch (Exception e) when (IsFault(e)) { return GiveUp(gift, e); }
    }

    async ValueTask Show(IStartWindow feature)
    {
        if (feature.Rank == PopUpRank.Sale) sales.NoteShown(feature.Type);
        try { await feature.Show(); }
        catch (Exception e) when (IsFault(e)) { GiveUp(feature, e); }
        if (!feature.HasFollowUps) return;
        await AwaitFirstPurchaseWindowWhenCanReceive();
        await windows.WaitWhileIsActive<RewardsWindow>();
        await windows.WaitWhileIsActive<Inventory.ExtraItemRewardsWindow>();
    }

    async ValueTask AwaitFirstPurchaseWindowWhenCanReceive()
    {
        foreach (var gift in gifts.Where(IsEarned))
        {
            PopUpCount++;
            try { await gift.ShowFirstPurchaseWindow(); }
            catch (Exception e) when (IsFault(e)) { GiveUp(gift, e); }
        }
    }

    static bool IsFault(Exception e) => e is not OperationCanceledException;

    /// <summary>It is not asked again in this visit; the others get their turn all the same.</summary>
    bool GiveUp(object feature, Exception e)
    {
        log.Error(feature, e);
        broken.Add(feature);
        return false;
    }
}

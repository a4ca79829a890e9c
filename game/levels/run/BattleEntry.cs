namespace Levels;

/// <summary>
/// The one way from the dock into a battle: the fee, perhaps an advertisement, a fresh run, the statistics, the first scene.
/// </summary>
public sealed class BattleEntry(
    Scope account, Scenes scenes, SceneLoader loader, SavesManager saves, GameResourcesModule resources, LevelPassStatisticModule wins,
    EpisodeStartStatisticModule starts, AdvertisementManager ads)
{
    /// <summary>From the accepted press until the battle stands, or has failed.</summary>
    public bool IsEntering { get; private set; }

    /// <summary>The kind of the last run, until the dock has brought its window back.</summary>
    public EpisodeType? ReturnsFrom { get; set; }

    /// <summary>A fee out of the player's resources; none without a price. `source`: what it is spent on, for analytics.</summary>
    public EntryFee? Fee(IPriceElement? price, string source) =>
        price == null ? null : new(() => resources.TrySpend(price, source), () => resources.Add(price.Res, (int)price.Count));

    /// <summary>False only when the fee cannot be paid. While a battle is already on its way, a press pays and starts nothing.</summary>
    public bool TryStart(BattleRequest request)
    {
        if (IsEntering || loader.IsLoading) return true;
        using (saves.InOneStep())
            if (request.Fee?.TryPay() == false) return false;
        Enter(request);
        return true;
    }

    async void Enter(BattleRequest request)
    {
        IsEntering = true;
        bool entered = false;
        try
        {
            if (request.MayShowInterstitial) await ads.ShowInterstitialAd(AdvertisementManager.HalfPercentageChance);
            var scene = new BattleScene(request.Scene ?? request.Entry.levelsOrderConfig!.levels[0].sceneName);
            loader.LoadSceneAfterBattle(scene, run => Begin(run.Get<BattleRunData>(), request));
            await account.NextFrame();
            await account.Until(() => !loader.IsLoading);
            entered = scenes.Scene == scene;
        }
        finally
        {
            IsEntering = false;
            if (!entered && account.Alive) GiveUp(request);
        }
    }

    void Begin(BattleRunData run, BattleRequest request)
    {
        run.Begin(request.Entry);
        request.Begun?.Invoke();

        if (request is { CountsStart: true, Entry.levelsOrderConfig: { } episode }) starts.OnEpisodeStarted(episode.id);
        if (request.SetsPrevEpisodeType) wins.PrevEpisodeType = run.episodeType;
        ReturnsFrom = run.episodeType;
    }

    void GiveUp(BattleRequest request)
    {
        using (saves.InOneStep()) request.Fee?.Refund();
        if (!loader.IsMetaScene) loader.LoadMeta();
    }
}

/// <summary>After a run, the window from which it began comes back.</summary>
sealed class AfterBattleStarter(BattleEntry entry, BattleModes modes, UiWindowsManager windows) : IStartWindow
{
    public WindowType Type => WindowType.AfterBattleWindows;
    public PopUpRank Rank => PopUpRank.Owed;
    public bool CanShow => entry.ReturnsFrom != null;

    public Task Show()
    {
        var mode = modes[entry.ReturnsFrom!.Value];
        entry.ReturnsFrom = null;
        return mode.Reopen(windows);
    }
}

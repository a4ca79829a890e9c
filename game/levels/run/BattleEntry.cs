namespace Levels;

/// <summary>
/// The one way from the dock into a battle: perhaps an advertisement, the fee, a fresh run, the statistics, the first scene.
/// </summary>
public sealed class BattleEntry(
    Scope account, Scenes scenes, SceneLoader loader, SavesManager saves, GameResourcesModule resources, LevelPassStatisticModule wins,
    EpisodeStartStatisticModule starts, AdvertisementManager ads)
{
    /// <summary>From the accepted press until the battle stands, or has failed.</summary>
    public bool IsEntering { get; private set; }

    /// <summary>The kind of the last run, until the dock has brought its window back.</summary>
    public EpisodeType? LastRunType { get; set; }

    /// <summary>A fee out of the player's resources; none without a price. `source`: what it is spent on, for analytics.</summary>
    public EntryFee? Fee(IPriceElement? price, string source) =>
        price == null ? null : new(
            () => resources.Has(price), () => resources.TrySpend(price, source), () => resources.Add(price.Res, (int)price.Count));

    /// <summary>False only when the fee cannot be paid. While a battle is already on its way, a press starts no other.</summary>
    public bool TryStart(BattleRequest request)
    {
        if (IsEntering || loader.IsLoading) return true;
        if (request.Fee?.CanPay() == false) return false;
        Enter(request);
        return true;
    }

    async void Enter(BattleRequest request)
    {
        IsEntering = true;
        EntryFee? paid = null;
        bool entered = false;
        try
        {
            if (request.MayShowInterstitial) await ads.ShowInterstitialAd(AdvertisementManager.HalfPercentageChance);
            var scene = new BattleScene(request.Scenes[0]);
            loader.LoadSceneAfterBattle(scene, run =>
            {
                using var step = saves.InOneStep();
                paid = Pay(request.Fee);
                Begin(run.Get<BattleRunData>(), request);
            }, later: request.Scenes);
            await account.NextFrame();
            await account.Until(() => !loader.IsLoading);
            entered = scenes.Scene == scene;
        }
        finally
        {
            IsEntering = false;
            if (!entered && account.Alive) CancelEntry(paid);
        }
    }

    /// <summary>Called when the battle begins, so that a game which is closed during the advertisement has cost nothing.</summary>
    static EntryFee? Pay(EntryFee? fee) =>
        fee?.TryPay() != false ? fee : throw new InvalidOperationException("the entry fee was spent on the way into the battle");

    void Begin(BattleRunData run, BattleRequest request)
    {
        run.Begin(request.Entry);
        request.OnBegun?.Invoke();

        if (request is { CountsStart: true, Entry.levelsOrderConfig: { } episode }) starts.OnEpisodeStarted(episode.id);
        if (request.SetsPrevEpisodeType) wins.PrevEpisodeType = run.episodeType;
        LastRunType = run.episodeType;
    }

    void CancelEntry(EntryFee? paid)
    {
        using (saves.InOneStep()) paid?.Refund();
        if (!loader.IsMetaScene) loader.LoadMeta();
    }
}

/// <summary>After a run, the window from which it began comes back.</summary>
sealed class AfterBattleStarter(BattleEntry entry, BattleModes modes, UiWindowsManager windows) : IStartWindow
{
    public WindowType Type => WindowType.AfterBattleWindows;
    public PopUpRank Rank => PopUpRank.Owed;
    public bool CanShow => entry.LastRunType != null;

    public Task Show()
    {
        var mode = modes[entry.LastRunType!.Value];
        entry.LastRunType = null;
        return mode.Reopen(windows);
    }
}

namespace UI.Battles;

/// <summary>After a knock-out or a time-out: first the offer to go on, then, when that is declined or used up, the summary of the run.</summary>
public sealed partial class LoseScreen : InGameAutoPauseWindow
{
    const string Placement = "revive", OfferName = "ReviveScreen";

    [Inject] readonly AdsLimitModule adLimits = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly ReviveConfig config = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly PlayerDeathCounterModule deaths = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly FrameRateReport frameRate = null!;
    [Inject] readonly ShortageOffers shortages = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    DefeatSummary? summary;
    LoseState loseState;
    bool gaveUp;

    /// <summary>The run's fate is settled: revived, begun again or lost.</summary>
    bool decided;

    /// <summary>Revives are free until this lock opens.</summary>
    bool CostsSomething => locks.IsUnlocked(config.showLock);
    int PaidRevivesLeft => Math.Max(0, config.maxRevivesPerSessionRes - run.revivesCountRes);
    int AdRevivesLeft => Math.Max(0, config.maxRevivesPerSessionAds - run.revivesCountAds);

    bool CanRevive => CostsSomething ? PaidRevivesLeft > 0 || AdRevivesLeft > 0 && !adLimits.IsLimitReached(Placement) : config.isFreeReviveAvailable;

    /// <summary>`gaveUp`: the player wants to leave, so nothing is offered.</summary>
    public void SetParameters(LoseState state, bool gaveUp = false) => (loseState, this.gaveUp) = (state, gaveUp);

    protected override void Awake()
    {
        reviveButton.Clicked = Revive;
        adsContainerToRevive.Setup(Placement, _ => ReviveDone(byAd: true));
        declineButton.Clicked = SwitchToSecondState;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        frameRate.TrackSceneFps();
    }

    protected override void OnShow()
    {
        if (decided) return;
        if (gaveUp) SwitchToSecondState();
        else if (level.Data is BattleLevelData { CanRestartAfterDeath: true }) RestartLevel();
        else if (level.LevelScenario.AllowRevive && CanRevive) ShowOffer();
        else SwitchToSecondState();
    }

    protected override void Refresh()
    {
        var cost = config.reviveCost;
        priceIcon.Active = revivesLeft.Active = CostsSomething;
        priceIcon.Art = cost.Res.Icon;
        if (CostsSomething) price.Value = $"{resources.Count(cost.Res).Prettify()}/{cost.Count}";
        else price.Say("price_free");
        price.Colored(!CostsSomething || resources.Has(cost) ? Skin.White : TooDear);
        revivesLeft.Say("revive_left", $"{PaidRevivesLeft}/{config.maxRevivesPerSessionRes}");
    }

    protected override void HandleBackButton()
    {
        summary?.OnTryAgainBtnPressed();
    }

    protected override void HandleEnterKey()
    {
        if (offer.Active) (reviveButton.Interactable ? reviveButton : adsContainerToRevive.AdsButton).Click();
        else HandleBackButton();
    }

    public void SwitchToSecondState()
    {
        if (!Decide()) return;
        if (run.CurrentLevelData is { } entry && run.Mode.CountsDefeats) deaths.IncrementDeathCountOnLevel(entry);
        summary = Add(run.Mode.CreateDefeatSummary().Hidden());
        summary.Show(loseState);
    }

    bool Decide()
    {
        if (decided) return false;
        if (offer.Active) Publish(new ScreenShownEvent(OfferName, IsOpen: false));
        (decided, offer.Active) = (true, false);
        return true;
    }

    void Revive()
    {
        if (decided) return;
        if (CostsSomething && !resources.TrySpend(config.reviveCost, "Revive"))
        {
            sounds.Play("NoMoney_Snd");
            reviveButton.Shake();
            offerText.Say("revive_too_poor");
            shortages.Offer<ReviveOfferWindow>();
            return;
        }
        ReviveDone(byAd: false);
    }

    void ReviveDone(bool byAd)
    {
        if (!Alive || !Decide()) return;
        List<(string, object?)> report =
        [
            ("battleNumber", level.BattleNumber), ("level", level.GetCurrentLevel()), ("survivalTime", (int)player.LifeTime),
            ("paymentMethod", byAd ? "ad" : "hard"), ("levelProgress", (int)level.LevelScenario.ProgressData.Progress),
        ];
        if (byAd) report.Add(("defeatReason", loseState.ToString()));
        analytics.TrackEvent("revive", [.. report]);
        if (loseState == LoseState.TimeOut) ((LevelScenarioWithTimer)level.LevelScenario).AddTimeAfterRevive();
        else player.Revive(config.invulnerabilityTimeAfterRevive, config.hpPercentAfterRevive);
        if (byAd) run.revivesCountAds++;
        else run.revivesCountRes++;
        _ = saves.Save(sendToServer: false);
        sounds.Play("Revive_Snd");
        Close();
        afterPause.StartWaitInput();
    }

    /// <summary>In a fresh run, which keeps only what the entry had chosen.</summary>
    async void RestartLevel()
    {
        Decide();
        player.DeathNotRevive();
        await NextFrame();
        scenes.RestartStage(level.Scene.Id, run);
    }
}

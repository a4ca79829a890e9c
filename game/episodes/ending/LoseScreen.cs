/*
 * Leads through the end of a lost battle by two tasks: OfferRevive, then ShowSummary. OfferRevive
 * shows the panel and waits for `answer`, which the pay button, the advertisement's callback and
 * the decline button all try to complete; the first one wins. A decline yields false, while the
 * other answers go to Revive, which reports, restores time or health, counts the revive, saves,
 * closes the screen and waits for input. Meanwhile Refresh keeps the price and the texts in step
 * with the player's resources.
 */
namespace UI.Battles;

/// <summary>After a knock-out or a time-out: the offer to go on, and the summary of the run. WinLoseController leads through it.</summary>
public sealed partial class LoseScreen : InGameAutoPauseWindow
{
    const string Placement = "revive", OfferName = "ReviveScreen", TooPoorKey = "revive_too_poor";

    [Inject] readonly AdsLimitModule adLimits = null!;
    [Inject] readonly NoAdsPerk noAds = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly ReviveConfig config = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly FrameRateReport frameRate = null!;
    [Inject] readonly ShortageOffers shortages = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    enum Answer { Declined, Paid, WatchedAd }

    /// <summary>
    /// Completes just once, so OfferRevive makes a new one for each offer. The answers use
    /// TrySetResult, which lets a late or second one pass without an exception.
    /// </summary>
    TaskCompletionSource<Answer> answer = new();
    DefeatSummary? summary;
    string offerTextKey = "";

    /// <summary>Revives are free until this lock opens.</summary>
    bool ReviveHasPrice => locks.IsUnlocked(config.showLock);
    int PaidRevivesLeft => Math.Max(0, config.maxRevivesPerSessionRes - run.revivesCountRes);
    int AdRevivesLeft => Math.Max(0, config.maxRevivesPerSessionAds - run.revivesCountAds);

    /// <summary>
    /// The advertisement limit restricts only the way by advertisement: one paid revive left is
    /// enough, limit or not. With 0 paid and 1 by advertisement left, a reached limit means no
    /// offer. Without a price neither counter is asked, just the config's flag.
    /// </summary>
    bool CanRevive => ReviveHasPrice ? PaidRevivesLeft > 0
        || AdRevivesLeft > 0 && !adLimits.IsLimitReached(Placement) : config.isFreeReviveAvailable;

    protected override void Awake()
    {
        reviveButton.Clicked = Pay;
        adsContainerToRevive.Setup(Placement, _ =>
        {
            // An advertisement ends in its own time, when this screen may already be gone.
            if (Alive) answer.TrySetResult(Answer.WatchedAd);
        });
        declineButton.Clicked = SwitchToSecondState;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        frameRate.TrackSceneFps();
    }

    protected override void Refresh()
    {
        var cost = config.reviveCost;
        bool isEnough = resources.Has(cost);
        price.Setup(cost, resources.Count(cost.Res), isEnough);
        // Faint but still clickable, since the click has to reach Pay, which explains the shortage
        // and opens an offer against it.
        reviveButton.IsFaint = ReviveHasPrice && !isEnough;
        // Replaces nothing but the too-poor message, as soon as the resources suffice again.
        if (isEnough && offerText.Key == TooPoorKey) offerText.Say(offerTextKey);
        price.Active = revivesLeft.Active = ReviveHasPrice;
        free.Active = !ReviveHasPrice;
        revivesLeft.Say("revive_left", $"{PaidRevivesLeft}/{config.maxRevivesPerSessionRes}");
    }

    /// <summary>
    /// Does nothing while the revive is offered, because the summary is null until ShowSummary adds
    /// it.
    /// </summary>
    protected override void HandleBackButton() => summary?.OnTryAgainBtnPressed();

    /// <summary>The gold button comes first: the other one costs crystals.</summary>
    protected override void HandleEnterKey()
    {
        var adsButton = adsContainerToRevive.AdsButton;
        if (!offer.Active) HandleBackButton();
        else (adsButton is { ActiveInTree: true, Interactable: true } ? adsButton : reviveButton).Click();
    }

    /// <summary>False when there is none to be had, or the player declines. Else the battle goes on with the next touch.</summary>
    public async Task<bool> OfferRevive(LoseState loseState)
    {
        if (!level.LevelScenario.AllowRevive || !CanRevive) return false;
        // Must come before ShowOffer, so that whatever is pressed there completes the source
        // awaited below and not the one of an earlier offer.
        answer = new();
        ShowOffer(loseState);
        var given = await answer.Task;
        offer.Active = false;
        Publish(new ScreenShownEvent(OfferName, IsOpen: false));
        if (given == Answer.Declined) return false;
        Revive(loseState, byAd: given == Answer.WatchedAd);
        return true;
    }

    /// <summary>Declines the revive, if one is offered.</summary>
    public void SwitchToSecondState() => answer.TrySetResult(Answer.Declined);

    /// <summary>Done when the player has seen enough of it.</summary>
    public Task ShowSummary(DefeatSummary modeSummary)
    {
        summary = Add(modeSummary);
        return summary.Show();
    }

    void Pay()
    {
        // Asked before anything is spent: a click after the answer has fallen would otherwise cost
        // the player resources and bring nothing.
        if (answer.Task.IsCompleted) return;
        // Without a price the spending is skipped. If it fails, the answer stays open, so the
        // player can get more and try again, watch an advertisement or decline.
        if (ReviveHasPrice && !resources.TrySpend(config.reviveCost, "Revive"))
        {
            reviveButton.Shake();
            offerText.Say(TooPoorKey);
            shortages.Offer<ReviveOfferWindow>();
        }
        else answer.TrySetResult(Answer.Paid);
    }

    void Revive(LoseState loseState, bool byAd)
    {
        List<(string, object?)> report =
        [
            ("battleNumber", level.BattleNumber), ("level", level.GetCurrentLevel()), ("survivalTime", (int)player.LifeTime),
            ("paymentMethod", byAd ? "ad" : "hard"), ("levelProgress", (int)level.LevelScenario.ProgressData.Progress),
        ];
        if (byAd) report.Add(("defeatReason", loseState.ToString()));
        analytics.TrackEvent("revive", [.. report]);
        // What ran out is what is given back: time after a time-out, else health with a spell of
        // invulnerability. The cast demands that a time-out comes only from a scenario with a
        // timer, and throws otherwise.
        if (loseState == LoseState.TimeOut) ((LevelScenarioWithTimer)level.LevelScenario).AddTimeAfterRevive();
        else player.Revive(config.invulnerabilityTimeAfterRevive, config.hpPercentAfterRevive);
        // A free revive is counted with the paid ones, as Pay gives the same answer for both.
        if (byAd) run.revivesCountAds++;
        else run.revivesCountRes++;
        _ = saves.Save(sendToServer: false);
        sounds.Play("Revive_Snd");
        Close();
        afterPause.StartWaitInput();
    }
}

namespace Core.Advertisement;

/// <summary>The game's rules for advertisements; all of them pass through here, one at a time. This file has the rewarded ones.</summary>
public sealed partial class AdvertisementManager(
    AdvertisementProvider provider, NoAdsPerk perk, NoAdsModule noAds,
    InterstitialTiming timing, AdReports reports, GameResourcesModule resources,
    AdvertisementResource ticket, Current<UiWindowsManager> windows, Current<Random> random, SavesManager saves, MainLoop loop)
{
    const string HintLockKey = "AdvertisementNotReadyWindow_header";

    public bool HasNoAd => perk.IsActive;

    /// <summary>While one runs, every other is refused.</summary>
    public bool IsBusy { get; private set; }

    public bool IsRewardedReady() => provider.IsRewardedPlacementReady();
    public void ShowMediationDebugger() => provider.ShowMediationDebugger();
    public void PauseInGameWhenAds() => windows.Value.Show<ContinueWindow>(window => window.SetParameters(withCloseBtn: true));

    /// <summary>True when the reward is earned. If there was nothing to watch, the player has been told.</summary>
    /// <param name="placementType">The name of the button, for analytics.</param>
    /// <param name="isResPay">Takes a ticket instead.</param>
    /// <param name="inGame">The battle waits for a touch afterwards.</param>
    /// <param name="ignoreNoAds">Really shown to those who are spared advertisements, too.</param>
    /// <param name="isCheat">Counts as watched, and shows nothing.</param>
    /// <param name="give">Gives the reward, in one step on the disk with the ticket that pays for it.</param>
    public Task<bool> ShowRewardedAD(
        string placementType, bool isResPay, bool inGame = false, bool ignoreNoAds = false, bool isCheat = false, Action? give = null) =>
        RunExclusively(async () =>
        {
            provider.Revenue = 0;
            bool offersNoAds = !isCheat && !ignoreNoAds && !HasNoAd && noAds.CanShowNoAdsOffer && (isResPay || IsRewardedReady());
            if (offersNoAds && await OfferNoAds(isResPay ? "no_ads_use_ticket" : "no_ads_watch") == ReceiveSource.None)
            {
                noAds.OnAdShown();
                return false;
            }

            bool noAdsEnabled = HasNoAd && !ignoreNoAds;
            if (!isResPay && !await Watch(placementType, skip: isCheat || noAdsEnabled)) return false;
            using var step = saves.InOneStep();
            if (isResPay && !noAdsEnabled && !PayTicket(placementType)) return false;
            if (!isResPay && !noAdsEnabled)
            {
                timing.NoteRewarded();
                reports.CountWatched();
            }
            if (!isResPay && inGame) PauseInGameWhenAds();
            if (!noAdsEnabled) noAds.OnAdShown();
            reports.Done(placementType, noAdsEnabled, isResPay);
            loop.Events.Publish(new AdWatchEvent());
            give?.Invoke();
            return true;
        });

    Task<ReceiveSource> OfferNoAds(string declineKey)
    {
        noAds.MarkNoAdsOfferShown();
        return windows.Value.Show<NoAdsOfferWindow>(window => window.SetParameters(declineKey)).ShowingNoAdsOfferTask;
    }

    bool PayTicket(string placementType)
    {
        if (resources.TrySpend(new PriceData(ticket, 1), placementType)) return true;
        reports.Failed(placementType);
        return false;
    }

    async Task<bool> Watch(string placementType, bool skip)
    {
        if (skip) return true;
        if (!IsRewardedReady())
        {
            reports.NotFound(placementType);
            windows.Value.ShowHint(HintLockKey);
            return false;
        }
        if (await ShowWhilePaused(provider.ShowRewarded)) return true;
        reports.Failed(placementType);
        if (provider.LastError != "") windows.Value.ShowHint(HintLockKey);
        return false;
    }

    /// <summary>The break stops the world by itself; this also covers the time until it appears, and until its end is reported.</summary>
    async Task<bool> ShowWhilePaused(Func<Task<bool>> show)
    {
        using (windows.Value.Block())
        using (loop.Suspend())
            return await show();
    }

    async Task<bool> RunExclusively(Func<Task<bool>> flow)
    {
        if (IsBusy) return false;
        SetBusy(true);
        try { return await flow(); }
        finally { SetBusy(false); }
    }

    void SetBusy(bool busy)
    {
        IsBusy = busy;
        loop.Events.Publish(new AdFlowChangedEvent());
    }
}

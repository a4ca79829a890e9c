namespace Core.Advertisement;

// The advertisements that come unasked, before and after a battle. Callers only say that now would be a moment for one.
partial class AdvertisementManager
{
    /// <summary>The percentage for an interstitial at the start of a battle.</summary>
    public const int HalfPercentageChance = 50;

    /// <summary>After so many, the end of advertisements is offered.</summary>
    const int NoAdsShower = 5;

    int interstitialsImpressions;

    public bool isInterstitialReady() => provider.IsInterstitialPlacementReady();

    public Task<bool> ShowInterstitialAd(int persentage) =>
        timing.HasBegun && persentage >= random.Value.Next(101) ? ShowInterstitialAd() : Task.FromResult(false);

    /// <summary>
    /// True when one was shown. Mostly it is too soon, and the answer is there at once. A fault is logged: the caller must go on.
    /// </summary>
    public async Task<bool> ShowInterstitialAd()
    {
        try { return timing.IsDue() && await RunExclusively(ShowDueInterstitial); }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            loop.Log.Error(this, e);
            return false;
        }
    }

    async Task<bool> ShowDueInterstitial()
    {
        bool spared = HasNoAd, ready = isInterstitialReady();
        if (!ready || spared)
        {
            timing.LogInfo($"Interstitial NOT shown {timing.DelayStamp()} — ready={ready}, noAds={spared}");
            return false;
        }
        if (!await ShowWhilePaused(provider.ShowInterstitial))
        {
            timing.LogInfo($"Interstitial provider returned false {timing.DelayStamp()}");
            return false;
        }
        timing.NoteInterstitial();
        timing.LogInfo($"Interstitial SHOWN {timing.DelayStamp()}, impression #{++interstitialsImpressions}");
        if (interstitialsImpressions >= NoAdsShower)
        {
            interstitialsImpressions = 0;
            await OfferNoAds("no_ads_no_thanks");
        }
        return true;
    }
}

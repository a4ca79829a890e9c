/*
 * Turns the service's results into the yes or no that AdvertisementManager works with. Both the
 * readiness checks and Show look the service up anew and need its state to be Success. Each also
 * records the placement, which AdReports sends along as the ad unit.
 */
namespace Core.Advertisement.Providers;

/// <summary>
/// The bridge from the game's rules to the advertisement service. While that is off or has not started, there are no advertisements.
/// </summary>
sealed class ServicesAdvertismentProvider(ServicesManager services) : AdvertisementProvider
{
    const string RewardedDefault = "RewardedDefault", InterstitialDefault = "InterstitialDefault";

    string lastError = "", currentPlacement = "";

    public override string LastError => lastError;
    public override string CurrentPlacement => currentPlacement;
    public override double Revenue { get; set; }

    AdsService? Service => services.GetService<AdsService>();

    public override void Initialize() { }
    public override bool IsRewardedPlacementReady() => IsReady(RewardedDefault);
    public override bool IsInterstitialPlacementReady() => IsReady(InterstitialDefault);
    public override async Task<bool> ShowRewarded() => await Show(RewardedDefault) == AdsResult.Finished;
    /// <summary>
    /// Any outcome but Failed counts, so one closed early still was on the screen; ShowRewarded
    /// demands Finished.
    /// </summary>
    public override async Task<bool> ShowInterstitial() => await Show(InterstitialDefault) != AdsResult.Failed;
    public override void ShowMediationDebugger() => Service?.ShowAdvertisementDebugger();

    bool IsReady(string placement)
    {
        currentPlacement = placement;
        if (Service is not { State: ServiceState.Success } service) return false;
        if (service.IsLoaded(placement)) return true;
        // Answers no for now, but a later call can find the placement loaded.
        service.Preload(placement);
        return false;
    }

    async Task<AdsResult> Show(string placement)
    {
        currentPlacement = placement;
        var result = Service is { State: ServiceState.Success } service
            ? await service.Request(placement) : Callback<AdsData>.Failed("Not started");
        var outcome = result.IsSuccess ? result.Data.AdsResult : AdsResult.Failed;
        // Stays empty when a rewarded one is closed early, by which AdvertisementManager knows to
        // show no hint. On failure without an error text, the data's own text stands in.
        lastError = outcome != AdsResult.Failed ? "" : result.Error != "" ? result.Error : result.Data.ToString();
        return outcome;
    }
}

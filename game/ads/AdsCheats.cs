/*
 * Gives testers an "Ads" section on the cheat sheet. Watching goes through AdvertisementManager as
 * a cheat, which shows nothing yet runs the reward flow, while the Show buttons ask AdsService
 * directly and so pass by the manager's timing and its busy check.
 */
namespace Core.Advertisement;

sealed class AdsCheats(
    AdvertisementManager ads, ServicesManager services, NoAdsModule noAds, AdsLimitModule limits, CheatsVariables variables) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Ads")
        .Action("Watch Ad", () => _ = Watch())
        .Variable(variables.AdsCount)
        .Action("Add Ads Count", AddAdsCount)
        .Action("Show Mediation Debugger", ads.ShowMediationDebugger)
        .Action("Show Interstitial", () => Request("InterstitialDefault"))
        .Action("Show App Open", () => Request("AppOpenDefault"))
        .Action("Show Banner", () => Request("BannerDefault"))
        .Action("Reset Ad Limits", limits.Reset)
        .Action("No Ads", noAds.Grant);

    async Task Watch() => await ads.ShowRewardedAD("Cheats", isResPay: false, isCheat: true);

    async void AddAdsCount()
    {
        // Each must end before the next begins, as the manager refuses a second while one runs.
        for (int left = variables.AdsCount.Value; left > 0; left--) await Watch();
    }

    void Request(string placement) => services.GetService<AdsService>()?.RequestAdvertise(placement, null);
}

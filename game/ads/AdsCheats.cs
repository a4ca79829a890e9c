using Cheats;
using Meta.NoAds;
using Services;
using AdsService = Services.ConcreteServices.Advertisements.AdvertisementManager;

namespace Core.Advertisement;

sealed class AdsCheats(AdvertisementManager ads, ServicesManager services, NoAdsModule noAds, AdsLimitModule limits) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Ads")
        .Action("Watch Ad", () => _ = ads.ShowRewardedAD("Cheats", isResPay: false, isCheat: true))
        .Action("Mediation Debugger", ads.ShowMediationDebugger)
        .Action("Show Interstitial", () => Request("InterstitialDefault"))
        .Action("Show App Open", () => Request("AppOpenDefault"))
        .Action("Show Banner", () => Request("BannerDefault"))
        .Action("Reset Ad Limits", limits.Reset)
        .Action("No Ads", noAds.Grant);

    void Request(string placement) => services.GetService<AdsService>()?.RequestAdvertise(placement, null);
}

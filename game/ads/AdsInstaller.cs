using Core.Advertisement;
using Core.Advertisement.Providers;
using Core.Advertisement.Providers.Abstractions;
using Data.Locks;
using Meta.NoAds;
using Platform.Ads;

namespace Installers;

sealed class AdsInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<LocalAdMediation>()
        .Add<AdvertisementProvider>(scope => new ServicesAdvertismentProvider(scope.Get<IAdMediation>()));

    public override void Account(ServiceList services) => services
        .AddModule<AdsLimitModule, AdsLimitState>()
        .AddModule<NoAdsModule, NoAdsState>()
        .Add<NoAdsPerk>()
        .Add<ByNoAdsLockEvaluator>()
        .Add<ByAdNotExceedLimitLockEvaluator>()
        .Add<InterstitialTiming>()
        .Add<AdReports>()
        .Add<AdvertisementManager>();
}

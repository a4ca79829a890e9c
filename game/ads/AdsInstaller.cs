/*
 * Registers the advertisement services in three lists: application, account and hub. The mediation
 * and the provider belong to the application, while the rules, counts and cheats built on them
 * belong to the account.
 */
using PermissionService = Services.ConcreteServices.Advertisements.PermissionService;

namespace Installers;

sealed class AdsInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<LocalAdMediation>()
        .Add<AdsEnvironment>()
        .AddKnown(typeof(AdsService), typeof(PermissionService))
        .AddKnown(typeof(AppLovinAdsBehaviour), typeof(AdvertisementsCompositeBehaviour), typeof(DummyAdvertiseBehaviour))
        .AddAs<AdvertisementProvider, ServicesAdvertismentProvider>();

    /// <summary>
    /// AdvertisementManager and AdReports ask for the abstract AdvertisementProvider, which the
    /// application list binds to ServicesAdvertismentProvider.
    /// </summary>
    public override void Account(ServiceList services) => services
        .AddModule<AdsLimitModule, AdsLimitState>()
        .AddModule<NoAdsModule, NoAdsState>()
        .Add<NoAdsPerk>()
        .Add<InterstitialTiming>()
        .Add<AdReports>()
        .Add<AdvertisementManager>()
        .Add<AdsCheats>();

    public override void Hub(ServiceList services) => services
        .Add<NoAdsStarter>()
        .Add<NoAdsShelf>();
}

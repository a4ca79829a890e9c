using Data.Locks;
using Meta.BundleOffersSystem;
using Meta.DailyWeeklyQuests;
using Meta.GlobalLeaderboards;
using Meta.Offers;
using Meta.ResourceSpend;
using UI.BundleOffers;
using UI.ResourceSpend;

namespace Installers;

sealed class OffersInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<OfferRewards>()
        .AddModule<BundleOffersModule, BundleOffersState>()
        .AddModule<VariableBundleOffersModule, VariableBundleOffersState>()
        .Add<ByBundleOfferBoughtLockEvaluator>()
        .Add<ByBundleOfferShownLockEvaluator>()
        .Add<ByBundleOfferActiveLockEvaluator>()
        .Add<LeaderboardEventsModule>()
        .AddModule<ResourceSpendModule, ResourceSpendState>()
        .AddModule<ResourceSpendOffersModule, ResourceSpendOffersState>()
        .AddModule<ResourceSpendSnakeOffersModule, ResourceSpendSnakeOffersState>()
        .AddModule<ResourceSpendQuestsModule, ResourceSpendQuestsState>();

    public override void Hub(ServiceList services) => services
        .Add<BundleOffersDisplayManager>()
        .Add<ResourceSpendStarter>()
        .Add<ResourceSpendButtons>();
}

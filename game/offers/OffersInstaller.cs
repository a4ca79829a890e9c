/*
 * Registers the services of the offers, sorted by how long they are needed: for the account, for a
 * run, for a battle or for the hub. Modules that keep a state are added together with its type.
 * The battle's controller works on the EpisodeOfferData of the run, and the hub's display services
 * work on the account's modules.
 */
namespace Installers;

sealed class OffersInstaller : Installer
{
    /// <summary>
    /// AddModule names a module and the state it works on; services without one, such as
    /// OfferRewards, go in with a plain Add.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<OfferRewards>()
        .AddModule<BundleOffersModule, BundleOffersState>()
        .AddModule<VariableBundleOffersModule, VariableBundleOffersState>()
        .AddModule<SpecialOffersModule, SpecialOffersState>()
        .AddModule<GiftOffersModule, GiftOffersState>()
        .AddModule<DailyOffersModule, DailyOffersState>()
        .AddModule<MetaOffersModule, MetaOffersModuleState>()
        .AddModule<NoResourceOfferModule, NoResourceOfferState>()
        .Add<VipPassSale>()
        .AddModule<ResourceSpendModule, ResourceSpendState>()
        .AddModule<ResourceSpendOffersModule, ResourceSpendOffersState>()
        .AddModule<ResourceSpendSnakeOffersModule, ResourceSpendSnakeOffersState>()
        .AddModule<ResourceSpendQuestsModule, ResourceSpendQuestsState>();

    /// <summary>
    /// Registered for the run and not with the controller that uses it, so the record of offers
    /// shown and ads watched belongs to the run.
    /// </summary>
    public override void BattleRun(ServiceList services) => services.Add<EpisodeOfferData>();

    public override void Battle(ServiceList services) => services.Add<EpisodeOfferController>().Add<SafeSeller>();

    /// <summary>
    /// Each BundleWindow.For pairs a type of offer with the window that shows it, so a new type
    /// with its own window needs its pair here. ItemMergeBundleOffer has a condition as well: its
    /// pair holds only for offers whose OverridePrefabName is neither null nor empty. The station
    /// and the dropdown entry are given functions that build their elements, not finished ones.
    /// OffersCheats belongs here because it needs BundleOffersDisplayManager, which is registered
    /// only for the hub.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add(BundleWindow.For<WeaponUpgradeBundleOffer, WeaponUpgradeBundleWindow>())
        .Add(BundleWindow.For<SetBundleOffer, SetBundleWindow>())
        .Add(BundleWindow.For<MinigunBundleOffer, MinigunBundleOfferWindow>())
        .Add(BundleWindow.For<VariableBundleOffer, VariableBundleWindow>())
        .Add(BundleWindow.For<DroneBundleOffer, DroneBundleOfferWindow>())
        .Add(BundleWindow.For<SubscriptionDroneBundleOffer, AttackDroneSubscriptionWindow>())
        .Add(BundleWindow.For<FreeTrialDroneBundleOffer, AttackDroneFreeTrialWindow>())
        .Add(BundleWindow.For<FirstOfferBobBundleOffer, FirstOfferBobWindow>())
        .Add(BundleWindow.For<FirstOfferChristmasBundleOffer, FirstOfferChristmasWindow>())
        .Add(BundleWindow.For<FirstOfferGirlBundleOffer, FirstOfferGirlWindow>())
        .Add(BundleWindow.For<HellDriverBundleOffer, HellDriverBundleWindow>())
        .Add(BundleWindow.For<ItemMergeBundleOffer, ItemMergeBundleWindow>(offer => offer.OverridePrefabName is { Length: > 0 }))
        .Add(BundleWindow.For<FrameBundleOffer, FrameBundleWindow>())
        .Add(BundleWindow.For<VipPassOffer, VipPassBundleWindow>())
        .Add<BundleOfferListenerFactory>()
        .Add<MetaBundleOfferListenerCreator>()
        .Add<BundleOffersDisplayManager>()
        .Add<DroneSales>()
        .Add<SpecialOffersDisplayManager>()
        .Add<GiftOffersDisplayManager>()
        .Add<NoResourceOfferController>()
        .Add(new HubStation("Bottle_Spot", () => new OpenMetaOfferWindowTrigger()))
        .Add(new HubEntry(HubSide.Dropdown, 10, () => new DailyOffersButton()))
        .Add<OffersCheats>()
        .Add<ExlusiveWeaponPoiManager>()
        .Add<ResourceSpendStarter>()
        .Add<ResourceSpendButtons>();
}

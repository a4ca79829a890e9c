/*
 * Registers the roulettes' services in two lists. Account takes the modules with their states, the
 * helpers they share, and the cheats; Hub takes the carousel's station, the shelves, the bundle
 * windows and the extra item pages.
 */
namespace Installers;

sealed class RoulettesInstaller : Installer
{
    /// <summary>
    /// AddModule names a module together with the state class it works on: MetaRouletteModule, for
    /// one, takes a MetaRouletteState in its constructor, along with the SpinServices added here.
    /// </summary>
    public override void Account(ServiceList services) => services
        .AddModule<PrizesModule, PrizesState>()
        .Add<Odds>()
        .Add<SpinServices>()
        .AddModule<MetaRouletteModule, MetaRouletteState>()
        .AddModule<MetaShopRouletteModule, MetaShopRouletteState>()
        .AddModule<PaidRouletteModule, PaidRouletteState>()
        .AddModule<HalloweenRouletteModule, HalloweenRouletteState>()
        .AddModule<STierPaidRouletteModule, STierPaidRouletteState>()
        .Add<GooseTicketRefund>()
        .AddModule<PremiumPackModule, PremiumPackState>()
        .AddModule<HeroRouletteModule, HeroRouletteState>()
        .AddModule<ExtraItemRouletteModule, ExtraItemRouletteState>()
        .AddModule<ExtraItemQuestModule, ExtraItemQuestState>()
        .AddModule<ExtraItemBattlePassModule, ExtraItemBattlePassState>()
        .Add<RouletteCheats>();

    /// <summary>
    /// The carousel's station gets a delegate rather than a trigger, so each call makes a new one.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<PrizeCollector>()
        .Add(new HubStation("Carousel_Spot", () => new OpenMetaRouletteWindowTrigger(), "Carousel_Door"))
        .Add<PremiumPackShelf>()
        .Add<TombolaShelf>()
        .Add<SoupWheel>()
        .Add(BundleWindow.For<STierRouletteBundleOffer, STierRouletteBundleWindow>())
        .Add(BundleWindow.For<HeroRouletteOffer, HeroRouletteBundleWindow>())
        .Add<ExtraItemsStarter>()
        .Add<ExtraItemQuestsPage>()
        .Add<ExtraItemBattlePassPage>()
        .Add<ExtraItemRoulettePage>();
}

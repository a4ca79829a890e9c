/*
 * Registers the season event, Halloween, Christmas and their side games: `Account` takes modules,
 * states and migrations, `Hub` the starters, helpers and stations.
 */
namespace Installers;

sealed class FestivalsInstaller : Installer
{
    /// <summary>
    /// A module needs its state registered too. `AddModule` takes both at once, while the Halloween
    /// and Christmas modules themselves go in through `Add` and need the `AddState` beside them.
    /// </summary>
    public override void Account(ServiceList services) => services
        .AddModule<SeasonEventModule, SeasonEventState>()
        .AddState<HalloweenState>().Add<HalloweenModule>()
        .AddModule<HalloweenQuestsModule, HalloweenQuestsState>()
        .AddModule<HalloweenBattlePassModule, HalloweenBattlePassState>()
        .AddState<ChristmasState>().Add<ChristmasModule>()
        .AddModule<ChristmasQuestsModule, ChristmasQuestsState>()
        .AddModule<ChristmasBattlePassModule, ChristmasBattlePassState>()
        .Add<SeasonEventStartFromChristmasEventMigration>()
        .AddModule<MatchTwoModule, MatchTwoState>()
        .AddModule<SeaBattleModule, SeaBattleState>()
        .Add<SeaBattleMigration>()
        .Add<SeasonCheats>();

    /// <summary>
    /// Each station is found by its spot name and gets a factory, so no trigger is created during
    /// registration.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<SeasonEventStarter>()
        .Add<FestivalArrow>()
        .Add<HalloweenStarter>()
        .Add<HalloweenTabsHelper>()
        .Add<ChristmasStarter>()
        .Add<ChristmasTabsHelper>()
        .Add(new HubStation("GreatPumpkin_Spot", () => new OpenHalloweenEventTrigger()))
        .Add(new HubStation("Fir_Spot", () => new OpenChristmasEventTrigger()))
        .Add(new HubStation("Bathtub_Spot", () => new OpenChristmasSeaBattleEventTrigger()));
}

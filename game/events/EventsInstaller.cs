/*
 * Registers the services behind timed events and the farms: `Account` takes the modules with their
 * states and a migration, `Hub` the starters, the reloader and the pumpkin farm's station and
 * button. Station and button come as factories, so registering creates neither.
 */
namespace Installers;

sealed class EventsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<ChangeFullTemporaryEventsStateMigration>()
        .AddModule<TemporaryEventsModule, TemporaryEventsState>()
        .Add<FarmServices>()
        .AddModule<FarmModule, FarmState>()
        .AddModule<FarmOffersModule, FarmOffersState>()
        .AddModule<FarmShopModule, FarmShopState>()
        .AddModule<PumpkinFarmModule, PumpkinFarmState>();

    public override void Hub(ServiceList services) => services
        .Add<DueEventReloader>()
        .Add<FarmStarter>()
        .Add(new HubStation("PumpkinBed_Spot", () => new OpenPumpkinFarmTrigger()))
        .Add(new HubEntry(HubSide.Left, 40, () => new ResourcesHudFarmButton()));
}

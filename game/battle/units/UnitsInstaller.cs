/*
 * Lists the services that units need: one for the account, and those that a battle starts with.
 */
namespace Battle;

sealed class UnitsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<StartBoosters>();

    public override void Battle(ServiceList services) => services
        .Add<InputProvider>()
        .Add<Player>()
        .Add<UnitMarks>()
        .Add<WorldNotificationsSpawner>()
        .Add<DropSpawnController>();
}

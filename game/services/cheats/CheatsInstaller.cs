/*
 * Registers the cheats by lifetime: for the application, the account, the scene or the battle. A
 * cheat may hold on only to things that live at least as long as itself.
 */
namespace Installers;

/// <summary>What testers get. Without `--dev` nothing leads to any of it.</summary>
sealed class CheatsInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<CheatsVariables>()
        .Add<DebugConsoleKey>()
        .Add<PerfmeterSwitch>();

    /// <summary>
    /// CheatService is also registered under its own type, so that the factory for ICheatService
    /// can fetch it. Whoever asks for the interface gets the mock outside development.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<CheatService>()
        .Add<ICheatService>(scope => scope.Get<BuildMode>().IsDevelopment ? scope.Get<CheatService>() : new CheatServiceMock())
        .Add<ReplayManager>()
        .Add<CheatsPanel>()
        .Add<ServiceCheats>();

    public override void Scene(ServiceList services) => services
        .Add<LanternCheats>()
        .Add<DebugDrawer>()
        .Add<DevelopmentThrow>()
        .Add<CheatWeaponsManager>()
        .Add<CheatAnimations>();

    public override void Battle(ServiceList services) => services
        .Add<ReplayMaker>()
        .Add<Immortality>()
        .Add<EnemyCheats>();
}

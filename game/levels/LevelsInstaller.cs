/*
 * Registers the services of battles and of the hub, one method for each scope that is being set
 * up. BattleRunData has a scope apart from the stage's services, and Level, BattleScene and
 * BattleStarter all take it from there.
 */
namespace Levels;

sealed class LevelsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<BattleModes>()
        .Add<BattleEntry>()
        .Add<ShopNotificationHelper>()
        .AddModule<IdleGeneratorsModule, IdleGeneratorsModuleState>();

    public override void BattleRun(ServiceList services) => services.Add<BattleRunData>();

    public override void Scene(ServiceList services) => services
        .Add<WayPointManager>()
        .Add<SpecialPointManager>()
        .Add<SpawnPointManager>()
        .Add<TargetingPointManager>()
        .Add<TriggersResolver>();

    /// <summary>
    /// The first station gets factories, so its machine and its buy lock are made when the station
    /// calls them, not at registration.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<AfterBattleStarter>()
        .Add(new HubStation("Press_Spot", () => new IdleMachine("PennyPress"),
            "FunPier_Door", MakeSecond: () => new BuyLockEnter("PennyPress_Buy")))
        .Add(IdleMachine.At("Toastie_Spot", "ToastieMaker"));

    /// <summary>
    /// Called by BattleScene.InstallFrom. BattleScene.Build then fetches Level from the scope, and
    /// BattleStarter receives the same services through its constructor.
    /// </summary>
    public override void Battle(ServiceList services)
    {
        services
            .Add<Level>()
            .Add<PlayerFinder>()
            .Add<ScenarioResolver>()
            .Add<WinLoseController>()
            .Add<BattleDataCollector>()
            .Add<AutoKillManager>()
            .Add<NotificationsManager>()
            .Add<WaveAnnouncer>()
            .Add<TargetIndicatorsSwitch>()
            .Add<AfterPauseWaitController>()
            .Add<VFXWithDahSpawnController>()
            .Add<CameraShakeSubscriber>()
            .Add<LoadoutReport>()
            .Add<StageAnalytics>()
            .Add<BattleStarter>()
            .Add<KillCountDisplayManager>();
    }
}

namespace Levels;

sealed class LevelsInstaller : Installer
{
    public override void BattleRun(ServiceList services) => services.Add<BattleRunData>();

    public override void Scene(ServiceList services) => services
        .Add<WayPointManager>()
        .Add<SpecialPointManager>()
        .Add<SpawnPointManager>()
        .Add<TargetingPointManager>()
        .Add<TriggersResolver>();

    public override void Battle(ServiceList services) => services
        .Add<Level>();
}

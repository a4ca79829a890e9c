/*
 * Registers the booster services in three lists, for the battle run, the scene and the battle; the
 * override that adds a service decides which list it joins.
 */
namespace Battle;

sealed class BoostersInstaller : Installer
{
    public override void BattleRun(ServiceList services) => services
        .Add<AuraManager>()
        .Add<PlayerBoosterEffectsHolder>()
        .Add<ExperienceController>()
        .Add<QuickBuffsController>()
        .Add<ExtraItemTurretController>();

    public override void Scene(ServiceList services) => services.Add<SpentEffects>();

    public override void Battle(ServiceList services) => services
        .Add<BoosterEffectsApplier>()
        .Add<BoosterSpawner>();
}

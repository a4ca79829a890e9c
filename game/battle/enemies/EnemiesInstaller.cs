/*
 * Registers the unit container for the scene, and for the battle what makes enemies and their
 * minds.
 */
namespace Battle;

sealed class EnemiesInstaller : Installer
{
    public override void Scene(ServiceList services) => services.Add<EnemiesContainer>();

    public override void Battle(ServiceList services) => services
        .Add<ArcSearch>()
        .Add<MindServices>()
        .Add<EnemyAIStatesResolver>()
        .Add<FSMFactory<Enemy>>()
        .Add<EnemyFactory>();
}

/*
 * Registers the obstacles with the scene's services, and the battlefield and special weapons with
 * the battle's.
 */
namespace Battle;

sealed class WeaponsInstaller : Installer
{
    public override void Scene(ServiceList services) => services.Add<Obstacles>();

    public override void Battle(ServiceList services) => services
        .Add<Battlefield>()
        .Add<SpecialWeapons>();
}

using Services;

namespace Installers;

sealed class ServicesInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<BuildMode>()
        .Add<TypeExtension>()
        .Add<GameEngineEventListener>()
        .Add<DummyDelays>()
        .Add(LoadServices)
        .AddKnown(typeof(FinallyInitializedService));

    static ServicesManager LoadServices(Scope scope)
    {
        var manager = new ServicesManager(scope, scope.Get<TypeExtension>(), scope.Get<Log>(), scope.Get<ServiceSettingsCollection>());
        manager.LoadServices();
        return manager;
    }
}

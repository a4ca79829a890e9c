using Cheats;
using Core.Notifications;
using Core.RemoteConfig;
using Platform;
using Services;

namespace Installers;

sealed class ServicesInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<BuildMode>()
        .AddLocalPlatform()
        .Add<TypeExtension>()
        .Add<GameEngineEventListener>()
        .Add<DummyDelays>()
        .Add(LoadServices)
        .AddKnown(typeof(FinallyInitializedService), typeof(FirebaseService), typeof(FirebaseRemoteConfigService))
        .Add(ChooseRemoteConfig)
        .Add(ChoosePushProvider)
        .Add<CheatsVariables>();

    public override void Account(ServiceList services) => services
        .Add<MobileNotificationManager>();

    static IRemoteConfigProvider ChooseRemoteConfig(Scope scope) =>
        scope.Get<ServicesManager>().GetService<FirebaseRemoteConfigService>() is { } service
            ? new FirebaseRemoteConfigProvider(service)
            : new DummyRemoteConfigProvider();

    static IPushProvider ChoosePushProvider(Scope scope) => scope.Get<BuildMode>().IsDevelopment
        ? new PushProviderEditor(scope.Get<ITimeProvider>(), scope.Get<Log>())
        : new PushProviderAndroid(scope.Get<INotificationCenter>(), scope.Get<IAnalyticsProvider>(), scope.Get<Log>());

    static ServicesManager LoadServices(Scope scope)
    {
        var manager = new ServicesManager(scope, scope.Get<TypeExtension>(), scope.Get<Log>(), scope.Get<ServiceSettingsCollection>());
        manager.LoadServices();
        return manager;
    }
}

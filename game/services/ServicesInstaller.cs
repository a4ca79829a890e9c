using Core.Notifications;
using Core.RemoteConfig;
using Ironwake.Build.Settings;
using Platform;
using Services;
using Services.Achievements;
using Services.Analytics;
using Services.GameStats;
using Services.Leaderboards;
using Services.Push;

namespace Installers;

sealed class ServicesInstaller : Installer
{
    /// <summary>Which of them run, and in which order, is in ServiceSettingsCollection.json.</summary>
    static readonly Type[] knownServices =
    [
        typeof(FirebaseService), typeof(FirebaseRemoteConfigService), typeof(AnalyticsService), typeof(GooglePlayGamesService),
        typeof(AuthenticationService), typeof(AchievementService), typeof(GoogleAchievementsService), typeof(GameStatsService),
        typeof(CloudService), typeof(InternetService), typeof(TimeService), typeof(CheckVersionService), typeof(ApplicationReview),
        typeof(NotificationService), typeof(LeaderboardsService), typeof(EngineService), typeof(FinallyInitializedService),
    ];

    /// <summary>Those that accept the settings get each event in this order.</summary>
    static readonly Type[] analyticsBehaviours =
    [
        typeof(AdjustAnalyticsBehaviour), typeof(AppMetricaAnalyticsBehaviour), typeof(AppsFlyerBehaviour), typeof(DTDAnalyticsBehaviour),
        typeof(DevToDevAnalyticsBehaviour), typeof(DummyAnalyticsBehaviour), typeof(FirebaseAnalyticsBehaviour),
        typeof(HMSAnalyticsBehaviour), typeof(EngineAnalyticsBehaviour),
    ];

    public override void Application(ServiceList services) => services
        .Add<BuildMode>()
        .AddLocalPlatform()
        .AddKnown([.. knownServices, .. analyticsBehaviours])
        .Add<TypeExtension>()
        .Add<GameEngineEventListener>()
        .Add<DummyDelays>()
        .Add<GameStatsApiProvider>()
        .Add<GooglePlayGameStatsBootstrap>()
        .Add(LoadServices)
        .Add<PlayTime>()
        .Add<ServicesAnalyticsNetwork>()
        .Add<AndroidAnalyticsProvider>()
        .Add<IapAbTestingManager>()
        .Add<SessionReports>()
        .Add<AppRating>()
        .Add(ChooseRemoteConfig)
        .Add(ChoosePushProvider)
        .Add<PushNotificationAvailability>();

    public override void Account(ServiceList services) => services
        .Add<AnalyticsUIExtensions>()
        .Add<AchievementSystem>()
        .Add<GameStatsSystem>()
        .Add<MobileNotificationManager>();

    public override void Hub(ServiceList services) => services.Add<EnablePushNotificationsStarter>();

    static ServicesManager LoadServices(Scope scope)
    {
        var manager = new ServicesManager(scope, scope.Get<TypeExtension>(), scope.Get<Log>(), scope.Get<ServiceBuildSettings>().Settings);
        manager.LoadServices();
        return manager;
    }

    static IRemoteConfigProvider ChooseRemoteConfig(Scope scope) =>
        scope.Get<ServicesManager>().GetService<FirebaseRemoteConfigService>() is { } service
            ? new FirebaseRemoteConfigProvider(service)
            : new DummyRemoteConfigProvider();

    static IPushProvider ChoosePushProvider(Scope scope) => scope.Get<BuildMode>().IsDevelopment
        ? new PushProviderEditor(scope.Get<ITimeProvider>(), scope.Get<Log>())
        : new PushProviderAndroid(scope.Get<INotificationCenter>(), scope.Get<IAnalyticsProvider>(), scope.Get<Log>());
}

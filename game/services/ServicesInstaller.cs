/*
 * Registers the platform services and the classes around them, sorted by the scope they belong to:
 * Application, Account or Hub. The two type arrays are joined into one AddKnown call, while
 * ServicesManager and the push provider come from factory methods that fetch what they need from
 * the scope.
 */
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

    /// <summary>
    /// AddKnown receives the services first and the analytics behaviours after them, each array in
    /// its written order.
    /// </summary>
    public override void Application(ServiceList services) => services
        .Add<BuildMode>()
        .AddLocalPlatform()
        .AddKnown([.. knownServices, .. analyticsBehaviours])
        .Add<TypeExtension>()
        .Add<GameEngineEventListener>()
        .Add<DummyDelays>()
        .Add<GameStatsApiProvider>()
        .Add<GooglePlayGameStatsBootstrap>()
        .Add(MakeManager)
        .Add<PlayTime>()
        .Add<ServicesAnalyticsNetwork>()
        .Add<AndroidAnalyticsProvider>()
        .Add<IapAbTestingManager>()
        .Add<SessionReports>()
        .Add<AppRating>()
        .Add<FirebaseRemoteConfigProvider>()
        .Add(ChoosePushProvider)
        .Add<PushNotificationAvailability>();

    /// <summary>
    /// AnalyticsUIExtensions and AchievementSystem take the account's scope and listen to its
    /// events in Start, so they are registered here and not in Application.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<AnalyticsUIExtensions>()
        .Add<AchievementSystem>()
        .Add<GameStatsSystem>()
        .Add<MobileNotificationManager>();

    public override void Hub(ServiceList services) => services.Add<EnablePushNotificationsStarter>();

    /// <summary>
    /// A factory, because the constructor wants the Settings inside ServiceBuildSettings and not
    /// that object itself.
    /// </summary>
    static ServicesManager MakeManager(Scope scope) =>
        new(scope, scope.Get<TypeExtension>(), scope.Get<Log>(), scope.Get<ServiceBuildSettings>().Settings);

    /// <summary>
    /// The build mode is tested before the platform: a development build gets PushProviderEditor
    /// even on iOS. Otherwise iOS gets its own provider, and every other platform falls through to
    /// PushProviderAndroid.
    /// </summary>
    static IPushProvider ChoosePushProvider(Scope scope) => scope.Get<BuildMode>().IsDevelopment
        ? new PushProviderEditor(scope.Get<ITimeProvider>(), scope.Get<Log>())
        : Running.Platform == RuntimePlatform.IOS ? new PushProviderIphone()
        : new PushProviderAndroid(scope.Get<INotificationCenter>(), scope.Get<IAnalyticsProvider>(), scope.Get<Log>());
}

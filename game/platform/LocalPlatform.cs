namespace Platform;

static class LocalPlatform
{
    /// <summary>Stand-ins for what a phone provides. A build for another platform registers its own services in their place.</summary>
    public static ServiceList AddLocalPlatform(this ServiceList services) => services
        .Add<PlatformFiles>()
        .Add<Web>()
        .Add<LocalAppBackend>()
        .Add<LocalRemoteValues>()
        .Add<AnalyticsJournal>()
        .Add<LocalEventCollector>()
        .Add<LocalAttribution>()
        .Add<LocalMetrics>()
        .Add<LocalNotificationCenter>()
        .Add<LocalNetworkProbe>()
        .Add<LocalPlayGames>()
        .Add<AchievementToasts>()
        .Add<LocalAchievements>()
        .Add<LocalSavedGames>()
        .Add<LocalPlayerEvents>()
        .Add<LocalInAppReview>()
        .Add<LocalAppLinks>()
        .Add<LocalOnlineServices>();
}

/*
 * Registers the social services in two groups, one for the account and one for the hub.
 */
namespace Installers;

sealed class SocialInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<GlobalLeaderboardsModule, GlobalLeaderboardsState>()
        .AddModule<LeaderboardEventsModule, LeaderboardEventsState>()
        .Add<ServerGifts>()
        .Add<LeaderboardOutbox>()
        .Add<LeaderboardPrizes>();

    /// <summary>
    /// GlobalLeaderboardManager takes the board modules, LeaderboardOutbox and LeaderboardPrizes
    /// registered in Account, so moving those here would change what it can rely on.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<MailManager>()
        .Add<ChatProvider>()
        .Add<GlobalLeaderboardManager>()
        .Add<LeaderboardEventsManager>()
        .Add<ResourceSpendBoard>()
        .Add(new HubEntry(HubSide.Banner, 10, () => new ResourceHudPanelsController()))
        .Add(new HubEntry(HubSide.Menu, 20, () => new MailHubButton()))
        .Add(new HubEntry(HubSide.Menu, 30, () => new PromoCodesHubButton()))
        .Add(new HubEntry(HubSide.Chat, 0, () => new ChatLine()));
}

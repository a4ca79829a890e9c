/*
 * Registers the shell's services in two lists, one for the account and one for the hub. Modules
 * are added there together with their state types.
 */
namespace Shell;

sealed class ShellInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<SalesPacing>()
        .Add<BellMemory>()
        .AddModule<RateUsModule, RateUsState>()
        .Add<RateUsController>()
        .AddModule<DeepLinksModule, DeepLinksState>()
        .AddModule<DiscordModule, DiscordState>();

    public override void Hub(ServiceList services) => services
        .Add<HubEntries>()
        .Add<HubAttention>()
        .Add<MetaSceneStarter>()
        .Add<DeepLinksManager>()
        .Add(new HubEntry(HubSide.Menu, 10, () => new SettingsHubButton()))
        .Add(new HubEntry(HubSide.Menu, 40, () => new InviteHubButton()));
}

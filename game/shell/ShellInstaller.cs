using UI.Hub;

namespace Shell;

sealed class ShellInstaller : Installer
{
    public override void Account(ServiceList services) => services.Add<SalesPacing>();

    public override void Hub(ServiceList services) => services
        .Add<HubEntries>()
        .Add<HubAttention>()
        .Add<MetaSceneStarter>()
        .Add(new HubEntry(HubSide.Menu, 10, () => new SettingsHubButton()));
}

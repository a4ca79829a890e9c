using UI.Hub;

namespace Shell;

sealed class ShellInstaller : Installer
{
    public override void Hub(ServiceList services) => services
        .Add(new HubEntry(HubSide.Tabs, 50, () => new DockTab()))
        .Add(new HubEntry(HubSide.Menu, 10, () => new SettingsHubButton()));
}

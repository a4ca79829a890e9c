/*
 * Registers the server's services at application level, among them the link, the manager built on
 * it and the check of downloads.
 */
namespace Installers;

sealed class ServerInstaller : Installer
{
    public override void Application(ServiceList services) => services
        .Add<ByDeviceIdProvider>()
        .Add(IdProviderChoice.Make)
        .Add<ByDeviceIdAndModelConnectionSourceProvider>()
        .Add<PlayerSecret>()
        .Add<RecoveryCode>()
        .Add<ServerLink>()
        .Add<DownloadCheck>()
        .Add<ServerManager>()
        .Add<CriticalSaveUploader>();
}

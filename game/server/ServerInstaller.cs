namespace Installers;

sealed class ServerInstaller : Installer
{
}

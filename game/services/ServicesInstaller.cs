namespace Installers;

sealed class ServicesInstaller : Installer
{
}

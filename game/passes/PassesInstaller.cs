namespace Installers;

sealed class PassesInstaller : Installer
{
}

namespace Installers;

sealed class ModesInstaller : Installer
{
}

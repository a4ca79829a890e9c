namespace Installers;

sealed class QuestsInstaller : Installer
{
}

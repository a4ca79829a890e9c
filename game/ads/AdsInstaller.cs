namespace Installers;

sealed class AdsInstaller : Installer
{
}

namespace Installers;

sealed class OffersInstaller : Installer
{
}

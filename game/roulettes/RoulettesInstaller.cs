namespace Installers;

sealed class RoulettesInstaller : Installer
{
}

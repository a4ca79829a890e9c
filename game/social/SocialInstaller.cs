namespace Installers;

sealed class SocialInstaller : Installer
{
}

namespace Installers;

sealed class EventsInstaller : Installer
{
}

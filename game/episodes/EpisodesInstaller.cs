namespace Episodes;

sealed class EpisodesInstaller : Installer
{
}

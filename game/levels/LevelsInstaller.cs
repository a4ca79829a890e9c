namespace Levels;

sealed class LevelsInstaller : Installer
{
}

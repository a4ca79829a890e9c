namespace Battle;

sealed class EnemiesInstaller : Installer
{
}

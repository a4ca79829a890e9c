namespace Heroes;

sealed class HeroesInstaller : Installer
{
}

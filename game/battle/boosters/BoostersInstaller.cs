namespace Battle;

sealed class BoostersInstaller : Installer
{
}

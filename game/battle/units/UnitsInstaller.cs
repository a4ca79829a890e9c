namespace Battle;

sealed class UnitsInstaller : Installer
{
}

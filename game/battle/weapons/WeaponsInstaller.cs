namespace Battle;

sealed class WeaponsInstaller : Installer
{
}

namespace Shell;

sealed class ShellInstaller : Installer
{
}

using Levels;
using Modes;

namespace Installers;

sealed class ModesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddAs<BattleMode, MissionMode>()
        .AddAs<BattleMode, GigaGrindMode>();
}

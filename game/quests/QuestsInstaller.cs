using Meta.Tasks;

namespace Installers;

sealed class QuestsInstaller : Installer
{
    public override void Account(ServiceList services) => services.Add<TaskWrapperFactory>().Add<TaskServices>();
}

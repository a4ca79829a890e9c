using Data.Locks;
using Meta.TemporaryEvents;

namespace Installers;

sealed class EventsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<ChangeFullTemporaryEventsStateMigration>()
        .AddModule<TemporaryEventsModule, TemporaryEventsState>()
        .Add<ByCurrentTemporaryEventTypeLockEvaluator>()
        .Add<ByTemporaryEventEverStartedLockEvaluator>();

    public override void Hub(ServiceList services) => services.Add<DueEventReloader>();
}

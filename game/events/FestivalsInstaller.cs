using Data.Locks;
using Meta.BattlePass;
using Meta.Christmas;
using Meta.DailyWeeklyQuests;
using Meta.Halloween;
using Meta.SeasonEvent;

namespace Installers;

sealed class FestivalsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<SeasonEventModule, SeasonEventState>()
        .AddState<HalloweenState>().Add<HalloweenModule>()
        .AddModule<HalloweenBattlePassModule, HalloweenBattlePassState>()
        .AddModule<HalloweenQuestsModule, HalloweenQuestsState>()
        .AddState<ChristmasState>().Add<ChristmasModule>()
        .AddModule<ChristmasBattlePassModule, ChristmasBattlePassState>()
        .AddModule<ChristmasQuestsModule, ChristmasQuestsState>()
        .Add<SeasonEventStartFromChristmasEventMigration>()
        .Add<ByHalloweenEventContinuesLockEvaluator>()
        .Add<ChristmasActiveLockEvaluator>();

    public override void Hub(ServiceList services) => services
        .Add<SeasonEventStarter>();
}

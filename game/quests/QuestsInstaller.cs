using Meta.Achievements;
using Meta.DailyAchievements;
using Meta.DailyWeeklyQuests;
using Meta.Tasks;

namespace Installers;

sealed class QuestsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<TaskWrapperFactory>()
        .Add<TaskServices>()
        .AddModule<DailyQuestsModule, DailyQuestModuleState>()
        .AddModule<WeeklyQuestModule, WeeklyQuestModuleState>()
        .AddModule<SeasonTasksModule, QBPAchievementsState>()
        .AddModule<AchievementsModule, AchievementsState>()
        .AddModule<AutoResetAchievementsModule, AutoResetAchievementsModuleState>()
        .AddModule<SevenDaysEventQuestModule, SevenDaysEventQuestModuleState>()
        .AddModule<AdsFestivalModule, AdsFestivalState>();
}

/*
 * Registers the quest services in two groups: Account holds the modules with their states, and Hub
 * holds what the player meets in the hub. Hub services build on the modules, as
 * QuestsAndAchievementsHelper does with four of them.
 */
namespace Installers;

sealed class QuestsInstaller : Installer
{
    /// <summary>
    /// A state's name need not follow its module's: SeasonTasksModule goes with
    /// QBPAchievementsState.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<TaskWrapperFactory>()
        .Add<TaskServices>()
        .AddModule<DailyQuestsModule, DailyQuestModuleState>()
        .AddModule<WeeklyQuestModule, WeeklyQuestModuleState>()
        .AddModule<SeasonTasksModule, QBPAchievementsState>()
        .AddModule<AchievementsModule, AchievementsState>()
        .AddModule<AutoResetAchievementsModule, AutoResetAchievementsModuleState>()
        .AddModule<SevenDaysEventQuestModule, SevenDaysEventQuestModuleState>()
        .AddModule<AdsFestivalModule, AdsFestivalState>()
        .AddModule<CheaterConditionsModule, CheaterConditionsState>()
        .Add<QuestsCheats>();

    /// <summary>
    /// Buttons and triggers are passed as factories, so registering them creates none yet.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<QuestsAndAchievementsHelper>()
        .Add(new HubEntry(HubSide.Tabs, 40, () => new QuestsButton()))
        .Add(new HubStation("Fridge_Spot", () => new OpenQuestsWindowTrigger(), "Notes_Door"))
        .Add<ThankYouShelf>()
        .Add<SevenDaysEventQuestStarter>()
        .Add<SecondWeekPages>()
        .Add(new HubEntry(HubSide.Left, 30, () => new SevenDaysEventButton()))
        .Add(new HubStation("Telly_Spot", () => new OpenAdsFestivalWindowTrigger(), "Fair_Door"));
}

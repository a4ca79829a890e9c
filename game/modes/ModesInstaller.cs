/*
 * Registers the clock-bound modes and the train in two lists. Account adds modules with their
 * states, battle modes and migrations, while Hub adds the tab, the stations and the daily trials
 * that lead to them. The hub's types lean on the account's: BossRushElement, for one, takes the
 * BossRushModule registered in Account.
 */
namespace Installers;

/// <summary>The modes that go by the clock, and the train: Tram 9, Night Train, Staff Meeting and Soup Run.</summary>
sealed class ModesInstaller : Installer
{
    /// <summary>
    /// A state is named beside its module because the module's constructor takes it, as
    /// BossRushModule does with BossRushState.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<PatrolPerks>()
        .Add<PatrolCargo>()
        .AddModule<PatrolModule, PatrolState, PatrolStateBuilder>()
        .Add<PatrolNotifications>()
        .AddModule<TrainEnterModule, TrainEnterState>()
        .AddAs<BattleMode, TrainMode>()
        .Add<TrainCheats>()
        .Add<TrainAchievements>()
        .AddModule<BossRushModule, BossRushState>()
        .Add<ChangeFullBossShopStateMigration>()
        .AddModule<BossShopModule, BossShopState>()
        .AddAs<BattleMode, BossRushMode>()
        .Add<LeaderboardBotPlanner>()
        .Add<LeaderboardServices>()
        .Add<SupplyRunLeaderboardMigration>()
        .AddModule<SupplyRunLeaderboardModule, SupplyRunLeaderboardState>()
        .AddModule<SupplyRunsModule, SupplyRunState, SupplyRunStateBuilder>()
        .AddAs<BattleMode, SupplyRunMode>()
        .Add<SupplyRunPushNotifications>();

    /// <summary>
    /// Tab, triggers and sign are passed as lambdas, so each is built when its lambda is called.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add(new HubEntry(HubSide.Tabs, 50, () => new PatrolTab()))
        .Add(new HubStation("NightTrain_Spot", () => new OpenTrainWindowTrigger(), "Train_Door"))
        .Add(new HubStation("Soup_Spot", () => new TemporaryEventsEnter(), "Events_Door", () => new TemporaryEventsSign()))
        .AddAs<DailyTrialElement, BossRushElement>()
        .AddAs<DailyTrialElement, SupplyRunElement>()
        .AddAs<DailyTrialElement, TrainEnterElement>()
        .Add<SupplyRunFarewell>()
        .Add<TemporaryEventsStarter>()
        .Add<SupplyRunPlaceInfoStarter>();
}

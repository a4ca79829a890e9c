/*
 * Registers the episode services by scope: modes and saved statistics for the account, stations
 * for the hub, progress and pay for a battle.
 */
namespace Episodes;

sealed class EpisodesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddAs<BattleMode, PracticeMode>()
        .Add(new BattleMode(EpisodeType.GoldMine, RewardSource.GoldMine))
        .Add<CompleteLevelsMigration>()
        .AddModule<LevelPassStatisticModule, LevelPassStatisticState>()
        .AddModule<EpisodePassStatisticModule, EpisodePassStatiscticState>()
        .AddModule<EpisodeStartStatisticModule, EpisodeStartStatisticState>()
        .AddModule<PlayerDeathCounterModule, PlayerDeathCounterState>()
        .AddModule<LevelScenarioProgressModule, LevelScenarioProgressState>()
        .Add<WayHome>()
        .AddModule<QuickFarmModule, QuickFarmState>();

    /// <summary>
    /// The ferry's screen and sign are given as lambdas, so registering builds neither.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add<EpisodeEntry>()
        .Add(PracticeMode.Station)
        .Add(new HubStation("Ferry_Spot", () => new EpisodeSetEnter(), MakeSign: () => new HubBattleButton()));

    /// <summary>
    /// EpisodeRewards has RunProgress injected, and notes the game time when built: PayWin counts
    /// the stage's duration from there.
    /// </summary>
    public override void Battle(ServiceList services) => services.Add<RunProgress>().Add<EpisodeRewards>().Add<RunInterludes>();
}

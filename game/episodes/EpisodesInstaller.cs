using Meta.EpisodePassStatisctic;
using Meta.EpisodeStartStatistic;
using Meta.LevelPassStatistic;
using Meta.PlayerDeathModule;
using Meta.StageProgress;

namespace Episodes;

sealed class EpisodesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<LevelPassStatisticModule, LevelPassStatisticState>()
        .AddModule<EpisodePassStatisticModule, EpisodePassStatiscticState>()
        .AddModule<EpisodeStartStatisticModule, EpisodeStartStatisticState>()
        .AddModule<PlayerDeathCounterModule, PlayerDeathCounterState>()
        .AddModule<LevelScenarioProgressModule, LevelScenarioProgressState>()
        .Add<ChestsClaimedLockEvaluator>()
        .Add<LevelWinsLockEvaluator>()
        .Add<EpisodeStartsLockEvaluator>()
        .Add<PrevEpisodeTypeLockEvaluator>()
        .Add<EpisodeDeathsLockEvaluator>();
}

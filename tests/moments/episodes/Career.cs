using Data.Episodes;
using Meta.EpisodePassStatisctic;
using Meta.LevelPassStatistic;
using Meta.StageProgress;

namespace Moments;

/// <summary>Gives a made-up player a past.</summary>
public static class Career
{
    public static EpisodeConfig Episode(this Scope scope, int number) => scope.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>().First(e => e.episodeNumber == number);

    /// <summary>All episodes before this one count as won, their chests as taken; none of their rewards is given.</summary>
    public static void Reach(this Scope account, int number)
    {
        foreach (var episode in Enumerable.Range(0, number).Select(account.Episode))
        {
            account.Get<EpisodePassStatisticModule>().OnEpisodeWin(episode.id, TimeSpan.FromMinutes(5));
            account.Get<EpisodePassStatisticModule>().MarkUnlockAnimationShown(episode);
            account.Get<LevelScenarioProgressModule>().TryUpdateMaxProgress(episode, 1);
            foreach (var (index, level) in episode.levels.Index())
            {
                account.Get<LevelPassStatisticModule>().OnLevelWin(level, starsCount: 0, silence: true, EpisodeType.EpisodeDefault);
                account.Get<LevelScenarioProgressModule>().MarkRewardsWasClaimed(episode, index);
            }
        }
    }
}

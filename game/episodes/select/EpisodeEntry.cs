using Data.Episodes;
using Levels;
using Meta.EpisodeStartStatistic;
using Meta.GameResources;
using Meta.LevelPassStatistic;
using Meta.Locks;

namespace Episodes;

/// <summary>The way from the hub into an episode.</summary>
public sealed class EpisodeEntry(
    BattleRunData run, GameResourcesModule resources, LocksResolver locks, LevelPassStatisticModule wins, EpisodeStartStatisticModule starts,
    DefinitionsProvider definitions, SceneLoader scenes)
{
    /// <summary>The episodes that the hub's battle button leads to.</summary>
    public EpisodesSet MainSet => field ??= definitions.GetAllOf<EpisodesSet>().First(set => set.episodeType == EpisodeType.EpisodeDefault);

    /// <summary>The last one of the main set that is open.</summary>
    public EpisodeConfig Newest => MainSet.levelsOrderConfigs[LastUnlocked(MainSet.levelsOrderConfigs)];

    public bool IsUnlocked(EpisodeConfig? episode) => episode != null && locks.IsUnlocked(episode.episodeLock);

    /// <summary>0 when none is open.</summary>
    public int LastUnlocked(IReadOnlyList<EpisodeConfig> episodes)
    {
        int index = episodes.Count - 1;
        while (index > 0 && !IsUnlocked(episodes[index])) index--;
        return index;
    }

    /// <summary>False when the entry cannot be paid. While a battle is already loading, nothing is paid again.</summary>
    public bool TryStart(EpisodeConfig episode, EpisodeType type)
    {
        if (scenes.IsLoading) return true;
        if (episode.enterCost is { } cost && !resources.TrySpend(cost, "EpisodeEnter")) return false;
        wins.PrevEpisodeType = type;
        starts.OnEpisodeStarted(episode.id);
        (run.levelsOrderConfig, run.starsCount, run.waveCapacityMultiplier, run.episodeType) = (episode, 0, 1, type);
        scenes.LoadScene(new BattleScene(episode.levels[0].sceneName));
        return true;
    }
}

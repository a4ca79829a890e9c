namespace Episodes;

/// <summary>The way from the hub into an episode.</summary>
public sealed class EpisodeEntry(BattleEntry battles, LocksResolver locks, DefinitionsProvider definitions)
{
    /// <summary>The episodes that the hub's battle button leads to.</summary>
    public EpisodesSet MainSet => field ??= definitions.Campaign();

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

    /// <summary>False when the entry cannot be paid.</summary>
    public bool TryStart(EpisodeConfig episode, EpisodeType type) => battles.TryStart(Request(episode, type));

    public BattleRequest Request(EpisodeConfig episode, EpisodeType type) =>
        new(new(type, episode)) { Fee = battles.Fee(episode.enterCost, "EpisodeEnter") };
}

namespace Meta.EpisodePassStatisctic;

/// <summary>Best times by episode id. The saved file is named after the class and its namespace, so both keep their odd spelling.</summary>
public sealed class EpisodePassStatiscticState : IState
{
    /// <summary>The older form, by episode number; only ever emptied.</summary>
    public Dictionary<int, TimeSpan> passData { get; set; } = [];
    public Dictionary<string, TimeSpan> newPassData { get; set; } = [];
    public List<string> unlockAnimationShown { get; set; } = [];
}

/// <summary>Which episodes were won and how fast, and whose opening the player has seen.</summary>
public sealed class EpisodePassStatisticModule : MetaModuleBase<EpisodePassStatiscticState>
{
    public EpisodePassStatisticModule(EpisodePassStatiscticState state, DefinitionsProvider definitions) : base(state)
    {
        foreach (var episode in definitions.NumberedEpisodes())
            if (State.passData.TryGetValue(episode.episodeNumber, out var time)) State.newPassData.TryAdd(episode.id, time);
        State.passData.Clear();
    }

    public void OnEpisodeWin(string episodeId, TimeSpan time)
    {
        if (!Passed(episodeId) || time < BestEpisodeTime(episodeId)) State.newPassData[episodeId] = time;
    }

    public bool Passed(string episodeId) => State.newPassData.ContainsKey(episodeId);

    /// <summary>Zero for one that was never won.</summary>
    public TimeSpan BestEpisodeTime(string episodeId) => State.newPassData.GetValueOrDefault(episodeId);

    public bool WasUnlockAnimationShown(EpisodeConfig episode) => State.unlockAnimationShown.Contains(episode.id);

    public void MarkUnlockAnimationShown(EpisodeConfig episode)
    {
        if (!WasUnlockAnimationShown(episode)) State.unlockAnimationShown.Add(episode.id);
    }
}

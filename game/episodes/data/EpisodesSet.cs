namespace Data.Episodes;

/// <summary>The episodes of one kind, in the order in which they are shown.</summary>
public sealed class EpisodesSet : Definition, IDefinitionRoot
{
    public required IReadOnlyList<EpisodeConfig> levelsOrderConfigs { get; init; }
    public EpisodeType episodeType { get; init; }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (all.SetOf(episodeType) is var first && first != this) fault($"{first.Id} has the episodes of {episodeType} already");
        bool isCampaign = episodeType == EpisodeType.EpisodeDefault;
        foreach (var episode in levelsOrderConfigs.Where(episode => isCampaign && episode.rewardsImages is []))
            fault($"{episode} shows nothing that it opens: it needs \"rewardsImages\" and \"rewardsKey\"");
        var tutorial = isCampaign ? all.GetAllOf<TutorData>().Select(tutor => tutor.tutorLevels) : [];
        foreach (var alike in levelsOrderConfigs.Concat(tutorial).GroupBy(episode => episode.episodeNumber))
            if (alike.Count() > 1) fault($"{string.Join(" and ", alike)} have the same \"episodeNumber\", {alike.Key}");
    }
}

public static class EpisodesSets
{
    public static EpisodesSet SetOf(this DefinitionsProvider definitions, EpisodeType type) =>
        definitions.GetAllOf<EpisodesSet>().First(set => set.episodeType == type);

    /// <summary>The episodes that the ferry goes to.</summary>
    public static EpisodesSet Campaign(this DefinitionsProvider definitions) => definitions.SetOf(EpisodeType.EpisodeDefault);

    /// <summary>
    /// The episodes of the tutorial and the campaign. A number alone means one of these, because each mode has numbers of its own.
    /// </summary>
    public static IEnumerable<EpisodeConfig> NumberedEpisodes(this DefinitionsProvider definitions) =>
        definitions.Campaign().levelsOrderConfigs.Prepend(definitions.Get<TutorData>().tutorLevels);
}

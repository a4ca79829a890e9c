namespace Modes;

/// <summary>
/// Invites the player after the last episode: to Overtime while a star can be won there, then to Double Dare, which never ends.
/// </summary>
sealed class AfterTheStory(
    EpisodeChallengeMode episodeChallenge, EpisodeChallengeConfig config, EndlessChallengeModule endlessChallenge,
    DefinitionsProvider definitions, LocksResolver locks) : IFurtherWork
{
    public string? SuggestionKey => HasStarToWin ? "episode_next_overtime" : endlessChallenge.IsUnlocked ? "episode_next_dare" : null;

    bool HasStarToWin => locks.IsUnlocked(config.OpenLock) && definitions.Campaign().levelsOrderConfigs
        .Any(episode => Enumerable.Range(1, EpisodeChallengeConfig.DifficultySetSize)
            .Any(stars => episodeChallenge.CanPlay(episode, stars)));
}

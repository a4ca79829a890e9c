namespace Modes;

/// <summary>
/// Invites the player after the last episode: to Overtime while a star can be won there, then to Double Dare, which never ends.
/// </summary>
sealed class AfterTheStory(
    EpisodeChallengeMode overtime, EpisodeChallengeConfig config, EndlessChallengeModule dares, DefinitionsProvider definitions,
    LocksResolver locks) : IFurtherWork
{
    public string? Invitation => HasStarToWin ? "episode_next_overtime" : dares.IsUnlocked ? "episode_next_dare" : null;

    bool HasStarToWin => locks.IsUnlocked(config.OpenLock) && definitions.Campaign().levelsOrderConfigs
        .Any(episode => Enumerable.Range(1, EpisodeChallengeConfig.DifficultySetSize).Any(stars => overtime.CanPlay(episode, stars)));
}

namespace Modes;

/// <summary>Old addresses at new prices: Overtime while it has a star to win, then Double Dare, which never ends.</summary>
sealed class AfterTheStory(
    EpisodeChallengeMode overtime, EpisodeChallengeConfig config, EndlessChallengeModule dares, DefinitionsProvider definitions,
    LocksResolver locks) : IFurtherWork
{
    public string? Invitation => HasStarToWin ? "episode_next_overtime" : dares.IsUnlocked ? "episode_next_dare" : null;

    bool HasStarToWin => locks.IsUnlocked(config.OpenLock) && definitions.Campaign().levelsOrderConfigs
        .Any(episode => Enumerable.Range(1, EpisodeChallengeConfig.DifficultySetSize).Any(stars => overtime.CanPlay(episode, stars)));
}

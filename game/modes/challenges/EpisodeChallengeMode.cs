using static Data.Episodes.EpisodeChallengeConfig;

namespace Modes;

/// <summary>A campaign episode, played again at one, two or three stars, or swept by a member of the club.</summary>
public sealed class EpisodeChallengeMode(
    ChallengeStatisticModule statistics, EpisodeChallengeConfig config,
    BattleEntry battles, LevelPassStatisticModule wins, LocksResolver locks,
    RewardsApplier applier, VipCardModule club, SavesManager saves, GlobalMessageBus bus)
    : BattleMode(EpisodeType.EpisodeChallenge, RewardSource.EpisodeChallenge)
{
    public override bool CountsDefeats => false;

    public override void OnRunWon(BattleRunData run) => MarkEarned(run.levelsOrderConfig!, run.starsCount);
    public override Task Reopen(UiWindowsManager windows) => windows.Show<EpisodeChallengeWindow>().DisplayTask;

    public bool IsCleared(EpisodeConfig episode, int stars) => wins.WinCount(episode.levels[^1], stars) > 0;

    /// <summary>It is open, and was never won.</summary>
    public bool CanPlay(EpisodeConfig episode, int stars) => stars <= GetUnLockedMaxStarIndex(episode) + 1 && !IsCleared(episode, stars);

    /// <summary>0 for one star; -1 when none is open.</summary>
    public int GetUnLockedMaxStarIndex(EpisodeConfig episode)
    {
        if (!locks.IsUnlocked(episode.episodeLock) || !locks.IsUnlocked(episode.firstStarLock)) return -1;
        int stars = DifficultySetSize;
        while (stars > 0 && !locks.IsUnlocked(config.LevelingOf(episode, stars).condition)) stars--;
        int maxStars = !locks.IsUnlocked(episode.secondStarLock) ? 1 : !locks.IsUnlocked(episode.thirdStarLock) ? 2 : DifficultySetSize;
        return Math.Min(stars, maxStars) - 1;
    }

    /// <summary>
    /// The index of the first episode that has a reward to claim, as the mark on the way there promises; else of the first whose hardest
    /// difficulty was never won; -1 when there is none.
    /// </summary>
    public int GetFirstRewardOrMission(IReadOnlyList<EpisodeConfig> episodes)
    {
        var all = episodes.ToList();
        int first = all.FindIndex(episode => Enumerable.Range(1, DifficultySetSize)
            .Any(stars => statistics.CanClaim(ChallengeStatisticModule.MakeDataKey(episode.id, stars))));
        return first >= 0 ? first : all.FindIndex(episode => !IsCleared(episode, DifficultySetSize));
    }

    public bool TryStart(EpisodeConfig episode, int stars)
    {
        var entry = new RunEntry(Type, episode) { starsCount = stars };
        return battles.TryStart(new(entry.At(config.LevelingOf(episode, stars))) { CountsStart = false });
    }

    /// <summary>Wins it without a battle: once, as a cleared difficulty cannot be played again.</summary>
    public bool TrySweep(EpisodeConfig episode, int stars)
    {
        if (!club.IsCardActive || !CanPlay(episode, stars)) return false;
        using var step = saves.InOneStep();
        wins.OnLevelWin(episode.levels[^1], stars, silence: false, EpisodeType.None);
        MarkEarned(episode, stars);
        bus.PushMessage(new SwipeEpisodeEvent(stars, episode.levels[0].GetSaveName(), Type));
        applier.Grant(applier.RollRewards(episode.winRewards), "SwipeChallenge");
        return true;
    }

    void MarkEarned(EpisodeConfig episode, int stars) =>
        statistics.TryMarkChallengeRewardToClaim(ChallengeStatisticModule.MakeDataKey(episode.id, stars));
}

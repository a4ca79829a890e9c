namespace Episodes;

/// <summary>
/// Pays for a won run, in the same save as the win. The win screen only shows it: whoever closes the game on the way to the exit has lost
/// nothing.
/// </summary>
public sealed class EpisodeRewards(BattleRunData run, RewardsApplier applier, LevelPassStatisticModule wins)
{
    readonly Dictionary<string, int> granted = [];

    public bool IsPaid { get; private set; }

    /// <summary>What is given meanwhile is not found in the battle, and gets no note over the hero's head.</summary>
    public bool IsPaying { get; private set; }

    /// <summary>What the episode gave, by resource id.</summary>
    public IReadOnlyDictionary<string, int> Granted => granted;

    /// <summary>Before the last level's win is counted.</summary>
    public void Pay()
    {
        if (IsPaid) return;
        IsPaid = IsPaying = true;
        run.Mode.OnRunWon(run);
        if (run.levelsOrderConfig is { } episode) PayFor(episode);
        IsPaying = false;
    }

    void PayFor(EpisodeConfig episode)
    {
        var given = applier.ApplyRewards(episode.winRewards);
        bool isFirst = run.starsCount == 0 && wins.WinCount(episode.levels[^1], starsCount: 0) == 0;
        if (isFirst) given.AddRange(applier.ApplyRewards(episode.firstCompleteRewards));
        foreach (var (resource, count, _) in given) granted[resource.Id] = granted.GetValueOrDefault(resource.Id) + count;
    }
}

using Data.Episodes;
using Levels;
using Meta.GameResources;
using Meta.LevelPassStatistic;

namespace Episodes;

/// <summary>
/// Pays for a won episode, in the same save as the win. The win screen only shows it: whoever closes the game on the way to the exit has lost
/// nothing.
/// </summary>
public sealed class EpisodeRewards(Scope scope, BattleRunData run, Level level, RewardsApplier applier) : IStart
{
    readonly Dictionary<string, int> granted = [];

    public bool IsPaid { get; private set; }

    /// <summary>What is given meanwhile is not found in the battle, and gets no note over the hero's head.</summary>
    public bool IsPaying { get; private set; }

    /// <summary>By resource id.</summary>
    public IReadOnlyDictionary<string, int> Granted => granted;

    void IStart.Start() => scope.Listen<LevelPassedEvent>(Pay);

    void Pay(LevelPassedEvent passed)
    {
        if (IsPaid || !level.IsLastScenario || run.levelsOrderConfig is not { } episode || run.episodeType == EpisodeType.BossRush) return;
        IsPaid = IsPaying = true;
        var given = applier.ApplyRewards(episode.winRewards);
        if (passed is { StarsCount: 0, CountPassed: 1 }) given.AddRange(applier.ApplyRewards(episode.firstCompleteRewards));
        IsPaying = false;
        foreach (var (resource, count, _) in given) granted[resource.Id] = granted.GetValueOrDefault(resource.Id) + count;
    }
}

/*
 * Tracks goals about levels: winning a named one, or starting a named one or one of a given type.
 * NamedLevelTask.Matches is the shared test of name and difficulty. The win task takes its
 * starting count from the statistics and then follows events. The start tasks listen for two
 * events, an episode's start and a swipe to an episode, and both feed the same count.
 */
namespace Data.Tasks;

/// <summary>A task about one level, known by its save name.</summary>
public abstract class NamedLevelTask : TaskBase
{
    [LevelName] public required string levelName { get; init; }
    [LevelName] public IReadOnlyList<string> orLevelNameVariants { get; init; } = [];

    /// <summary>The difficulty; below zero, any.</summary>
    public int starsCount { get; init; }

    /// <summary>
    /// A starsCount left unset is 0 and asks for exactly that difficulty; only a negative one takes
    /// any.
    /// </summary>
    public bool Matches(string level, int stars) =>
        (starsCount < 0 || stars == starsCount) && (level == levelName || orLevelNameVariants.Contains(level));
}

/// <summary>Its count begins with all wins of the level so far, so it can't be used in a list that starts anew.</summary>
public sealed class CompleteLevelTask : NamedLevelTask;

sealed class CompleteLevelTaskWrapper(CompleteLevelTask data, TaskLink link, LevelPassStatisticModule statistics)
    : BaseWithSubscriptionTaskWrapper<CompleteLevelTask, LevelPassedEvent>(data, link)
{
    /// <summary>
    /// A target below 1 never completes.
    /// </summary>
    protected override bool IsComplete => Target >= 1 && HasReachedTarget;
    protected override bool Counts(LevelPassedEvent e) => Data.Matches(e.LevelName, e.StarsCount);

    public override void Start()
    {
        base.Start();
        // Store replaces the progress instead of adding to it, so starting again doesn't count old
        // wins twice: 3 wins on record give 3. It comes after base.Start so that the recorded
        // total has the last word.
        Store(statistics.WinCount(Data.levelName, Data.starsCount));
    }
}

public sealed class StartLevelTask : NamedLevelTask;

sealed class StartLevelTaskWrapper(StartLevelTask data, TaskLink link, GlobalMessageBus bus)
    : BaseWithSubscriptionTaskWrapper<StartLevelTask, EpisodeStartedEvent>(data, link)
{
    protected override bool Counts(EpisodeStartedEvent e) => Data.Matches(e.sceneName, e.starsCount);

    public override void Start()
    {
        // The base class listens only for EpisodeStartedEvent, so swipes need this subscription of
        // their own. Another level adds 0.
        Hold(bus.Subscribe((in SwipeEpisodeEvent e) => Add(Data.Matches(e.SceneName, e.StarsCount) ? 1 : 0)));
        base.Start();
    }
}

public sealed class StartAnyLevelTask : TaskBase
{
    public EpisodeType type { get; init; }
}

sealed class StartAnyLevelTaskWrapper(StartAnyLevelTask data, TaskLink link, GlobalMessageBus bus)
    : BaseWithSubscriptionTaskWrapper<StartAnyLevelTask, EpisodeStartedEvent>(data, link)
{
    protected override bool Counts(EpisodeStartedEvent e) => e.type == Data.type;

    public override void Start()
    {
        Hold(bus.Subscribe((in SwipeEpisodeEvent e) => Add(e.EpisodeType == Data.type ? 1 : 0)));
        base.Start();
    }
}

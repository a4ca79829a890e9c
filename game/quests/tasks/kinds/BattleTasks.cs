/*
 * Tracks battle goals: kills, and finished stages, levels and episodes. A data class holds the
 * settings of its task, if it has any, and its wrapper listens for one type of event and compares
 * the event's fields with those settings in Counts. The wrappers hold no state here; subscribing
 * and adding up are left to their base class.
 */
namespace Data.Tasks;

public sealed class KillMonstersTask : TaskBase;

sealed class KillEnemyTaskWrapper(KillMonstersTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<KillMonstersTask, EnemyKilledEvent>(data, link)
{
    /// <summary>
    /// An enemy killed with Silently set brings no progress.
    /// </summary>
    protected override bool Counts(EnemyKilledEvent e) => !e.Silently;
}

public sealed class AnyEndStageTask : TaskBase
{
    public EpisodeType EpisodeType { get; init; }
}

sealed class AnyEndStageTaskWrapper(AnyEndStageTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<AnyEndStageTask, StageEndedEvent>(data, link)
{
    protected override bool Counts(StageEndedEvent e) => e.type == Data.EpisodeType;
}

public sealed class EndStageTask : TaskBase
{
    /// <summary>Counted from 1.</summary>
    public int StageNumber { get; init; }
    public EpisodeType EpisodeType { get; init; }
}

sealed class EndStageTaskWrapper(EndStageTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<EndStageTask, StageEndedEvent>(data, link)
{
    /// <summary>
    /// The event's index starts at 0 and StageNumber at 1, hence the + 1: index 4 matches
    /// StageNumber 5. The episode type must match too.
    /// </summary>
    protected override bool Counts(StageEndedEvent e) => e.type == Data.EpisodeType && e.stageIndex + 1 == Data.StageNumber;
}

public sealed class EndAnyLevelTask : TaskBase
{
    public EpisodeType type { get; init; }
}

sealed class EndAnyLevelTaskWrapper(EndAnyLevelTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<EndAnyLevelTask, LevelPassedEvent>(data, link)
{
    protected override bool Counts(LevelPassedEvent e) => e.EpisodeType == Data.type;
}

public sealed class EndAnyEpisodeTask : TaskBase
{
    public EpisodeType type { get; init; }
}

sealed class EndAnyEpisodeTaskWrapper(EndAnyEpisodeTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<EndAnyEpisodeTask, EpisodePassedEvent>(data, link)
{
    protected override bool Counts(EpisodePassedEvent e) => e.type == Data.type;
}

/*
 * Tracks goals from missions, patrols and giga grind. Most wrappers here only filter their event
 * by the task's settings. The one for patrol items adds up the rewards of a claim and limits the
 * step to what is still missing, and the one for giga grind does its own listening and storing.
 */
namespace Data.Tasks;

public sealed class EndMissionTask : TaskBase
{
    /// <summary>None: a mission of any grade.</summary>
    public Grade? Grade { get; init; }
}

sealed class EndMissionTaskWrapper(EndMissionTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<EndMissionTask, MissionPassedEvent>(data, link)
{
    protected override bool Counts(MissionPassedEvent e) => Data.Grade == null || e.Grade == Data.Grade;
}

public sealed class PatrolClaimTask : TaskBase
{
    public PatrolType patrolType { get; init; }
}

sealed class PatrolClaimTaskWrapper(PatrolClaimTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<PatrolClaimTask, PatrolClaimedEvent>(data, link)
{
    protected override bool Counts(PatrolClaimedEvent e) => e.Type == Data.patrolType;
}

public sealed class GetItemsFromPatrolTask : TaskBase
{
    public required GameResource res { get; init; }
}

sealed class GetItemsFromPatrolTaskWrapper(GetItemsFromPatrolTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<GetItemsFromPatrolTask, PatrolClaimedEvent>(data, link)
{
    protected override int Step(PatrolClaimedEvent e)
    {
        int brought = e.Rewards.Where(reward => reward.resource == Data.res).Sum(reward => reward.resCount);
        // Never goes past the target: with Target 100, Progress 80 and 50 brought, the step is 20,
        // and once the target is reached it is 0. A target below 1 sets no limit.
        return Target >= 1 ? Math.Min(brought, Math.Max(0, Target - Progress)) : brought;
    }
}

public sealed class GigaGrindDifficultyPassedTask : TaskBase
{
    /// <summary>Counted from 1; -1 for any.</summary>
    public int Difficulty { get; init; }
}

sealed class GigaGrindDifficultyPassedTaskWrapper(GigaGrindDifficultyPassedTask data, TaskLink link)
    : TaskWrapper<GigaGrindDifficultyPassedTask>(data, link)
{
    protected override bool IsComplete => HasReachedTarget;

    /// <summary>
    /// Each event stores the progress, unchanged when the difficulty is another one.
    /// </summary>
    public override void Start() =>
        Listen<GigaGrindLevelPassedEvent>(e => Store(Progress + (Data.Difficulty == -1 || Data.Difficulty == e.Difficulty ? 1 : 0)));
}

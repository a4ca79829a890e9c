/*
 * Combines other locks by handing each back to the LocksResolver, so inner locks may be of any
 * kind it can evaluate, composites included, and forced-open ones count as open.
 */
namespace Data.Locks;

/// <summary>All, any or not all of some other locks.</summary>
public sealed class CompositeLock : Lock
{
    public enum Type { AND = 0, OR = 1, NOT = 2 }

    public Type type { get; init; }
    public IReadOnlyList<Lock> locks { get; init; } = [];

    /// <summary>
    /// Lets the base class find loops, which would otherwise make the evaluation recurse without
    /// end.
    /// </summary>
    protected override IEnumerable<Lock> InnerLocks => locks;
}

sealed class CompositeLockEvaluator(LocksResolver resolver) : LockEvaluator<CompositeLock>
{
    /// <summary>
    /// NOT opens as soon as one inner lock is closed, not only when all are. With an empty list AND
    /// is open, while OR and NOT are closed.
    /// </summary>
    protected override bool IsOpen(CompositeLock condition) => condition.type switch
    {
        CompositeLock.Type.AND => resolver.IsUnlocked(condition.locks),
        CompositeLock.Type.OR => AnyOpen(condition.locks),
        CompositeLock.Type.NOT => !resolver.IsUnlocked(condition.locks),
        _ => throw new ArgumentOutOfRangeException(null, condition.type, null),
    };

    bool AnyOpen(IReadOnlyList<Lock> locks)
    {
        for (int i = 0; i < locks.Count; i++)
            if (resolver.IsUnlocked(locks[i])) return true;
        return false;
    }
}

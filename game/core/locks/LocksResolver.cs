namespace Meta.Locks;

public interface ILockEvaluator
{
    Type Kind { get; }
    bool ClosedOnError { get; }
    bool IsOpen(ILock condition);
}

/// <summary>
/// Checks one kind of lock. Every class that derives from this is automatically a service of the account. It reaches the services of a
/// scene through Current.
/// </summary>
public abstract class LockEvaluator<T> : ILockEvaluator where T : ILock
{
    /// <summary>True: an exception in IsOpen is logged, and the lock counts as closed. False: the exception reaches the caller.</summary>
    public virtual bool ClosedOnError => false;

    protected abstract bool IsOpen(T condition);
    Type ILockEvaluator.Kind => typeof(T);
    bool ILockEvaluator.IsOpen(ILock condition) => IsOpen((T)condition);
}

/// <summary>Says whether a lock is open. The evaluators are Lazy, because modules need this service, and evaluators need modules.</summary>
public sealed class LocksResolver(Lazy<IReadOnlyList<ILockEvaluator>> evaluators, Log log)
{
    readonly HashSet<ILock> forcedOpen = new(ReferenceEqualityComparer.Instance);
    Dictionary<Type, ILockEvaluator>? byKind;

    Dictionary<Type, ILockEvaluator> ByKind => byKind ??= evaluators.Value.ToDictionary(evaluator => evaluator.Kind);

    public bool CanEvaluate(Type kind) => ByKind.ContainsKey(kind);

    /// <summary>For cheats and tests: this lock is open until the game ends, whatever it asks for.</summary>
    public void ForceOpen(ILock condition) => forcedOpen.Add(condition);

    /// <summary>Null counts as open. Boosters ask in every frame of a battle, so this must be fast.</summary>
    public bool IsUnlocked(ILock? condition)
    {
        if (condition == null || forcedOpen.Count > 0 && forcedOpen.Contains(condition)) return true;
        if (!ByKind.TryGetValue(condition.GetType(), out var evaluator))
            throw new ArgumentOutOfRangeException(condition.GetType().FullName);
        try { return evaluator.IsOpen(condition); }
        catch (Exception e) when (evaluator.ClosedOnError)
        {
            log.Error($"{condition}: {e}");
            return false;
        }
    }

    /// <summary>All of them are open.</summary>
    public bool IsUnlocked(IReadOnlyList<ILock?>? conditions)
    {
        for (int i = 0; i < conditions?.Count; i++)
            if (!IsUnlocked(conditions[i])) return false;
        return true;
    }
}

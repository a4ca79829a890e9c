namespace Data.Locks;

/// <summary>
/// Opens with a door's own lock, and has its description. A feature's settings name the door in this way, so the lock is written once.
/// </summary>
public sealed class ByDoorLock : Lock
{
    public required VisualTutorialItem door { get; init; }
    public override string DescLocalizationKey => door.OpensKey;

    protected override IEnumerable<Lock> InnerLocks => [door.@lock];
}

sealed class ByDoorLockEvaluator(LocksResolver resolver, VisualTutorialsModule doors) : LockEvaluator<ByDoorLock>
{
    protected override bool IsOpen(ByDoorLock condition) => doors.StaysOpen(condition.door) || resolver.IsUnlocked(condition.door.@lock);
}

namespace Data.Locks;

/// <summary>
/// Open if a door's own lock is, or if the player has had that door open. A feature's settings name the door in this way, so its lock is
/// written once.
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

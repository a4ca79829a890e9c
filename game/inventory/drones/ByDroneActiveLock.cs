/*
 * Pairs a lock that names a drone with an evaluator, which asks DroneModule whether the ledger
 * counts at least one.
 */
namespace Data.Locks;

/// <summary>Open while the player owns that drone.</summary>
public sealed class ByDroneActiveLock : Lock
{
    public required BaseDronePersistentBuffItem DronePersistentBuffItem { get; init; }
}

sealed class ByDroneActiveEvaluator(DroneModule drones) : LockEvaluator<ByDroneActiveLock>
{
    protected override bool IsOpen(ByDroneActiveLock condition) => drones.IsDroneActive(condition.DronePersistentBuffItem);
}

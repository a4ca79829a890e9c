/*
 * Opens or closes a lock by comparing the ledger's count of a resource, on the left, with the
 * lock's own Count, on the right. For a kind of item, the pieces owned are counted.
 */
namespace Data.Locks;

/// <summary>Asks how much of something the player has.</summary>
public sealed class ByGameResourceCountLock : Lock
{
    public required GameResourceBase Resource { get; init; }
    public required ComparisonSign ComparisonSign { get; init; }
    public int Count { get; init; }
}

sealed class ByGameResourceCountLockEvaluator(GameResourcesModule resources) : LockEvaluator<ByGameResourceCountLock>
{
    protected override bool IsOpen(ByGameResourceCountLock condition) =>
        condition.ComparisonSign.Compare(resources.Count(condition.Resource), condition.Count);
}

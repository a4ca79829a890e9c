namespace Data.Locks;

/// <summary>Open while a worn extra item has that property.</summary>
public sealed class ByRandomPropertyActiveLock : Lock
{
    public required RandomProperty Property { get; init; }
}

/// <summary>Open while at least that many levels of the set are open.</summary>
public sealed class ByExtraItemSetActiveLock : Lock
{
    public required ExtraItemSetConfig Set { get; init; }
    public int OpenedCount { get; init; } = 1;
}

sealed class ByRandomPropertyActiveEvaluator(EquipmentModule equipment, ExtraItemsRandomStatsModule stats)
    : LockEvaluator<ByRandomPropertyActiveLock>
{
    protected override bool IsOpen(ByRandomPropertyActiveLock condition) => equipment.GetEquippedExtraItemsObjects()
        .SelectMany(worn => stats.GetPropertyData(worn.Guid, worn.Grade, worn.Item))
        .Any(own => own.Property == condition.Property);
}

sealed class ByExtraItemSetActiveEvaluator(ExtraItemSetsModule sets) : LockEvaluator<ByExtraItemSetActiveLock>
{
    protected override bool IsOpen(ByExtraItemSetActiveLock condition) => sets.GetOpenedCount(condition.Set) >= condition.OpenedCount;
}

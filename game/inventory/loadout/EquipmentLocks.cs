namespace Data.Locks;

/// <summary>Open while the player has that item at that grade, worn or not.</summary>
public sealed class ByInventoryItemUnlockedCondition : Lock
{
    public required GameResourceBase itemConfig { get; init; }
    public Grade grade { get; init; }
    public bool includeHigherGrades { get; init; }
}

/// <summary>Open while that item is worn, at that grade or a higher one.</summary>
public sealed class ByItemEquippedLock : Lock
{
    [Names<GameResourceBase>] public required string ItemId { get; init; }
    public Grade MinGrade { get; init; }
}

/// <summary>Open while the loadout as a whole counts as being of that grade or a higher one.</summary>
public sealed class ByActualGradeLock : Lock
{
    public required Grade actualGradeNeededToUnlock { get; init; }
}

sealed class ByInventoryItemEvaluator(EquipmentModule equipment) : LockEvaluator<ByInventoryItemUnlockedCondition>
{
    protected override bool IsOpen(ByInventoryItemUnlockedCondition condition) => equipment.GetAllItems().Any(row =>
        row.resource == condition.itemConfig
            && (condition.includeHigherGrades ? row.Grade.IsGreatOrEqual(condition.grade) : row.Grade == condition.grade));
}

sealed class ByItemEquippedEvaluator(EquipmentModule equipment) : LockEvaluator<ByItemEquippedLock>
{
    protected override bool IsOpen(ByItemEquippedLock condition) => equipment.IsEquipped(condition.ItemId, condition.MinGrade);
}

sealed class ByActualGradeEvaluator(EquipmentModule equipment) : LockEvaluator<ByActualGradeLock>
{
    protected override bool IsOpen(ByActualGradeLock condition) =>
        equipment.GetActualGrade().IsGreatOrEqual(condition.actualGradeNeededToUnlock);
}

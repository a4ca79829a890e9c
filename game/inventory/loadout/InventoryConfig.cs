/*
 * Holds the locks that EquipmentModule asks about before gear is put on, and the starting gear
 * that EquipmentModuleStateBuilder puts straight into the slots of a new state.
 */
namespace Data.Inventory;

/// <summary>The locks of the slots, the pockets, the gear window and the Glue Bench. What has no lock is open.</summary>
public sealed class InventoryConfig : Definition, IDefinitionSingle
{
    public sealed class EquipmentLock
    {
        public required EquipType equipType { get; init; }
        public required Lock @lock { get; init; }
        [Names(Asset.Text)] public string OpensKey => @lock.DescLocalizationKey;
    }

    public Lock? extraInventoryLock { get; init; }
    public Lock? gearLock { get; init; }
    public Lock? mergeLock { get; init; }
    /// <summary>
    /// Locks left null are skipped.
    /// </summary>
    [Names(Asset.Text)]
    public IEnumerable<string> OpensKeys =>
        new[] { extraInventoryLock, gearLock, mergeLock }.OfType<Lock>().Select(opener => opener.DescLocalizationKey);
    public IReadOnlyList<EquipmentLock> equipmentLocks { get; init; } = [];

    /// <summary>
    /// The first entry for a slot wins; a later duplicate has no effect.
    /// </summary>
    public Lock? GetLock(EquipType slot)
    {
        for (int i = 0; i < equipmentLocks.Count; i++) if (equipmentLocks[i].equipType == slot) return equipmentLocks[i].@lock;
        return null;
    }
}

/// <summary>What a new player wears.</summary>
public sealed class DefaultEquipmentData : Definition, IDefinitionSingle
{
    public sealed class EquipData
    {
        public required EquipType type { get; init; }
        public required GameResourceBase item { get; init; }
        public Grade grade { get; init; }
    }

    /// <summary>
    /// Here the last entry for a slot wins, and an item that is no IUnStackableItem is passed over.
    /// </summary>
    public required IReadOnlyList<EquipData> defaultEquipment { get; init; }

    /// <summary>
    /// A misfit would be worn at first, then moved to the ledger when EquipmentModule starts.
    /// </summary>
    protected override void Check(Action<string> fault)
    {
        foreach (var entry in defaultEquipment)
            if (!entry.type.CanEquip(entry.item)) fault($"\"{entry.item}\" does not fit {entry.type}");
    }
}

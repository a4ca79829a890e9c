/*
 * Tracks goals about extra items: wearing, crafting, taking apart and upgrading slots. The
 * wrappers for worn items and active sets give a fresh total from a module in Count, whatever the
 * change of equipment was. The others work from the event itself, two of them by the number of
 * items it carries.
 */
namespace Data.Tasks;

public sealed class EquipExtraItemsTask : TaskBase
{
    public Grade minGrade { get; init; }
}

sealed class EquipExtraItemsTaskWrapper(EquipExtraItemsTask data, TaskLink link, EquipmentModule equipment)
    : RecountingTaskWrapper<EquipExtraItemsTask, EquipmentChanged>(data, link)
{
    /// <summary>
    /// The comparison with false also drops empty slots: a null item makes the whole chain null,
    /// and null is not equal to false.
    /// </summary>
    protected override int Count() =>
        equipment.Data.Count(worn => worn.Key.IsExtraType() && worn.Value?.ItemData.Grade.IsLess(Data.minGrade) == false);
}

/// <summary>Set bonuses that are active at one time.</summary>
public sealed class ActivateSynergiesTask : TaskBase;

sealed class ActivateSynergiesTaskWrapper(ActivateSynergiesTask data, TaskLink link, ExtraItemSetsModule sets)
    : RecountingTaskWrapper<ActivateSynergiesTask, EquipmentChanged>(data, link)
{
    protected override int Count() => sets.GetActiveSetCount();
}

public sealed class CraftExtraItemTask : TaskBase
{
    /// <summary>None: of any grade.</summary>
    public Grade? MergedGrade { get; init; }
}

sealed class CraftExtraItemTaskWrapper(CraftExtraItemTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<CraftExtraItemTask, ExtraItemCraftedEvent>(data, link)
{
    /// <summary>
    /// One craft can yield several items, so the step is the number that match: three items, two of
    /// them of MergedGrade, give 2, and none gives 0.
    /// </summary>
    protected override int Step(ExtraItemCraftedEvent e) =>
        e.craftedItems.Count(item => Data.MergedGrade == null || item.Grade == Data.MergedGrade);
}

public sealed class DisassembleExtraItemTask : TaskBase;

sealed class DisassembleExtraItemTaskWrapper(DisassembleExtraItemTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<DisassembleExtraItemTask, ExtraItemDisassembledEvent>(data, link)
{
    protected override bool IsComplete => HasReachedTarget;
    protected override int Step(ExtraItemDisassembledEvent e) => e.extraItems.Count;
}

public sealed class UpgradeExtraItemSlotsTask : TaskBase;

sealed class UpgradeExtraItemSlotsTaskWrapper(UpgradeExtraItemSlotsTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<UpgradeExtraItemSlotsTask, ExtraItemSlotUpgraded>(data, link);

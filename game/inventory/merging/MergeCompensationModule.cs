using Data.GameResources;
using Data.Inventory;
using Meta.EquipmentSystem;

namespace Meta.MergeCompensation;

public sealed class MergeCompensationState : StateBase
{
    public HashSet<string> compensationGivenConfigs { get; set; } = [];
}

/// <summary>
/// Makes up, once, for a change of the merge rules: who has merged a slot beyond Epic is owed every other regular item of that slot at the
/// same grade.
/// </summary>
public sealed class MergeCompensationModule(MergeCompensationState state, EquipmentModule equipment, DefinitionsProvider definitions)
    : MetaModuleBase<MergeCompensationState>(state)
{
    /// <summary>What is owed for the change to these rules, for the caller to deliver. From now on it counts as paid.</summary>
    public IReadOnlyList<(InventoryItemConfigBase Item, Grade Grade)> TakeCompensation(GlobalGradeSettings overrideGradeSettings)
    {
        if (!State.compensationGivenConfigs.Add(overrideGradeSettings.Id)) return [];
        State.SetChanged();
        var owned = equipment.GetAllItems()
            .Where(row => row.resource is InventoryItemConfigBase { isActiveItem: true } && (row.equipped || row.resource.ShowInInventory))
            .Select(row => (Item: (InventoryItemConfigBase)row.resource, row.Grade)).ToHashSet();
        return
        [
            .. from slot in owned.GroupBy(one => one.Item.EquipType).OrderBy(slot => slot.Key)
               let best = slot.Select(one => one.Grade).Aggregate(GradeUtils.Max)
               where best.IsGreat(Grade.Epic)
               from item in definitions.GetAllOf<InventoryItemConfigBase>()
               where item.EquipType == slot.Key && item.isActiveItem && !item.isSItem && !owned.Contains((item, best))
               select (item, best),
        ];
    }
}

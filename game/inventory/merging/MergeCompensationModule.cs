using IronwakeServerShared.Services;

namespace Meta.MergeCompensation;

/// <summary>Names the change of the merge rules that players are compensated for.</summary>
public sealed class GlobalMergeCompensationConfig : Definition, IDefinitionSingle
{
    /// <summary>The name of the changed grade settings in ConfigsOverrideData. Null while the rules have never changed.</summary>
    public string? OverrideGradeSettings { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }
}

public sealed class MergeCompensationState : StateBase
{
    public HashSet<string> compensationGivenConfigs { get; set; } = [];
}

/// <summary>
/// Compensates players, once, for a change of the merge rules: a player who has merged an item beyond Epic gets every other regular item of
/// that slot at the same grade.
/// </summary>
public sealed class MergeCompensationModule(
    MergeCompensationState state, GlobalMergeCompensationConfig config, OverrideConfigsModule overrides, EquipmentModule equipment,
    DefinitionsProvider definitions, ITimeProvider time) : MetaModuleBase<MergeCompensationState>(state), IUnclaimedRewardsToMailModule
{
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems) =>
        config.LocalMailItemTemplate.TryWrite(TakeCompensation(), time.GetTime(), out mailItems);

    /// <summary>The compensation, now marked as paid. None for a player to whom the override with those rules ever applied.</summary>
    List<ResourceRewardData> TakeCompensation()
    {
        if (config.OverrideGradeSettings is not { } rules || overrides.WasConfigOverridden(rules)) return [];
        if (!State.compensationGivenConfigs.Add(rules)) return [];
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
               select new ResourceRewardData(item, 1, best),
        ];
    }
}

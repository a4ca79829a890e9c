/*
 * Tracks goals about gear: upgrading, merging and owning items. Upgrades and merges are counted
 * from their events, while HasItemsTaskWrapper looks at what the player has now. It counts items
 * anew on each change and keeps a running sum for other resources, so its stored progress is made
 * of these two parts.
 */
namespace Data.Tasks;

public sealed class UpgradeItemTask : TaskBase;

sealed class UpgradeItemTaskWrapper(UpgradeItemTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<UpgradeItemTask, ItemUpgradedEvent>(data, link);

public sealed class AnyMergeItemTask : TaskBase;

sealed class AnyMergeItemTaskWrapper(AnyMergeItemTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<AnyMergeItemTask, ItemMergedEvent>(data, link);

public sealed class MergeItemTask : TaskBase
{
    public Grade MergedGrade { get; init; }
}

sealed class MergeItemTaskWrapper(MergeItemTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<MergeItemTask, ItemMergedEvent>(data, link)
{
    protected override bool Counts(ItemMergedEvent e) => e.mergedGrade == Data.MergedGrade;
}

/// <summary>Worn items count too.</summary>
public sealed class HasItemsTask : TaskBase
{
    /// <summary>Empty: any.</summary>
    [Names<GameResourceBase>] public IReadOnlyList<string> itemNames { get; init; } = [];
    public Grade minGrade { get; init; }
    public int minLvl { get; init; }
    public bool countWeaponsAndGadgetsOnly { get; init; } = true;

    /// <summary>
    /// With no names listed, the grade alone decides.
    /// </summary>
    public bool Takes(string id, Grade grade) => (itemNames.Count == 0 || itemNames.Contains(id)) && !grade.IsLess(minGrade);
}

sealed class HasItemsTaskWrapper(HasItemsTask data, TaskLink link, GameResourcesModule resources, EquipmentModule equipment,
    SlotsUpgradeModule slots) : TaskWrapper<HasItemsTask>(data, link)
{
    /// <summary>How many resources that are no items have come and gone since the last recount.</summary>
    int nonItemCount;

    protected override bool IsComplete => HasReachedTarget;

    public override void Start()
    {
        // A merge or an upgrade can change whether an item qualifies, so each is listened to only
        // if the task sets a grade above Common or a level above 0.
        if (Data.minGrade.IsGreat(Grade.Common)) Listen<ItemMergedEvent>(_ => Recount());
        if (Data.minLvl > 0) Listen<ItemUpgradedEvent>(_ => Recount());
        Listen<GameResourceCountChanged>(Handle);
        // Items the player already has count from the start.
        Recount();
    }

    void Handle(GameResourceCountChanged e)
    {
        // Items are counted anew: putting one on looks like losing it, and taking it off like winning another.
        if (e.Resource is IUnStackableItem) Store(CountItems() + nonItemCount);
        else if (!Data.countWeaponsAndGadgetsOnly && Data.Takes(e.Resource.Id, e.Grade))
        {
            // Diff is signed, so a loss lowers the sum. The field must move together with the
            // progress, because the next item change stores items plus this field: 3 items and a
            // Diff of 5 give 8, and one more item then gives 4 + 5 = 9.
            nonItemCount += e.Diff;
            Add(e.Diff);
        }
    }

    void Recount()
    {
        // Only items are stored below, so the field must restart at 0 to agree with the progress.
        nonItemCount = 0;
        Store(CountItems());
    }

    /// <summary>
    /// Worn items are joined to the stored ones, and the pattern skips empty slots, whose value is
    /// null.
    /// </summary>
    int CountItems() => resources.GetAllUnStackableResources().Concat(equipment.Data.Values)
        .Count(item => item?.ItemData is { } owned && Data.Takes(owned.DefId, owned.Grade) && owned.Lvl(slots) >= Data.minLvl);
}

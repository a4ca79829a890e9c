/*
 * Records which extra items the player has had, and pays one reward per entry. Start enters what
 * is owned already, then listens for gains; SaveCanClaim adds each item's entry as false, and
 * TryClaimReward turns it to true. GetExtraItemObjectsForArchive lists the possible entries from
 * the config, and GetClaimed looks each one up in the state. Both sides must build the same key
 * through KeyOf, or an owned item would not be found.
 */
namespace Meta.ExtraInventory;

public sealed class ExtraItemArchiveState : StateBase
{
    /// <summary>
    /// Nested by grade, then the kind's Id, then the property's Id.
    /// </summary>
    public Dictionary<Grade, ArchiveItems> archiveItems { get; set; } = [];
}

public sealed class ArchiveItems
{
    public Dictionary<string, ArchiveItemsGuaranteedProperties> extraItemsWithGuaranteedProperties { get; set; } = [];
}

public sealed class ArchiveItemsGuaranteedProperties
{
    /// <summary>By property: false once the item was collected, true once its reward was taken.</summary>
    public Dictionary<string, bool> guaranteedPropertyClaimed { get; set; } = [];
}

/// <summary>An entry may be new, or its reward was taken.</summary>
public readonly record struct ExtraItemArchiveChanged;

/// <summary>
/// The scrapbook: an entry for each kind, grade and guaranteed property, which pays once when the player has had such a thing.
/// </summary>
public sealed class ExtraItemArchiveModule(
    ExtraItemArchiveState state, RewardsApplier applier, EquipmentModule equipment,
    ExtraItemsRandomStatsModule stats, GlobalExtraItemConfig items,
    GlobalExtraItemArchiveConfig config, SavesManager saves, RandomStreams streams, Scope account)
    : MetaModuleBase<ExtraItemArchiveState>(state), IStart
{
    /// <summary>One entry. The stacks of its property are only an example, so entries are compared without them.</summary>
    public readonly record struct ArchiveItemData(ExtraItemObject extraItemObject, Grade grade, PropertyData? guaranteedRandomProperty)
    {
        public RandomProperty? Property =>
            guaranteedRandomProperty is { } data ? extraItemObject.StatsAt(grade)?.Properties[data.PropertyIndex] : null;

        /// <summary>
        /// Stacks of 3 and 5 on the same kind, grade and property make equal entries. GetHashCode
        /// must use the same three values, or sets and dictionaries would miss them.
        /// </summary>
        public bool Equals(ArchiveItemData other) =>
            (extraItemObject, grade, Property) == (other.extraItemObject, other.grade, other.Property);
        public override int GetHashCode() => HashCode.Combine(extraItemObject, grade, Property);
    }

    /// <summary>
    /// The key for an entry without a guaranteed property.
    /// </summary>
    const string NoProperty = "empty";

    readonly Random random = streams["ExtraItemArchive"];
    /// <summary>
    /// Null means unknown; ShouldShowPoi then searches the entries and keeps the answer until
    /// NoteChange clears it.
    /// </summary>
    bool? anyToClaim;

    void IStart.Start()
    {
        RefreshCanClaim();
        account.Listen<GameResourceCountChanged>(change =>
        {
            if (change is not { Diff: > 0, Resource: ExtraItemObject kind }) return;
            // A single gain is entered from the event's own Guid; a larger one needs a walk
            // through the whole equipment.
            if (change.Diff == 1) SaveCanClaim(change.Guid, change.Grade, kind);
            else RefreshCanClaim();         // the event names only the last of several
            account.Publish(new ExtraItemArchiveChanged());
        });
    }

    /// <summary>By grade, then kind. A kind that has no table for a grade has no entry there.</summary>
    public IEnumerable<ArchiveItemData> GetExtraItemObjectsForArchive()
    {
        foreach (var grade in GradeUtils.MainGrades)
            foreach (var kind in items.AllExtraItemObjects)
            {
                if (kind.StatsAt(grade) is not { PropertiesCount: > 0 } table) continue;
                var guaranteed = table.Properties.FindAll(property => property.InGuaranteedList);
                // A table with no guaranteed property gives one entry with null; a table with two
                // gives two entries.
                if (guaranteed.Count == 0) yield return new(kind, grade, null);
                foreach (var property in guaranteed)
                    yield return new(kind, grade, new(table.Properties.IndexOf(property), property.DrawStacks(random)));
            }
    }

    /// <summary>
    /// GetClaimed has three answers: null for never had, false for ready to claim, true for paid.
    /// Comparing with false keeps out entries that the player never had.
    /// </summary>
    public bool CanGetReward(ArchiveItemData entry) => GetClaimed(entry) == false;
    public bool WasClaimed(ArchiveItemData entry) => GetClaimed(entry) == true;
    public bool ShouldShowPoi() => anyToClaim ??= GetExtraItemObjectsForArchive().Any(CanGetReward);

    public ResourceRewardData GetReward(ArchiveItemData entry) =>
        applier.PickScaledReward(config.GetPerGradeConfig(entry.grade)!.Reward, RewardSource.ExtraItem);

    public bool TryClaimReward(ArchiveItemData entry)
    {
        if (!CanGetReward(entry)) return false;
        using (saves.InOneStep())
        {
            // Marked before the reward is granted, so a second call for the same entry stops at
            // CanGetReward.
            GetOrAddClaimed(entry.grade, entry.extraItemObject)[KeyOf(entry.Property)] = true;
            NoteChange();
            applier.Grant([new(GetReward(entry))], RewardSource.ExtraItem);
        }
        // Published after the save step has closed, when the mark and the reward are both in
        // place.
        account.Publish(new ExtraItemArchiveChanged());
        return true;
    }

    /// <summary>Enters all that the player has now.</summary>
    public void RefreshCanClaim()
    {
        foreach (var row in equipment.GetAllItems())
            if (row.resource is ExtraItemObject kind) SaveCanClaim(row.Guid, row.Grade, kind);
    }

    static string KeyOf(RandomProperty? property) => property?.Id ?? NoProperty;

    void SaveCanClaim(Guid guid, Grade grade, ExtraItemObject kind)
    {
        if (kind.StatsAt(grade) == null) return;
        // Takes the first guaranteed property that the item itself has; an item with none goes
        // under NoProperty.
        var guaranteed = stats.GetPropertyData(guid, grade, kind).FirstOrDefault(own => own.Property.InGuaranteedList).Property;
        // TryAdd leaves an existing true alone, so a second copy does not make the reward
        // claimable again, and RefreshCanClaim may run repeatedly.
        if (GetOrAddClaimed(grade, kind).TryAdd(KeyOf(guaranteed), false)) NoteChange();
    }

    bool? GetClaimed(ArchiveItemData entry)
    {
        // Looks up without creating anything, so merely showing the scrapbook leaves the state as
        // it was.
        var properties = State.archiveItems.GetValueOrDefault(
            entry.grade)?.extraItemsWithGuaranteedProperties.GetValueOrDefault(entry.extraItemObject.Id);
        return properties != null && properties.guaranteedPropertyClaimed.TryGetValue(KeyOf(entry.Property), out bool claimed)
            ? claimed : null;
    }

    Dictionary<string, bool> GetOrAddClaimed(Grade grade, ExtraItemObject kind)
    {
        State.archiveItems.TryAdd(grade, new());
        var kinds = State.archiveItems[grade].extraItemsWithGuaranteedProperties;
        kinds.TryAdd(kind.Id, new());
        return kinds[kind.Id].guaranteedPropertyClaimed;
    }

    /// <summary>
    /// Needed after each change to a claimed flag: it marks the state for saving and drops the
    /// cached answer, which would otherwise go stale.
    /// </summary>
    void NoteChange()
    {
        State.SetChanged();
        anyToClaim = null;
    }
}

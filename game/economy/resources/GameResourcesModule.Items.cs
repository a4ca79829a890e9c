/*
 * Keeps the part of the ledger that consists of single items, each with its own Guid, in
 * State.UnStackableResourcesData. A new item is made and stored by MakeItem, which also marks it
 * as unseen, and only then announced; an item that comes back skips the mark. Removal finds the
 * item by Guid, and the lists look up each saved id among the definitions. Listeners are called
 * synchronously or not as the broker decides, so the list is changed before an event is published.
 */
using System.Diagnostics.CodeAnalysis;

namespace Meta.GameResources;

partial class GameResourcesModule
{
    /// <summary>One row of the player's belongings: an amount, or a single item.</summary>
    public readonly record struct ResourceData(
        GameResourceBase resource, uint count, bool isNew = false, UnStackableGameResourceItem? inventoryData = null, bool equipped = false)
            : IRewardCellData
    {
        public string Id => resource.Id;
        /// <summary>
        /// An amount has no item data, so its row is Common, even where its GameResource definition
        /// shows another grade.
        /// </summary>
        public Grade Grade => inventoryData?.ItemData.Grade ?? Grade.Common;
        public Guid Guid => inventoryData?.Guid ?? Guid.Empty;
        public string Icon => resource.Icon;
        public GameResourceBase Resource => resource;
        public int Count => (int)count;
        public ITooltipDataList? TooltipDataList => null;
    }

    public IReadOnlyList<UnStackableGameResourceItem> GetAllUnStackableResources() => State.UnStackableResourcesData;

    public IEnumerable<T> GetAllUnStackableOf<T>(GameResourcesState? state = null) where T : class =>
        GetAllUnStackableWithDataOf<T>(state).Select(pair => pair.Definition);

    /// <summary>
    /// Runs lazily over the live list: adding or removing an item during the enumeration makes its
    /// next step throw. Copy the result first if the loop changes what is owned.
    /// </summary>
    public IEnumerable<(UnStackableGameResourceItem Item, T Definition)> GetAllUnStackableWithDataOf<T>(
        GameResourcesState? state = null) where T : class
    {
        foreach (var item in (state ?? State).UnStackableResourcesData)
            if (definitions.TryGet<T>(item.ItemData.DefId) is { } definition) yield return (item, definition);
    }

    /// <summary>The amounts, then each item. What the game no longer knows stays in the save, but is not listed.</summary>
    public List<ResourceData> GetAllResources(IReadOnlyCollection<string>? exclude = null)
    {
        List<ResourceData> rows = [];
        // The count is tested before the lookup, so an unknown id with a count of 0 logs no
        // warning.
        foreach (var (id, count) in State.ResourcesData)
            if (count > 0 && FindListed(id) is { } resource) rows.Add(new(resource, (uint)count));
        foreach (var item in State.UnStackableResourcesData)
            if (FindListed(item.ItemData.DefId) is { } resource) rows.Add(new(resource, 1, unseen.Contains(item.Guid), item));
        return rows;

        // Exclusion comes first, so an excluded id is never looked up and cannot log a warning.
        GameResourceBase? FindListed(string id) => exclude?.Contains(id) == true ? null : FindResource(id);
    }

    public bool TryGetByGuid(Guid guid, [NotNullWhen(true)] out UnStackableGameResourceItem? item) =>
        (item = State.UnStackableResourcesData.Find(owned => owned.Guid == guid)) != null;

    /// <summary>Unlike Add, publishes an event and returns a row for each item. Does nothing for a resource that is no item.</summary>
    public List<ResourceData> AddUnStackable(string id, int count, Grade grade)
    {
        List<ResourceData> rows = [];
        var resource = definitions.Get<GameResourceBase>(id);
        // A negative count logs an error; 0 passes and gives an empty list.
        if (!CanAdd(count) || resource is not IUnStackableItem) return rows;
        for (int i = 0; i < count; i++)
        {
            var item = MakeItem(resource, grade);
            rows.Add(new(resource, 1, isNew: true, item));
            // Announced inside the loop: with a count of 3, the ledger holds two of the new items
            // when the second event is published.
            AnnounceItem(item, 1, grade);
        }
        return rows;
    }

    /// <summary>
    /// Rewards that are no items are skipped, not added as amounts; those have to go through Add.
    /// </summary>
    public List<ResourceData> AddRangeUnStackable(IEnumerable<IRewardCellData> rewards) =>
        [.. rewards.SelectMany(reward => AddUnStackable(reward.Resource.Id, reward.Count, reward.Grade))];

    /// <summary>Takes back an item that was elsewhere, such as in a slot. It is not new.</summary>
    public void AddUnStackable(UnStackableGameResourceItem? item)
    {
        // Null is accepted, so an empty slot can be passed on as it is.
        if (item == null) return;
        State.UnStackableResourcesData.Add(item);
        AnnounceItem(item, 1, item.ItemData.Grade);
    }

    public void RemoveUnStackable(UnStackableGameResourceItem item) => RemoveUnStackable(item.Guid);

    public void RemoveUnStackable(Guid guid)
    {
        if (!TryGetByGuid(guid, out var item)) return;
        State.UnStackableResourcesData.Remove(item);
        AnnounceItem(item, -1, Grade.Common);
        // Comes last, so the item still counts as unseen while GameResourceCountChanged is
        // published. UnSeenChangedEvent follows even if the item had been seen.
        unseen.MarkResourcesAsSeen([guid]);
    }

    /// <summary>Unlike RemoveUnStackable, publishes no event.</summary>
    public void Remove(Guid guid)
    {
        if (TryGetByGuid(guid, out var item)) State.UnStackableResourcesData.Remove(item);
    }

    /// <summary>
    /// Callers check for IUnStackableItem first, or else the cast throws. The item is stored before
    /// unseen.Add, because that publishes an event whose listeners may look the item up.
    /// GameResourceCountChanged is left to the caller: Add sends one for the whole batch,
    /// AddUnStackable one for each item.
    /// </summary>
    UnStackableGameResourceItem MakeItem(GameResourceBase resource, Grade grade)
    {
        var item = UnStackableGameResourceItem.New((IUnStackableItem)resource, grade);
        State.UnStackableResourcesData.Add(item);
        if (resource.ShowInInventory) unseen.Add(item.Guid);
        return item;
    }

    /// <summary>
    /// A diff of 1 gives a NewCount of 1, and -1 gives 0. An item without a definition only logs a
    /// warning.
    /// </summary>
    void AnnounceItem(UnStackableGameResourceItem item, int diff, Grade grade)
    {
        if (FindResource(item.ItemData.DefId) is { } resource)
            events.Publish(new GameResourceCountChanged(resource, diff, Math.Max(diff, 0), grade, item.Guid));
    }

    GameResourceBase? FindResource(string id)
    {
        var resource = definitions.TryGet<GameResourceBase>(id);
        if (resource == null) log.Warn($"The player owns \"{id}\", which is no resource");
        return resource;
    }
}

namespace Meta.GameResources;

/// <summary>From AddUnStackable and RemoveUnStackable, NewCount is 1 or 0, not the number of such items: ask Count for that.</summary>
/// <param name="IsLoot">False for what comes by itself: with time, with a new day, or by post. No battle counts it as found.</param>
public readonly record struct GameResourceCountChanged(
    GameResourceBase Resource, int Diff, int NewCount, Grade Grade = Grade.Common, Guid Guid = default, bool IsLoot = true);

/// <summary>Some or all of a resource was taken away, without a purchase. Only views that show the amount listen to this.</summary>
public readonly record struct GameResourceTaken(GameResourceBase Resource);

public readonly record struct RestorableResourceCountChanged(RestorableGameResource resource, int diff, int newCount);

/// <summary>A module that receives some resource instead of the ledger, as AccountProgressionModule receives experience.</summary>
public interface IResourceReceiver
{
    /// <summary>False: that resource is not for it.</summary>
    bool TryReceive(GameResourceBase resource, int count);
}

/// <summary>The ledger: all that the player is given or pays passes through here. This file counts and adds.</summary>
public sealed partial class GameResourcesModule(
    GameResourcesState state, UnSeenResourcesModule unseen, DefinitionsProvider definitions, GlobalCurrencySettings currencies,
    Lazy<IReadOnlyList<IResourceReceiver>> receivers, IAnalyticsProvider analytics, EventBroker events, Log log)
        : MetaModuleBase<GameResourcesState>(state)
{
    /// <summary>The live counts, for migrations.</summary>
    public Dictionary<string, int> UnsafeStackableResources => State.ResourcesData;

    public int Count(string id) => definitions.TryGet<GameResourceBase>(id) is { } resource ? Count(resource) : 0;

    public int Count(GameResourceBase resource)
    {
        if (State.ResourcesData.TryGetValue(resource.Id, out int count) || resource is not IUnStackableItem) return count;
        foreach (var item in State.UnStackableResourcesData)
            if (item.ItemData.DefId == resource.Id) count++;
        return count;
    }

    public int CountFuel(out GameResourceBase fuel) => Count(fuel = currencies.energyCurrency);

    public Guid Add(string id, int count, Grade grade = Grade.Common) => Add(definitions.Get<GameResourceBase>(id), count, grade);
    public Guid Add(IRewardCellData reward, bool isLoot = true) => Add(reward.Resource, reward.Count, reward.Grade, isLoot);

    public void AddRange(IEnumerable<IRewardCellData> rewards)
    {
        foreach (var reward in rewards) Add(reward);
    }

    /// <summary>One event, however many items it makes. Returns the id of the last of them.</summary>
    public Guid Add(GameResourceBase resource, int count, Grade grade = Grade.Common, bool isLoot = true)
    {
        if (!CanAdd(count)) return Guid.Empty;
        var last = Guid.Empty;
        if (resource is IUnStackableItem)
            for (int i = 0; i < count; i++) last = MakeItem(resource, grade).Guid;
        else if (!Forward(resource, count)) State.ResourcesData[resource.Id] = int.CreateSaturating((long)Count(resource) + count);
        Announce(resource, count, grade, last, isLoot);
        return last;
    }

    bool CanAdd(int count)
    {
        if (count < 0) log.Error("Try add less then zero");
        return count >= 0;
    }

    bool Forward(GameResourceBase resource, int count)
    {
        var all = receivers.Value;
        for (int i = 0; i < all.Count; i++)
            if (all[i].TryReceive(resource, count)) return true;
        return false;
    }

    void Announce(GameResourceBase resource, int diff, Grade grade = Grade.Common, Guid item = default, bool isLoot = true)
    {
        int now = Count(resource);
        events.Publish(new GameResourceCountChanged(resource, diff, now, grade, item, isLoot));
        if (resource is RestorableGameResource restorable) events.Publish(new RestorableResourceCountChanged(restorable, diff, now));
    }
}

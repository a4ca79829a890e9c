namespace Meta.BoughtLocks;

public readonly record struct ItemBoughtEvent(string Id);

public sealed class BoughtLocksState : StateBase
{
    public HashSet<string> BoughtLocks { get; set; } = [];
}

/// <summary>Remembers what was bought once and for good.</summary>
public sealed class BoughtLocksModule(
    BoughtLocksState state, DefinitionsProvider definitions, GameResourcesModule resources, SavesManager saves, EventBroker events)
    : MetaModuleBase<BoughtLocksState>(state)
{
    public bool IsBought(string id) => State.BoughtLocks.Contains(id);

    /// <summary>What has no price cannot be bought. Where the price is an advertisement, the caller has shown it.</summary>
    public bool Buy(string id)
    {
        if (IsBought(id) || definitions.TryGet<IBuyable>(id) is not { IsOnSale: true } item) return false;
        using var step = saves.InOneStep();
        if (item.Type == PriceType.Resources && !resources.TrySpend(item.Price, nameof(BoughtLocksModule))) return false;
        State.BoughtLocks.Add(id);
        State.SetChanged();
        events.Publish(new ItemBoughtEvent(id));
        return true;
    }
}

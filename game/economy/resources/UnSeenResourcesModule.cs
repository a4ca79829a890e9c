namespace Meta.GameResources;

public readonly record struct UnSeenChangedEvent;

public sealed class UnSeenGameResourcesState : StateBase
{
    public HashSet<Guid> NewResources { get; set; } = [];
}

/// <summary>The items that the player has not looked at yet.</summary>
public sealed class UnSeenResourcesModule(UnSeenGameResourcesState state, EventBroker events)
    : MetaModuleBase<UnSeenGameResourcesState>(state)
{
    public IReadOnlySet<Guid> AllUnseen => State.NewResources;
    public bool AnyNew => State.NewResources.Count > 0;
    public bool Contains(Guid item) => State.NewResources.Contains(item);
    public bool HasNew(Func<Guid, bool>? which = null) => which == null ? AnyNew : State.NewResources.Any(which);

    public void Add(Guid item)
    {
        State.NewResources.Add(item);
        Announce();
    }

    /// <summary>Without `items`: all of them.</summary>
    public void MarkResourcesAsSeen(IEnumerable<Guid>? items = null)
    {
        if (items == null) State.NewResources.Clear();
        else State.NewResources.ExceptWith(items.ToArray());        // `items` may be a query over this very set
        Announce();
    }

    /// <summary>Publishes no event.</summary>
    public void Remove(Guid item)
    {
        State.NewResources.Remove(item);
        State.SetChanged();
    }

    void Announce()
    {
        State.SetChanged();
        events.Publish(new UnSeenChangedEvent());
    }
}

namespace UI.Hub;

/// <summary>
/// What comes to the main screen and goes again while the hub stands, such as the buttons of offers. It may be told at any time.
/// </summary>
public sealed class HubEntries
{
    readonly Dictionary<string, HubEntry> entries = [];

    public event Action<HubEntry>? Added, Removed;

    public IEnumerable<HubEntry> All => entries.Values;

    /// <summary>An id that has its entry gets no second one.</summary>
    public void Add(string id, HubEntry entry)
    {
        if (entries.TryAdd(id, entry)) Added?.Invoke(entry);
    }

    public void Remove(string id)
    {
        if (entries.Remove(id, out var entry)) Removed?.Invoke(entry);
    }

    public bool Contains(string id) => entries.ContainsKey(id);
}

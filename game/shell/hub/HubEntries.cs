namespace UI.Hub;

/// <summary>
/// The entries of the main screen that come and go while the hub stands, such as the buttons of offers. They can be added and removed at
/// any time.
/// </summary>
public sealed class HubEntries
{
    readonly Dictionary<string, HubEntry> entries = [];

    public event Action<HubEntry>? Added, Removed;

    public IEnumerable<HubEntry> All => entries.Values;

    /// <summary>Does nothing if the id already has an entry.</summary>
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

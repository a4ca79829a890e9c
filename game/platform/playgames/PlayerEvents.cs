namespace Platform;

/// <summary>Its values are longs, doubles, texts and flags.</summary>
public sealed record PlayerEvent(string Name, IReadOnlyDictionary<string, object> Properties);

/// <summary>The platform's statistics about the player.</summary>
public interface IPlayerEvents
{
    void RecordEvents(IReadOnlyList<PlayerEvent> events);
    void RequestUpload();
}

/// <summary>An upload moves them into the analytics file.</summary>
sealed class LocalPlayerEvents(AnalyticsJournal journal) : IPlayerEvents
{
    readonly Queue<PlayerEvent> recorded = [];

    public void RecordEvents(IReadOnlyList<PlayerEvent> events)
    {
        foreach (var one in events) recorded.Enqueue(one);
    }

    public void RequestUpload()
    {
        while (recorded.TryDequeue(out var one)) journal.Write("statistics", one.Name, one.Properties);
    }
}

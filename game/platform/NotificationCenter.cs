namespace Platform;

public sealed record NotificationChannel(string Id, string Name, string Description, bool IsHighImportance);

/// <summary>`IntentData` comes back to the game when the player opens it by this notification.</summary>
public sealed record Notification(
    string Channel, string Title, string Text, DateTime FireTime, string SmallIcon, string LargeIcon, string IntentData);

/// <summary>Reminders that the system shows while the game is not running.</summary>
public interface INotificationCenter
{
    bool IsAllowed { get; }

    /// <summary>The one by which the player last opened the game, if any.</summary>
    (int Id, string IntentData)? LastOpened { get; }

    Task<bool> RequestPermission();
    void RegisterChannel(NotificationChannel channel);
    void Send(Notification notification);
    void CancelAll();
}

/// <summary>Writes the schedule into the player's folder when he leaves the game. No system shows it.</summary>
public sealed class LocalNotificationCenter : INotificationCenter
{
    public const string FileName = "platform/notifications.json";

    readonly DummyDelays delays;
    readonly List<Notification> scheduled = [];
    readonly HashSet<string> channels = [];
    bool changed;

    public LocalNotificationCenter(Scope application, PlatformFiles files, DummyDelays delays)
    {
        this.delays = delays;
        application.Listen<GameAside>(_ =>
        {
            if (changed) files.Write(FileName, scheduled);
            changed = false;
        });
    }

    public IReadOnlyList<Notification> Scheduled => scheduled;
    public bool IsAllowed => true;
    public (int Id, string IntentData)? LastOpened => null;

    public void RegisterChannel(NotificationChannel channel) => channels.Add(channel.Id);

    public async Task<bool> RequestPermission()
    {
        await delays.UserInput();
        return true;
    }

    public void Send(Notification notification)
    {
        if (!channels.Contains(notification.Channel)) throw new ArgumentException($"there is no channel {notification.Channel}");
        scheduled.Add(notification);
        changed = true;
    }

    public void CancelAll()
    {
        scheduled.Clear();
        changed = true;
    }
}

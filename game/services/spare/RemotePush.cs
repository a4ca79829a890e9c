namespace Services.Push;

public sealed record RemoteData(string MessageID, string Title, string Message, IReadOnlyDictionary<string, string> RecievedData);

public delegate void OnMessageRecievedDelegate(List<RemoteData> messages);

/// <summary>Messages that a server pushes to the device. No platform here delivers any.</summary>
public interface IRemotePushService : IDisposable
{
    void LoadMessage();
}

public interface INotificationHandler
{
    bool HandleNotification(RemoteData data);
}

public class RemoteDummy : IRemotePushService
{
    public void LoadMessage() { }
    public void Dispose() { }
}

public sealed class FirebaseRemoteBehavior : RemoteDummy
{
    public OnMessageRecievedDelegate? RecievedCallback { get; private set; }

    public void Initialize(OnMessageRecievedDelegate callback) => RecievedCallback = callback;
}

/// <summary>Takes messages from the platform as "key=value, key=value", and hands them on in batches.</summary>
public sealed class GCMRemote(OnMessageRecievedDelegate? callback, Log log) : RemoteDummy
{
    const string GCM_DEBUG_TITLE = "GCM_REMOTE::";

    static readonly string[] ignore = ["gcm", "from", "google", "android", "collapse_key"];

    readonly List<RemoteData> recievedMessages = [];

    public void OnPushRecieved(string text, IReadOnlyDictionary<string, object> data)
    {
        log.Info(GCM_DEBUG_TITLE + text);
        foreach (var (key, value) in data) log.Info($"{GCM_DEBUG_TITLE}key:{key} value:{value}");
    }

    /// <summary>An empty one ends the batch.</summary>
    public void OnMessageLoaded(string? lastMessage)
    {
        if (!string.IsNullOrEmpty(lastMessage)) recievedMessages.Add(Parse(lastMessage));
        else if (recievedMessages.Count > 0)
        {
            callback?.Invoke([.. recievedMessages]);
            recievedMessages.Clear();
        }
    }

    /// <summary>An item without a value is left out; of two with one key the later counts.</summary>
    static RemoteData Parse(string text)
    {
        var title = "";
        var message = "";
        var data = new Dictionary<string, string>();
        foreach (var item in text.Split(','))
        {
            if (item.Split('=', StringSplitOptions.TrimEntries) is not [var key, var value, ..]) continue;
            if (item.Contains("gcm.notification.title")) title = value;
            if (item.Contains("gcm.notification.body")) message = value;
            if (!ignore.Any(key.Contains)) data[key] = value;
        }
        return new("", title, message, data);
    }
}

public readonly record struct OnRemoteMessageRecievedEvent(List<RemoteData> Messages);

/// <summary>Asks for new messages for as long as it lives, and publishes those that come.</summary>
public sealed class FirebasePushUpdater(IRemotePushService remoteBehavior) : Component
{
    const float Interval = 10;

    public IRemotePushService RemoteBehavior => remoteBehavior;

    public void OnRemoteMsgRecieved(List<RemoteData> messages)
    {
        Loop.Log.Info("invoke callback in push controller");
        Publish(new OnRemoteMessageRecievedEvent(messages));
    }

    protected override async void Start()
    {
        while (true)
        {
            remoteBehavior.LoadMessage();
            await WaitReal(Interval);
        }
    }
}

/// <summary>Offers each message to its handlers until one takes it. The game has none.</summary>
public sealed class FirebasePushListener : Component
{
    public List<INotificationHandler> Handlers { get; } = [];

    protected override void Awake() => Listen<OnRemoteMessageRecievedEvent>(ProcessRecievedRemoteMessage);

    void ProcessRecievedRemoteMessage(OnRemoteMessageRecievedEvent e)
    {
        if (Enabled) e.Messages.ForEach(message => Handlers.Exists(handler => handler.HandleNotification(message)));
    }
}

/// <summary>Marks the object that owns the updater and the listener.</summary>
public sealed class FirebasePushController : Component;

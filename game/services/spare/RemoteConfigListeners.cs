using Newtonsoft.Json;

namespace Services.RemoteListeners;

/// <summary>Stands for one remote key. The service feeds no listeners: features ask IRemoteConfigProvider when they need a value.</summary>
public abstract class RemoteConfigListener(string key)
{
    public string Key => key;
}

/// <summary>For a key whose text is JSON.</summary>
public abstract class JsonRemoteConfigListener<T>(string key) : RemoteConfigListener(key)
{
    public event Action<T>? OnDataReceived;

    public T? Data { get; protected set; }

    public void Receive(RemoteConfigValue value)
    {
        Data = JsonConvert.DeserializeObject<T>(value.StringValue);
        if (Data != null) OnDataReceived?.Invoke(Data);
    }
}

public sealed record ChatConfig(string MinimumAppVersion, IReadOnlyList<string> Bans);

public sealed class ChatConfigReceiver(string key) : JsonRemoteConfigListener<ChatConfig>(key)
{
    public event Action<ChatConfig> OnConfigReceived
    {
        add => OnDataReceived += value;
        remove => OnDataReceived -= value;
    }

    public ChatConfig? Config => Data;
}

/// <summary>The same for an object of a scene.</summary>
public abstract class AbstractRemoteConfigMonoListener(string key) : Component
{
    public string Key => key;
}

public class RemoteConfigMonoListener(string key) : AbstractRemoteConfigMonoListener(key);

public sealed class RemoteConfigReaction(string key) : RemoteConfigMonoListener(key);

public static class RemoteConfigManager
{
    public static Dictionary<string, object> Defaults => new()
    {
        ["ads_disable_inapp"] = "ads_disable_month",
        ["ads_disable_text"] = "3 Days Free",
        ["advertise_enabled"] = false,
        ["banner_config"] = "{}",
    };
}

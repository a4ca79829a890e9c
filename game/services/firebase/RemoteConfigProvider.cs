namespace Core.RemoteConfig;

/// <summary>How features read what can be changed without a new build. Ask again when you need it: a value is a snapshot.</summary>
public interface IRemoteConfigProvider
{
    RemoteConfigValue GetValue(string key);
}

/// <summary>Look at IsValid first: a key without a value reads as nothing, 0 and false.</summary>
public abstract class RemoteConfigValue(string key, bool isValid)
{
    public string Key { get; set; } = key;
    public bool IsValid { get; set; } = isValid;

    public abstract string? GetString();
    public abstract long GetLong();
    public abstract double GetDouble();
    public abstract bool GetBool();
}

sealed class FirebaseRemoteConfigProvider(ServicesManager services) : IRemoteConfigProvider
{
    public RemoteConfigValue GetValue(string key) => services.GetService<FirebaseRemoteConfigService>() is { } service
        ? new FirebaseRemoteConfigValue(key, service.GetValue(key))
        : new DummyRemoteConfigProvider().GetValue(key);
}

sealed class FirebaseRemoteConfigValue(string key, Services.RemoteConfigValue? value) : RemoteConfigValue(key, value != null)
{
    public override string? GetString() => value?.StringValue;
    public override long GetLong() => value?.LongValue ?? 0;
    public override double GetDouble() => value?.DoubleValue ?? 0;
    public override bool GetBool() => value?.BooleanValue ?? false;
}

/// <summary>For a game whose settings have the service switched off.</summary>
sealed class DummyRemoteConfigProvider : IRemoteConfigProvider
{
    public RemoteConfigValue GetValue(string key) => new DummyRemoteConfigValue(key);
}

sealed class DummyRemoteConfigValue(string key) : RemoteConfigValue(key, false)
{
    public override string GetString() => "";
    public override long GetLong() => 0;
    public override double GetDouble() => 0;
    public override bool GetBool() => false;
}

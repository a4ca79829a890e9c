using Newtonsoft.Json;

namespace Platform;

/// <summary>Texts by key that the game's makers can change without a new build.</summary>
public interface IRemoteValues
{
    Task SetDefaults(IReadOnlyDictionary<string, string> defaults);

    /// <summary>What it brings counts only after Activate.</summary>
    Task Fetch(TimeSpan cacheExpiration);

    /// <summary>True when anything has changed.</summary>
    Task<bool> Activate();

    /// <summary>Empty when the key has neither a value nor a default.</summary>
    string GetValue(string key);
}

/// <summary>Reads remote.json among the server's files, each time anew, and keeps the last one for starts without a server.</summary>
sealed class LocalRemoteValues(IWeb web, PlatformFiles files, Log log) : IRemoteValues
{
    const string Address = "remote.json", CacheFile = "platform/remote.json";

    IReadOnlyDictionary<string, string> defaults = new Dictionary<string, string>();
    Dictionary<string, string?>? fetched, active;

    Dictionary<string, string?> Active => active ??= files.Read<Dictionary<string, string?>>(CacheFile) ?? [];

    public Task SetDefaults(IReadOnlyDictionary<string, string> defaults)
    {
        this.defaults = defaults;
        return Task.CompletedTask;
    }

    public async Task Fetch(TimeSpan cacheExpiration)
    {
        var text = await web.Get(Address);
        try { fetched = JsonConvert.DeserializeObject<Dictionary<string, string?>>(text) ?? throw new JsonException("it is empty"); }
        catch (JsonException e) { log.Warn($"{Address} could not be read, the last values stay: {e.Message}"); }
    }

    public Task<bool> Activate()
    {
        if (fetched == null || fetched.SequenceEqual(Active)) return Task.FromResult(false);
        files.Write(CacheFile, active = fetched);
        return Task.FromResult(true);
    }

    public string GetValue(string key) => Active.GetValueOrDefault(key) ?? defaults.GetValueOrDefault(key, "");
}

using System.Threading;

namespace Core;

/// <summary>Asks another provider once for each name, and keeps the answer until it is disposed of: an empty one too.</summary>
public sealed class CachedResourceProvider(IResourceProvider baseProvider) : IResourceProvider, IDisposable
{
    readonly Dictionary<string, object?> cache = [];

    public bool Exist(string name) => baseProvider.Exist(name);
    public bool CanLoadSynchronously(string name) => baseProvider.CanLoadSynchronously(name);
    public Task Preload(string name, CancellationToken token) => baseProvider.Preload(name, token);

    public T? Load<T>(string name) where T : class
    {
        if (!cache.ContainsKey(name)) cache[name] = baseProvider.Load<T>(name);
        return cache[name].CastToSafe<T>();
    }

    /// <summary>Of two loads that overlap, both get what came first.</summary>
    public async Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class
    {
        if (!cache.ContainsKey(name)) cache.TryAdd(name, await baseProvider.LoadAsync<T>(name, token));
        return cache[name].CastToSafe<T>();
    }

    public void Dispose() => cache.Clear();
}

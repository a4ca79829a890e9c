using System.Threading;

namespace Core;

/// <summary>Gives content by name; null for a thing of another class than was asked for.</summary>
public interface IResourceProvider
{
    T? Load<T>(string name) where T : class;
    Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class;
    bool Exist(string name);

    /// <summary>Load can give it now.</summary>
    bool CanLoadSynchronously(string name);

    /// <summary>Makes a later Load cheap.</summary>
    Task Preload(string name, CancellationToken token);
}

/// <summary>Content by name that is looked up when it is first needed, and then kept.</summary>
public sealed class AssetReference<T>(string objectName) where T : class
{
    T? cached;

    public string ObjectName => objectName;

    public T? Load(IResourceProvider provider) => cached ??= provider.Load<T>(objectName);
    /// <summary>Keeps nothing.</summary>
    public Task<T?> LoadAsync(IResourceProvider provider) => provider.LoadAsync<T>(objectName, CancellationToken.None);
    public void Clear() => cached = null;
}

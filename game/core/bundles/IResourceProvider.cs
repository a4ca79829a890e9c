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

using System.Threading;

namespace Core;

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

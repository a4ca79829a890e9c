using System.Threading;

namespace Core.Bundles;

/// <summary>A provider whose content lies in bundles, which it may have to fetch first.</summary>
public abstract class AbstractBundleResourceManager : IResourceProvider
{
    /// <summary>Closes all bundles. What was in them can still be found by its id, unless `unloadAllLoadedObjects`.</summary>
    public abstract void Unload(bool unloadAllLoadedObjects);
    public abstract bool Exist(string name);
    public abstract T? Load<T>(string name) where T : class;
    public abstract Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class;
    public abstract Task<AssetBundle> LoadBundleByResourceName(string resourceName, CancellationToken token);
    public abstract bool CanLoadSynchronously(string name);
    public abstract BundleAssetInfo? GetBundleInfoForResource(string resourceName);
    public abstract Task DownloadBundle(BundleAssetInfo info, CancellationToken token);
    public abstract Task Preload(string name, CancellationToken token);
}

/*
 * Finds the bundle of a resource, fetches and opens it when needed, and hands out its definitions.
 * The constructor builds the index from the manifest: a resource name leads to a bundle name, and
 * that to the one BundleAssetInfo which carries the bundle's state. LoadAsync goes through
 * GetOrLoadBundle, which downloads, opens and registers; Load uses only what is already
 * downloaded. Running downloads and openings are kept as tasks, so that simultaneous requests
 * share them. Closing a bundle leaves its file in the cache.
 */
using System.Threading;

namespace Core.Bundles;

/// <summary>Knows which bundle holds what. The definitions of one that is opened are found by their ids like the game's own.</summary>
public sealed class BundleResourceManager : AbstractBundleResourceManager
{
    public const string BundlesManifestResName = "BundlesManifest";

    readonly AssetsBundlesLoader loader;
    readonly BundleCache cache;
    readonly DefinitionsProvider definitions;
    readonly BundlesManifest manifest;
    /// <summary>
    /// Bundles whose file was whole at the start or has been downloaded since. IsBundleDownloaded
    /// asks this and not the disk, so it has to be kept in step when a file is removed.
    /// </summary>
    readonly Dictionary<string, BundleInfo> downloaded;
    readonly Dictionary<string, BundleAssetInfo> bundles = [];
    readonly Dictionary<string, string> bundleOfResource = [];

    /// <summary>Running downloads. Whoever asks for the same bundle meanwhile waits for that download, and shares its failure.</summary>
    readonly Dictionary<BundleAssetInfo, Task> downloads = [];
    /// <summary>
    /// Running openings, shared in the same way as the downloads. A finished task may stay here,
    /// but is replaced at the next need.
    /// </summary>
    readonly Dictionary<BundleAssetInfo, Task<AssetBundle>> openings = [];

    public BundleResourceManager(AssetsBundlesLoader loader, BundleCache cache, DefinitionsProvider definitions, GameFolders folders)
    {
        (this.loader, this.cache, this.definitions) = (loader, cache, definitions);
        manifest = BundlesManifest.ReadFrom(folders.Content);
        // This also deletes the cached files of a bundle whose current version is missing or has
        // the wrong size. ClearCacheFromUnused below then removes files that the manifest does not
        // name.
        downloaded = cache.GetDownloadedBundles(manifest);
        foreach (var (name, bundle) in manifest.BundlesInfoDictionary)
        {
            bundles.Add(name, new(name, bundle));
            // Resources are known by file name without folder or extension, so a/tower.json and
            // b/tower.json would both be "tower". Such a pair makes Add throw, even across two
            // bundles.
            foreach (var asset in bundle.AssetsInfo) bundleOfResource.Add(Path.GetFileNameWithoutExtension(asset.AssetName), name);
        }
        cache.ClearCacheFromUnused(manifest);
    }

    public IReadOnlyDictionary<string, BundleInfo> BundlesInConfig => manifest.BundlesInfoDictionary;

    public override bool Exist(string name) => bundleOfResource.ContainsKey(name);
    public override bool CanLoadSynchronously(string name) => IsBundleDownloaded(GetBundleNameByResName(name));
    public override BundleAssetInfo? GetBundleInfoForResource(string resourceName) =>
        GetBundleInfoByBundleName(GetBundleNameByResName(resourceName));

    /// <summary>Empty for what no bundle holds.</summary>
    public string GetBundleNameByResName(string name) => bundleOfResource.GetValueOrDefault(name, "");
    public BundleAssetInfo? GetBundleInfoByBundleName(string bundleName) => bundles.GetValueOrDefault(bundleName);
    public string GetBundlePathByResName(string name) => cache.PathOf(BundleOf(name).BundleInfo);
    public bool IsBundleDownloaded(string bundleName) => downloaded.ContainsKey(bundleName);
    public bool IsBundleLoaded(string bundleName) => GetBundleInfoByBundleName(bundleName)?.Bundle != null;
    /// <summary>
    /// Throws a KeyNotFoundException for an unknown bundle, where GetBundleInfoByBundleName gives
    /// null.
    /// </summary>
    public List<BaseResourceInfo> GetBundleResources(string bundleName) => [.. BundlesInConfig[bundleName].AssetsInfo];
    public List<BundleAssetInfo> GetBundlesToDownloadOnStart() =>
        [.. bundles.Values.Where(bundle => manifest.IsLoadOnStart(bundle.BundleAssetName))];

    public override T? Load<T>(string name) where T : class
    {
        if (!CanLoadSynchronously(name)) return null;
        var info = BundleOf(name);
        if (info.Bundle == null && loader.LoadBundleFromFile(info.BundleInfo) is { } opened) Register(info, opened);
        // LoadBundleFromFile has deleted the file if it could not open it. Were the entry kept,
        // DownloadBundle would return at once and fetch nothing.
        if (info.Bundle == null) downloaded.Remove(info.BundleAssetName);
        return info.Bundle?.LoadAsset<T>(name);
    }

    public override async Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class =>
        Exist(name) ? await LoadResourceAsync<T>(name, token) : null;

    public async Task<T?> LoadResourceAsync<T>(string name, CancellationToken token) where T : class
    {
        var info = BundleOf(name);
        var bundle = await GetOrLoadBundle(info.BundleAssetName, token);
        // The bundle is open and registered by now, and stays so after the throw. A scene's caller
        // uses LoadBundleByResourceName instead.
        if (bundle.IsStreamedSceneAssetBundle)
            throw new NotImplementedException("do not use this task for loading scenes! it does not need to be loaded from it");
        info.LoadingResourceInfo = new() { Progress = 1 };      // opening the bundle has read all of it
        return bundle.LoadAsset<T>(name);
    }

    /// <summary>
    /// Opens the bundle too, beyond downloading it. A name that no bundle holds is passed over
    /// here, while LoadBundleByResourceName throws for it.
    /// </summary>
    public override Task Preload(string name, CancellationToken token) =>
        Exist(name) ? LoadBundleByResourceName(name, token) : Task.CompletedTask;

    public override Task<AssetBundle> LoadBundleByResourceName(string resourceName, CancellationToken token) =>
        GetOrLoadBundle(GetBundleNameByResName(resourceName), token);

    public async Task<AssetBundle> GetOrLoadBundle(string bundleName, CancellationToken token)
    {
        var info = GetBundleInfoByBundleName(bundleName) ?? throw new KeyNotFoundException($"bundle {bundleName} not found");
        if (info.Bundle != null) return info.Bundle;
        // Only a running task is joined. One that has failed, or whose bundle was closed since, is
        // replaced by a new opening. The shared task runs with the token of the caller that began
        // it.
        if (openings.GetValueOrDefault(info) is not { IsCompleted: false } opening) openings[info] = opening = LoadBundleAsync(info, token);
        return await opening;
    }

    public override async Task DownloadBundle(BundleAssetInfo info, CancellationToken token)
    {
        if (IsBundleDownloaded(info.BundleAssetName)) return;
        if (downloads.GetValueOrDefault(info) is not { IsCompleted: false } download)
            downloads[info] = download = loader.DownloadBundleFileIfNotValid(info, token);
        await download;
        // Reached only when the download succeeded. After a failure the bundle stays unrecorded,
        // and the next call starts a new download.
        downloaded[info.BundleAssetName] = info.BundleInfo;
    }

    public async Task DownloadResourceBundle(string resourceName, CancellationToken token) =>
        await DownloadBundle(BundleOf(resourceName), token);
    public Task DownloadBundlesOnStart() => new LoadBundlesListTask(this, GetBundlesToDownloadOnStart()).Load(CancellationToken.None);

    public override void Unload(bool unloadAllLoadedObjects)
    {
        foreach (var info in bundles.Values) Close(info, unloadAllLoadedObjects);
    }

    public void UnloadBundle(string bundleName)
    {
        // An unknown name does nothing. Unlike Unload, this leaves no choice: the definitions go
        // with the bundle.
        if (GetBundleInfoByBundleName(bundleName) is { } info) Close(info, withObjects: true);
    }

    async Task<AssetBundle> LoadBundleAsync(BundleAssetInfo info, CancellationToken token)
    {
        // Going through DownloadBundle first joins a download that is already running and records
        // the file. The loader then normally finds it valid and only has to open it.
        await DownloadBundle(info, token);
        return Register(info, await loader.DownloadAndLoadAssetBundle(info, token));
    }

    AssetBundle Register(BundleAssetInfo info, AssetBundle opened)
    {
        // Registering comes first: if it throws, Bundle stays null and the bundle does not count
        // as open.
        definitions.AddTemporary(opened.Definitions);
        return info.Bundle = opened;
    }

    void Close(BundleAssetInfo info, bool withObjects)
    {
        // The definitions must be removed while Bundle is still set, since the list of what to
        // remove is reached through it.
        if (withObjects && info.Bundle != null) definitions.RemoveTemporary(info.Bundle.Definitions);
        info.Bundle = null;
    }

    /// <summary>
    /// For callers that cannot go on without a bundle: it throws where GetBundleInfoForResource
    /// returns null.
    /// </summary>
    BundleAssetInfo BundleOf(string name) => GetBundleInfoForResource(name) ?? throw new KeyNotFoundException($"Res {name} not found");
}

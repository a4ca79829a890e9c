/*
 * Measures download progress, for one load and for a whole list of bundles. LoadBundlesListTask
 * lets the manager fetch one bundle at a time; its getters can be asked while Load runs. They add
 * the manifest Sizes of finished bundles to the bytes that the running one reports in its
 * DownloadingBundleInfo.
 */
using System.Threading;

namespace Core.Bundles;

/// <summary>How far a download or a load has come; -1 for what is not known.</summary>
public sealed class LoadingElement
{
    const float BytesToMb = 1f / (1 << 20);

    public long BytesToLoad { get; init; } = -1;
    public long LoadedBytes { get; set; } = -1;
    public float Progress { get; set; } = -1;
    public bool InLoading { get; set; }

    public string GetStatusText(ILocalizationManager texts) =>
        InLoading ? texts.Fill("loading_patch", LoadedBytes * BytesToMb, BytesToLoad * BytesToMb) : "";

    /// <summary>
    /// Nothing to load counts as done, which also avoids a division by zero.
    /// </summary>
    public float GetNormalizedProgress() => !InLoading ? 0 : BytesToLoad == 0 ? 1 : (float)LoadedBytes / BytesToLoad;
}

/// <summary>Downloads bundles one after the other, and counts their bytes together. It is used once.</summary>
public sealed class LoadBundlesListTask(AbstractBundleResourceManager manager, IReadOnlyList<BundleAssetInfo> bundlesToLoad)
{
    readonly long bytesToLoad = bundlesToLoad.Sum(bundle => bundle.BundleInfo.Size);
    BundleAssetInfo? current;
    long loadedBytes;

    /// <summary>
    /// Loaded is rounded down and total up: 1500 of 2001 bytes gives 1kB/3kB.
    /// </summary>
    public static string GetLoadingMessage(long loaded, long total) => $"{loaded / 1000}kB/{(total + 999) / 1000}kB";

    public async Task Load(CancellationToken token)
    {
        foreach (var bundle in bundlesToLoad)
        {
            await manager.DownloadBundle(current = bundle, token);
            // Cleared before its full Size is added, so that a bundle still marked as loading is
            // not counted twice.
            current = null;
            loadedBytes += bundle.BundleInfo.Size;
        }
    }

    public long GetLoadedBytes() => loadedBytes + (current?.DownloadingBundleInfo is { InLoading: true } running ? running.LoadedBytes : 0);
    public string GetStatusMessage() => GetLoadingMessage(GetLoadedBytes(), bytesToLoad);
    public float GetNormalizedProgress() => bytesToLoad == 0 ? 1 : (float)GetLoadedBytes() / bytesToLoad;
}

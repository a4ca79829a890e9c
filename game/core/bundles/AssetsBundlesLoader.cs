/*
 * Brings a bundle's file into the cache and turns it into an AssetBundle.
 * DownloadAndLoadAssetBundle is the full path: it checks the cached file, downloads it if needed,
 * opens it, and starts over once if it cannot be opened. Progress is written to the info's
 * DownloadingBundleInfo as the bytes arrive. The loader does not remember what it has opened;
 * BundleResourceManager does that.
 */
using System.Threading;

namespace Core.Bundles;

/// <summary>Downloads a bundle into the cache and opens it. Both are tried more than once before they throw an IOException.</summary>
public sealed class AssetsBundlesLoader(
    BundlesConfig config, BundleCache cache, ContentServer server, DefinitionsProvider definitions, Scope application, Log log)
{
    /// <summary>
    /// The two limits multiply: each of the 2 openings may need up to 4 downloads, so one call
    /// makes 8 at most.
    /// </summary>
    const int MostDownloads = 4, MostOpenings = 2;

    public Task DownloadBundleFileIfNotValid(BundleAssetInfo info, CancellationToken token)
    {
        if (!cache.ValidateAssetBundle(info.BundleInfo)) return DownloadBundleFile(info, token);
        // A file that is already whole is shown as a finished download, so a reader of the
        // progress sees 1.
        info.DownloadingBundleInfo = new() { Progress = 1, BytesToLoad = info.BundleInfo.Size };
        return Task.CompletedTask;
    }

    public async Task DownloadBundleFile(BundleAssetInfo info, CancellationToken token)
    {
        var bundle = info.BundleInfo;
        var progress = info.DownloadingBundleInfo = new() { InLoading = true, BytesToLoad = bundle.Size, LoadedBytes = 0, Progress = 0 };
        string url = $"{config.BundlesCdnUrlFull}/{bundle.ServerPath}";
        try
        {
            // The waits between tries double: 1, 2 and 4 after the first three failures. The
            // fourth failure throws without a wait.
            for (int attempt = 1; !await TryDownload(url, bundle, progress, token); attempt++)
            {
                if (attempt == MostDownloads) throw new IOException($"the bundle {bundle.BundleName} could not be downloaded");
                // The wait does not take the token. A cancellation during it takes effect at the
                // start of the next try.
                await application.WaitReal(1 << (attempt - 1));
            }
        }
        finally { progress.InLoading = false; }
    }

    /// <summary>A file that cannot be opened is downloaded anew.</summary>
    public async Task<AssetBundle> DownloadAndLoadAssetBundle(BundleAssetInfo info, CancellationToken token)
    {
        for (int attempt = 0; attempt < MostOpenings; attempt++)
        {
            await DownloadBundleFileIfNotValid(info, token);
            if (await LoadBundleFromFileAsync(info.BundleInfo) is { } opened) return opened;
            // The cache check compares only the size, so a file of the right size with a wrong
            // checksum would pass again. Removing it forces the second round to download.
            cache.RemoveAssetBundleFile(info.BundleInfo);
        }
        throw new IOException($"the bundle {info.BundleAssetName} cannot be opened");
    }

    public async Task<AssetBundle?> LoadBundleFromFileAsync(BundleInfo bundle)
    {
        // Reading the zip and its definitions runs on a pool thread. The await must stay inside
        // the try, or a failure would pass the catch by. The file is left for the caller to
        // remove.
        try { return await Task.Run(() => Open(bundle)); }
        catch (Exception e)
        {
            log.Error(e.Message);
            return null;
        }
    }

    /// <summary>Null when it cannot be opened; its file is gone then.</summary>
    public AssetBundle? LoadBundleFromFile(BundleInfo bundle)
    {
        try { return Open(bundle); }
        catch (Exception e)
        {
            log.Error(e.Message);
            log.Error($"failed to load bundle {bundle.BundleName} from path {cache.PathOf(bundle)}. file was removed");
            cache.RemoveAssetBundleFile(bundle);
            return null;
        }
    }

    AssetBundle Open(BundleInfo bundle) => AssetBundle.Open(cache.PathOf(bundle), bundle.Crc, definitions);

    async Task<bool> TryDownload(string url, BundleInfo bundle, LoadingElement progress, CancellationToken token)
    {
        // Thrown outside the try, so a cancellation ends the loop in DownloadBundleFile and does
        // not count as a failed try.
        token.ThrowIfCancellationRequested();
        string file = cache.PathOf(bundle), partial = file + ".part";       // one that is left behind is deleted at the next start
        try
        {
            Directory.CreateDirectory(cache.CachedBundlesDir);
            // The inner block closes the file before it is moved, since Windows does not rename a
            // file that is open this way.
            using (var destination = File.Create(partial))
            {
                await server.Download(url, destination, bundle.Size, loaded =>
                {
                    progress.LoadedBytes = loaded;
                    progress.Progress = (float)loaded / bundle.Size;
                }, token);
                if (destination.Length < bundle.Size) throw new EndOfStreamException("the file is smaller than it should be");
            }
            // The file gets its real name only when it is complete, so a download that breaks off
            // leaves no partial file under the name that the cache looks for.
            File.Move(partial, file, overwrite: true);
            return true;
        }
        catch (Exception e) when (!token.IsCancellationRequested)
        {
            log.Info($"{e.Message} {url}");
            return false;
        }
    }
}

/*
 * Gets the bundle manifest of a given version, first from a file in the player's folder and
 * otherwise from the content server. A fetched text is parsed before it is stored, and storing it
 * clears the folder, so one manifest remains there. Faulty files and failed downloads are logged,
 * and a failed download gives null.
 */
using System.Text;
using System.Threading;
using Newtonsoft.Json;

namespace Core.Bundles;

/// <summary>Fetches a manifest that is newer than the one that came with the game, and keeps the last that it fetched.</summary>
public sealed class AssetBundleManifestCache(BundlesConfig config, ContentServer server, GameFolders folders, Log log)
{
    const long MostBytes = 1 << 20;

    string Folder => Path.Combine(folders.Player, config.localGameConfigsCacheDirPath);

    /// <summary>
    /// The same name serves on the disk and on the server: version 7 gives BundlesManifest.7.json.
    /// </summary>
    public static string GetFileNameFromVersion(int version) => $"BundlesManifest.{version}.json";
    public string GetLocalManifestPath(int version) => Path.Combine(Folder, GetFileNameFromVersion(version));
    public string GetBundleManifestNetworkLoadPath(int version) => $"{config.ManifestsCdnFullDir}/{GetFileNameFromVersion(version)}";

    /// <summary>Null when it cannot be had. `timeout`: seconds.</summary>
    public async Task<BundlesManifest?> Load(int version, int timeout)
    {
        string path = GetLocalManifestPath(version);
        try
        {
            // The version is part of the file name, so a file that is found needs no check of its
            // age, and the timeout plays no part.
            if (File.Exists(path)) return BundlesManifest.Parse(await File.ReadAllTextAsync(path));
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            // Without the deletion, a damaged file would be found and fail again at each later
            // call. The method then goes on to the download.
            File.Delete(path);
            log.Error(this, e);
        }
        return await LoadFromWeb(version, timeout);
    }

    public async Task<BundlesManifest?> LoadFromWeb(int version, int timeout)
    {
        string url = GetBundleManifestNetworkLoadPath(version);
        log.Info($"Loading {url}");
        try
        {
            using var cancellation = new CancellationTokenSource(TimeSpan.FromSeconds(timeout));
            using var body = new MemoryStream();
            await server.Download(url, body, MostBytes, _ => { }, cancellation.Token);
            if (body.Length == 0) return null;
            string text = Encoding.UTF8.GetString(body.ToArray());
            // Parsing comes before saving, so a text that makes Parse throw goes to the catch
            // below and does not replace the stored manifest.
            var manifest = BundlesManifest.Parse(text);
            SaveAndClearUnExist(text, version);
            return manifest;
        }
        catch (Exception e)
        {
            log.Error($"Failed to download from url: {url}\n Error: {e.Message}");
            return null;
        }
    }

    public void SaveAndClearUnExist(string data, int version)
    {
        try
        {
            // CreateDirectory also returns a folder that exists already, so the first save and
            // later ones take the same path. A failure here is only logged, and LoadFromWeb still
            // returns its manifest.
            foreach (var old in Directory.CreateDirectory(Folder).GetFiles()) old.Delete();
            File.WriteAllText(GetLocalManifestPath(version), data);
            log.Info($"Bundle Manifest of version {version} saved to cache");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Error($"Failed save Bundle Manifest to cache {e}");
        }
    }
}

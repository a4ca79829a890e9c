namespace Core.Bundles;

/// <summary>
/// The downloaded bundles, one file NAME_VERSION each. A file counts if its size is right; its checksum is compared when it is opened.
/// </summary>
public sealed class BundleCache(GameFolders folders)
{
    public string CachedBundlesDir { get; } = Path.Combine(folders.Player, "GameData", "Ab");

    IEnumerable<string> Files => Directory.Exists(CachedBundlesDir) ? Directory.GetFiles(CachedBundlesDir) : [];

    public string PathOf(BundleInfo bundle) => Path.Combine(CachedBundlesDir, $"{bundle.BundleName}_{bundle.Version}");

    /// <summary>True if the bundle's file is there in full. If not, all cached files of that bundle are deleted.</summary>
    public bool ValidateAssetBundle(BundleInfo bundle)
    {
        if (new FileInfo(PathOf(bundle)) is { Exists: true } file && file.Length == bundle.Size) return true;
        foreach (var stale in Files.Where(path => Split(path)?.Name == bundle.BundleName)) File.Delete(stale);
        return false;
    }

    public Dictionary<string, BundleInfo> GetDownloadedBundles(BundlesManifest manifest) =>
        manifest.BundlesInfoDictionary.Where(entry => ValidateAssetBundle(entry.Value)).ToDictionary();

    public void ClearCacheFromUnused(BundlesManifest manifest)
    {
        foreach (var path in Files)
        {
            bool used = Split(path) is var (name, version) && manifest.BundlesInfoDictionary.GetValueOrDefault(name)?.Version == version;
            if (!used) File.Delete(path);
        }
    }

    public void RemoveAssetBundleFile(BundleInfo bundle)
    {
        if (File.Exists(PathOf(bundle))) File.Delete(PathOf(bundle));
    }

    /// <summary>The versions in the cache, by the bundle's name.</summary>
    public ILookup<string, int> GetAllCachedBundles() => Files
        .Select(path => Split(path)
            ?? throw new InvalidDataException($"find bundle with wrong version. file name : {Path.GetFileName(path)}"))
        .ToLookup(file => file.Name, file => file.Version);

    /// <summary>At the last underscore: a name may have some of its own.</summary>
    static (string Name, int Version)? Split(string path)
    {
        string file = Path.GetFileName(path);
        int at = file.LastIndexOf('_');
        return at >= 0 && int.TryParse(file.AsSpan(at + 1), out int version) ? (file[..at], version) : null;
    }
}

using Newtonsoft.Json;

namespace Core.Bundles;

/// <summary>Where the content lies that does not come with the game.</summary>
public sealed class BundlesConfig : Definition, IDefinitionSingle
{
    /// <summary>Without a closing slash. Empty: the files of the game's server.</summary>
    public string cdnUrl { get; init; } = "";
    public string bundlesSubDir { get; init; } = "bundles";
    public string manifestSubDir { get; init; } = "manifests";

    /// <summary>Within the player's folder.</summary>
    public string localGameConfigsCacheDirPath { get; init; } = "GameData/Manifests";
    public bool UseInEditor { get; init; } = true;

    public string BundlesCdnUrlFull => $"{cdnUrl}/{bundlesSubDir}";
    public string ManifestsCdnFullDir => $"{cdnUrl}/{manifestSubDir}";

    protected override void Check(Action<string> fault)
    {
        if (cdnUrl != "" && !Server.ServerLink.IsAcceptable(cdnUrl)) fault("the address must be https, or this machine's");
    }
}

/// <summary>Which bundles there are, and what is in each.</summary>
public sealed class BundlesManifest
{
    static readonly JsonSerializerSettings settings = new() { NullValueHandling = NullValueHandling.Ignore };

    public Dictionary<string, BundleInfo> BundlesInfoDictionary { get; init; } = [];
    public List<string> LoadOnStartBundlesList { get; init; } = [];

    /// <summary>The names by which the contents of all bundles are asked for.</summary>
    [JsonIgnore]
    public IEnumerable<string> ResourceNames =>
        BundlesInfoDictionary.Values.SelectMany(bundle => bundle.AssetsInfo)
            .Select(asset => Path.GetFileNameWithoutExtension(asset.AssetName));

    public static BundlesManifest CreateEmpty() => new();

    /// <summary>The one that comes with the content.</summary>
    public static BundlesManifest ReadFrom(string content)
    {
        string file = Path.Combine(content, BundleResourceManager.BundlesManifestResName + ".json");
        return File.Exists(file) ? Parse(File.ReadAllText(file)) : CreateEmpty();
    }

    /// <summary>A bundle's name becomes a file name: one that could lead to another folder throws a JsonException.</summary>
    public static BundlesManifest Parse(string text)
    {
        var manifest = JsonConvert.DeserializeObject<BundlesManifest>(text, settings) ?? throw new JsonException("the manifest is empty");
        foreach (var (name, bundle) in manifest.BundlesInfoDictionary)
        {
            if (name != bundle?.BundleName || name == "" || !name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-'))
                throw new JsonException($"\"{name.OneLine(80)}\" cannot be the name of this bundle");
        }
        return manifest;
    }

    public bool IsLoadOnStart(string bundleName) => LoadOnStartBundlesList.Contains(bundleName);
}

public sealed class BundleInfo
{
    public string BundleName { get; init; } = "";
    public int Version { get; init; }

    /// <summary>The CRC-32 of the whole file; 0: it is not checked.</summary>
    public uint Crc { get; init; }
    public long Size { get; init; }
    public BaseResourceInfo[] AssetsInfo { get; init; } = [];
    public string[] Dependencies { get; init; } = [];

    /// <summary>Where it lies among a server's bundles.</summary>
    [JsonIgnore] public string ServerPath => $"Android/{BundleName}.{Version}.engine3d";
}

/// <summary>One thing in a bundle. It is asked for by the name of its file, without folder and ending.</summary>
public sealed class BaseResourceInfo
{
    public string AssetName { get; init; } = "";
    public string AssetType { get; init; } = "";
    public Dictionary<string, string> ExtraInfo { get; init; } = [];
}

/// <summary>A bundle in this run of the game.</summary>
public sealed class BundleAssetInfo(string name, BundleInfo info)
{
    public string BundleAssetName => name;
    public BundleInfo BundleInfo => info;

    /// <summary>Null unless it is open.</summary>
    public AssetBundle? Bundle { get; set; }
    public LoadingElement? DownloadingBundleInfo { get; set; }
    public LoadingElement? LoadingResourceInfo { get; set; }
}

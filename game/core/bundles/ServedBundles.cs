/*
 * Reads the content's bundle manifest and opens each bundle file found in the server's folder,
 * collecting names, definitions and faults. All the work happens in the constructor, so the three
 * collections are filled once it returns. Problems with the manifest or a bundle's data become
 * entries in Faults instead of exceptions, so one run can report several.
 */
using Newtonsoft.Json;

namespace Core.Bundles;

/// <summary>What is in the bundles that the game's own server hands out, for the check. Those that lie elsewhere are left out.</summary>
sealed class ServedBundles
{
    const string ManifestFile = BundleResourceManager.BundlesManifestResName + ".json";

    public ServedBundles(string content, DefinitionsProvider gameDefinitions)
    {
        var config = gameDefinitions.Get<BundlesConfig>();
        BundlesManifest manifest;
        // A missing manifest file gives an empty manifest and no fault. One that cannot be parsed
        // leaves a single fault, with Names and Definitions empty.
        try { manifest = BundlesManifest.ReadFrom(content); }
        catch (JsonException e)
        {
            Faults.Add(new(ManifestFile, 0, e.Message));
            return;
        }
        Names = [.. manifest.ResourceNames];
        // Folder and ending do not count: a/rock.png and b/rock.json are both "rock", and so a
        // duplicate.
        foreach (var duplicate in manifest.ResourceNames.CountBy(name => name).Where(name => name.Value > 1))
            Faults.Add(new(ManifestFile, 0, $"\"{duplicate.Key}\" is listed twice: the game would not start"));
        foreach (var bundle in manifest.BundlesInfoDictionary.Values)
        {
            string file = $"server/files/{config.bundlesSubDir}/{bundle.ServerPath}";
            var served = new FileInfo(Path.Combine(content, file));
            // A file that is here is opened even if cdnUrl is set; a missing one is a fault only
            // when this server must supply it.
            if (served.Exists) Open(served, file, bundle, gameDefinitions);
            else if (config.cdnUrl == "") Faults.Add(new(ManifestFile, 0, $"{bundle.BundleName} needs the file {file}"));
        }
    }

    /// <summary>The names of all contents that the manifest lists, also of bundles that lie elsewhere.</summary>
    public HashSet<string> Names { get; } = [];
    public List<Definition> Definitions { get; } = [];
    public List<Fault> Faults { get; } = [];

    void Open(FileInfo served, string file, BundleInfo bundle, DefinitionsProvider gameDefinitions)
    {
        // A wrong size does not stop the opening, so a fault in the data is reported as well.
        if (served.Length != bundle.Size)
            Faults.Add(new(ManifestFile, 0, $"{bundle.BundleName} has the Size {bundle.Size}, but its file is {served.Length} bytes long"));
        try { Definitions.AddRange(AssetBundle.Open(served.FullName, bundle.Crc, gameDefinitions).Definitions); }
        catch (InvalidDataException e) { Faults.Add(new(file, 0, e.Message)); }
    }
}

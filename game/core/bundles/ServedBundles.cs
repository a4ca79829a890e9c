namespace Core.Bundles;

/// <summary>What is in the bundles that the game's own server hands out, for the check. Those that lie elsewhere are left out.</summary>
sealed class ServedBundles
{
    public ServedBundles(string content, DefinitionsProvider own)
    {
        string folder = $"server/files/{own.Get<BundlesConfig>().bundlesSubDir}";
        foreach (var bundle in BundlesManifest.In(content).BundlesInfoDictionary.Values)
        {
            string file = $"{folder}/{bundle.ServedAs}";
            string path = Path.Combine(content, file);
            if (!File.Exists(path)) continue;
            try { Definitions.AddRange(AssetBundle.Open(path, bundle.Crc, own).Definitions); }
            catch (InvalidDataException e) { Faults.Add(new(file, 0, e.Message)); }
        }
    }

    public List<Definition> Definitions { get; } = [];
    public List<Fault> Faults { get; } = [];
}

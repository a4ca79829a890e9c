using System.IO.Compression;

namespace Core.Bundles;

/// <summary>A definition that a scene is built from.</summary>
public interface ISceneDefinition;

/// <summary>
/// An opened bundle: a zip of definitions, laid out like content/definitions. They may refer to the game's own, but replace none. It holds
/// data only, and nothing of it is ever unpacked to the disk.
/// </summary>
public sealed class AssetBundle
{
    const long MostUnpackedBytes = 32 << 20;

    AssetBundle(IReadOnlyList<Definition> definitions) => Definitions = definitions;

    public IReadOnlyList<Definition> Definitions { get; }
    public bool IsStreamedSceneAssetBundle => Definitions.Any(definition => definition is ISceneDefinition);

    /// <summary>Throws an InvalidDataException if the file or a definition is faulty. `crc` 0: the checksum is not compared.</summary>
    public static AssetBundle Open(string path, uint crc, DefinitionsProvider gameDefinitions)
    {
        using var file = File.OpenRead(path);
        if (crc != 0 && Checksum(file) != crc) throw new InvalidDataException($"{Path.GetFileName(path)} has the wrong checksum");
        using var zip = new ZipArchive(file);
        var entries = zip.Entries.Where(entry => entry.Name.EndsWith(".json", StringComparison.Ordinal)).ToArray();
        if (entries.Sum(entry => (double)entry.Length) > MostUnpackedBytes)
            throw new InvalidDataException($"{Path.GetFileName(path)} is too large");
        var (definitions, faults) = DefinitionReader.ReadMore(
            entries.Select(entry => new DefinitionFile($"{Path.GetFileName(path)}/{entry.FullName}", () => new StreamReader(entry.Open()))),
            typeof(AssetBundle).Assembly, gameDefinitions);
        return faults.Count == 0 ? new(definitions) : throw new InvalidDataException($"{faults[0]}");
    }

    /// <summary>The CRC-32 that zip itself uses, so that any tool can tell it for a manifest.</summary>
    public static uint Checksum(Stream file)
    {
        uint sum = uint.MaxValue;
        for (int next = file.ReadByte(); next >= 0; next = file.ReadByte())
        {
            sum ^= (uint)next;
            for (int bit = 0; bit < 8; bit++) sum = sum >> 1 ^ (sum & 1) * 0xEDB88320;
        }
        return ~sum;
    }

    /// <summary>Null when there is none of that name and kind.</summary>
    public T? LoadAsset<T>(string name) where T : class => Definitions.FirstOrDefault(definition => definition.Id == name) as T;
}

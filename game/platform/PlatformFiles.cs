using System.Text;
using Newtonsoft.Json;

namespace Platform;

/// <summary>
/// Where the local platform keeps what a real one would keep for itself. None of it is progress: a damaged file counts as none.
/// </summary>
public sealed class PlatformFiles(GameFolders folders, SafeFolder folder, Log log)
{
    public static readonly JsonSerializerSettings Json = new() { Formatting = Formatting.Indented };

    /// <summary>The path of a file in the player's folder. A name from settings cannot lead out of it.</summary>
    public string PathOf(string name)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folders.Player)) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(name, root);
        return path.StartsWith(root, StringComparison.Ordinal)
            ? path : throw new ArgumentException($"{name} is not in the player's folder");
    }

    public T? Read<T>(string name) where T : class
    {
        var path = PathOf(name);
        try { return File.Exists(path) ? JsonConvert.DeserializeObject<T>(File.ReadAllText(path), Json) : null; }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            log.Warn($"{name} could not be read: {e.Message}");
            return null;
        }
    }

    public void Write(string name, object value)
    {
        _ = PathOf(name);
        folder.Write((name, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value, Json))));
    }
}

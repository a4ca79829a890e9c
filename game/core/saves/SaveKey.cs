using System.Text;
using System.Text.Json;

namespace Core;

/// <summary>
/// What the saves are scrambled with. Without it all is lost, so it is kept twice: in the preferences, and beside the saves.
/// </summary>
static class SaveKey
{
    const string Preference = "EncodingPrefsKey", SpareFile = "SaveData/key";

    /// <summary>Where the two differ, the one counts that reads more of `saves`.</summary>
    public static byte[] Find(SafeFolder folder, PreferencesProvider preferences, IEnumerable<string> saves)
    {
        var spare = folder.Read(SpareFile, data => Guid.Parse(data).ToString());
        var kept = preferences.Read(Preference, "") is { Length: > 0 } text ? text : null;
        var key = spare ?? kept ?? Guid.NewGuid().ToString();
        if (kept != null && kept != key)
        {
            var files = saves.Select(name => folder.Read(name, data => data)).OfType<byte[]>().ToList();
            if (files.Count(file => Reads(kept, file)) > files.Count(file => Reads(key, file))) key = kept;
        }
        preferences.Write(Preference, key);
        preferences.Save();
        var bytes = Encoding.UTF8.GetBytes(key);
        if (spare != key) folder.Write((SpareFile, bytes));
        return bytes;
    }

    static bool Reads(string key, byte[] file)
    {
        try { JsonDocument.Parse(SaveFile.Unpack(file, Encoding.UTF8.GetBytes(key))).Dispose(); }
        catch (Exception e) when (e is JsonException or InvalidDataException) { return false; }
        return true;
    }
}

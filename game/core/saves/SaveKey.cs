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
        var fileKey = folder.Read(SpareFile, data => Guid.Parse(data).ToString());
        var preferenceKey = preferences.Read(Preference, "") is { Length: > 0 } text ? text : null;
        var key = fileKey ?? preferenceKey ?? Guid.NewGuid().ToString();
        if (preferenceKey != null && preferenceKey != key)
        {
            var files = saves.Select(name => folder.Read(name, data => data)).OfType<byte[]>().ToList();
            if (files.Count(file => CanRead(preferenceKey, file)) > files.Count(file => CanRead(key, file))) key = preferenceKey;
        }
        preferences.Write(Preference, key);
        preferences.Save();
        var bytes = Encoding.UTF8.GetBytes(key);
        if (fileKey != key) folder.Write((SpareFile, bytes));
        return bytes;
    }

    static bool CanRead(string key, byte[] file)
    {
        try { JsonDocument.Parse(SaveFile.Unpack(file, Encoding.UTF8.GetBytes(key))).Dispose(); }
        catch (Exception e) when (e is JsonException or InvalidDataException) { return false; }
        return true;
    }
}

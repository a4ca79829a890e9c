using Newtonsoft.Json;

namespace Core;

// What the server's copy needs of the local files.
partial class LocalSaveProvider
{
    const string SaveTimeKey = "LastServerSaveTime", SetAsideFolder = "SaveData.replaced";

    static readonly string counterName = typeof(SavesCounterState).FullName!;

    /// <summary>When a server last accepted an upload.</summary>
    public DateTime LastSaveTime
    {
        get => preferences.Read(SaveTimeKey, default(DateTime));
        set => preferences.Write(SaveTimeKey, value);
    }

    /// <summary>In UTC; null when nothing was ever saved.</summary>
    public DateTime? LastWriteTime =>
        new DirectoryInfo(Path.Combine(folders.Player, "SaveData")) is { Exists: true } saves ? saves.LastWriteTimeUtc : null;

    /// <summary>True if any state is saved. The file of the key says nothing about that: it is always there.</summary>
    public bool SaveExist() => StateNames.All.Any(SaveExist);
    public bool SaveExist(string typeName) => BytesOf(FileOf(typeName)) != null || BytesOf(LegacyFileOf(typeName)) != null;

    /// <summary>The number of the last save. It can be read before the account is open. Null when it cannot be told.</summary>
    public long? ReadSaveNumber() => ReadCounter()?.SavesIterator;

    /// <summary>The counter of the last save. It can be read before the account is open.</summary>
    public SavesCounterState? ReadCounter() => Load(counterName, ReadCounter);

    /// <summary>Writes all of these states or none. Done when they are on the disk; false when it refused.</summary>
    public Task<bool> SaveAsync(IEnumerable<KeyValuePair<string, string>> states)
    {
        folder.Write(states.Select(state => Scrambled(state.Key, state.Value)).ToList());
        return folder.Written;
    }

    /// <summary>Removes the files of these states, once a copy of them lies in a folder beside the saves.</summary>
    public bool ClearSaves(IReadOnlyList<string> typeNames)
    {
        if (!SetAside(typeNames)) return false;
        foreach (var name in typeNames)
        {
            folder.Delete(FileOf(name));
            folder.Delete(LegacyFileOf(name));
        }
        return true;
    }

    /// <summary>Makes these the player's states, and no others. Only before the account is opened; what was here is set aside.</summary>
    public bool Replace(Dictionary<string, string> states)
    {
        // The count never falls, or another server's older copy would seem to be the later one.
        var downloaded = states.TryGetValue(counterName, out var text) ? ReadCounter(text) : new();
        if (ReadSaveNumber() is { } local && local > downloaded.SavesIterator)
        {
            downloaded.SavesIterator = local;
            states[counterName] = JsonConvert.SerializeObject(downloaded);
        }
        return SetAside([.. states.Keys]) && SaveAsync(states).Result
            && ClearSaves([.. StateNames.All.Except(states.Keys).Where(SaveExist)]);
    }

    bool SetAside(IReadOnlyList<string> typeNames)
    {
        var copies =
            from file in typeNames.SelectMany(name => new[] { FileOf(name), LegacyFileOf(name) })
            let bytes = BytesOf(file)
            where bytes != null
            select ($"{SetAsideFolder}/{Path.GetFileName(file)}", bytes);
        folder.Write(copies.ToList());
        return folder.Written.Result;
    }

    byte[]? BytesOf(string file) => folder.Read(file, bytes => bytes);

    static SavesCounterState ReadCounter(string text) =>
        JsonConvert.DeserializeObject<SavesCounterState>(text) is { SetBacks: { } all } counter
            && all.TrueForAll(one => one is { Before: not null }) ? counter : throw new InvalidDataException("it lacks a value");
}

namespace Meta.ItemProgression;

/// <summary>
/// Which kinds of weapons are new to the player, and which have been looked at. It is saved on this machine, not in the account.
/// </summary>
public sealed class SimpleWeaponProgressionNotificationHelper(PreferencesProvider preferences)
{
    const string NewKey = "NewWeapons", SeenKey = "SeenWeapons";

    readonly HashSet<string> fresh = preferences.Read<HashSet<string>>(NewKey, []), seen = preferences.Read<HashSet<string>>(SeenKey, []);

    public bool HasNewWeapons() => fresh.Count > 0;
    public bool WeaponIsNew(string id) => fresh.Contains(id);
    public bool WeaponIsSeen(string id) => seen.Contains(id);

    public void OnNewWeaponAdded(string id) => SaveIfChanged(fresh.Add(id));
    public void OnWeaponSeen(string id) => SaveIfChanged(fresh.Remove(id) | seen.Add(id));
    public bool RemoveSeenWeapon(string id) => SaveIfChanged(seen.Remove(id));

    bool SaveIfChanged(bool changed)
    {
        if (!changed) return false;
        preferences.Write(NewKey, fresh);
        preferences.Write(SeenKey, seen);
        preferences.Save();
        return true;
    }
}

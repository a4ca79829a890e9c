using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>The player is whoever has this machine. The name follows from the id, and tells nothing about it.</summary>
public sealed class ByDeviceIdProvider : IIdProvider
{
    const string Key = "DeviceId";

    readonly PreferencesProvider preferences;
    readonly string id;

    public ByDeviceIdProvider(PreferencesProvider preferences)
    {
        this.preferences = preferences;
        id = preferences.Read(Key, "") is { Length: > 0 } kept ? kept : Guid.NewGuid().ToString("N");
        Keep(id);
    }

    public bool Initialized => true;

    public Task<bool> Initialize() => Task.FromResult(true);
    public void SwitchToDeviceId() { }

    /// <summary>For the next start.</summary>
    internal void Keep(string id) => preferences.Write(Key, id);

    public (string Id, string NickName) GetIdAndNickName() =>
        (id, "Courier-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 4));
}

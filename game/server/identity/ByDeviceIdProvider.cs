using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// The player is whoever has this machine, or at a host the one whose recovery code was taken there. The name follows from the id, and
/// tells nothing about it.
/// </summary>
public sealed class ByDeviceIdProvider : IIdProvider
{
    const string Key = "DeviceId";

    readonly PreferencesProvider preferences;
    readonly ServerLink link;
    string id;

    public ByDeviceIdProvider(PreferencesProvider preferences, ServerLink link)
    {
        (this.preferences, this.link) = (preferences, link);
        MachineId = preferences.Read(Key, "") is { Length: > 0 } kept ? kept : Guid.NewGuid().ToString("N");
        preferences.Write(Key, MachineId);
        id = preferences.Read(link.KeyOf(Key), MachineId);
    }

    /// <summary>The same at each server.</summary>
    public string MachineId { get; }

    public bool Initialized => true;

    public Task<bool> Initialize() => Task.FromResult(true);
    public void SwitchToDeviceId() { }

    /// <summary>From the next start at this server on.</summary>
    internal void Keep(string id) => preferences.Write(link.KeyOf(Key), id);

    /// <summary>The host knows this id with another proof, as it had another name then: here he is somebody new, at once.</summary>
    internal void Renew() => Keep(id = Guid.NewGuid().ToString("N"));

    public (string Id, string NickName) GetIdAndNickName() =>
        (id, "Courier-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 4));
}

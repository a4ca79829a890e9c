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

    readonly ServerLink link;
    string id;

    public ByDeviceIdProvider(PreferencesProvider preferences, ServerLink link)
    {
        this.link = link;
        MachineId = preferences.Read(Key, "") is { Length: > 0 } kept ? kept : Guid.NewGuid().ToString("N");
        preferences.Write(Key, MachineId);
        id = link.Kept(Key, MachineId);
    }

    /// <summary>The same at each server.</summary>
    public string MachineId { get; }

    public bool Initialized => true;

    public Task<bool> Initialize() => Task.FromResult(true);
    public void SwitchToDeviceId() { }

    /// <summary>From the next start at this server on.</summary>
    internal void Keep(string id) => link.Keep(Key, id);

    public async Task<T> AsSomebodyNew<T>(Func<Task<T>> signIn)
    {
        string known = id;
        id = Guid.NewGuid().ToString("N");
        try
        {
            var answer = await signIn();
            Keep(id);
            return answer;
        }
        catch
        {
            id = known;         // whatever refused both may yet let the first one in
            throw;
        }
    }

    public (string Id, string NickName) GetIdAndNickName() =>
        (id, "Courier-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 4));
}

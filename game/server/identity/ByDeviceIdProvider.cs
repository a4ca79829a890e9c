using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// Knows the player by the id of this installation, unless another id was saved for the host, for example from a recovery code. The
/// nickname is made from the id, but reveals nothing of it.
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
        id = link.ReadStored(Key, MachineId);
    }

    /// <summary>The same at each server.</summary>
    public string MachineId { get; }

    public bool Initialized => true;

    public Task<bool> Initialize() => Task.FromResult(true);
    public void SwitchToDeviceId() { }

    /// <summary>Saves the id for this server. The game uses it from its next start.</summary>
    internal void Store(string id) => link.Store(Key, id);

    public async Task<T> AsSomebodyNew<T>(Func<Task<T>> signIn)
    {
        string previousId = id;
        id = Guid.NewGuid().ToString("N");
        try
        {
            var answer = await signIn();
            Store(id);
            return answer;
        }
        catch
        {
            id = previousId;         // the new id was refused, too, so the known one may still be accepted later
            throw;
        }
    }

    public (string Id, string NickName) GetIdAndNickName() =>
        (id, "Courier-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 4));
}

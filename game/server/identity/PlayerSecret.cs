using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>What proves the player's id. Each host gets another proof, so that none can pose as him at the next.</summary>
public sealed class PlayerSecret
{
    const string Key = "PlayerSecret";

    readonly SafeFolder folder;
    readonly byte[] secret;
    bool isOnDisk;

    public PlayerSecret(PreferencesProvider preferences, SafeFolder folder)
    {
        var kept = preferences.Read(Key, "");
        (this.folder, isOnDisk) = (folder, kept.Length > 0);
        if (!isOnDisk)
        {
            preferences.Write(Key, kept = RandomNumberGenerator.GetHexString(64, lowercase: true));
            preferences.Save();
        }
        secret = Encoding.UTF8.GetBytes(kept);
    }

    /// <summary>`host` null: the server within the game.</summary>
    public string For(string id, Uri? host)
    {
        // An id that was bound to a secret which then got lost would be locked out for good.
        if (!(isOnDisk = isOnDisk || folder.Written.Result)) throw new IOException("the player's secret could not be saved");
        string hostName = host is { IsLoopback: false } ? host.IdnHost : "";
        return Convert.ToHexStringLower(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(id + hostName)));
    }
}

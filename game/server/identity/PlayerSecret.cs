using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>What proves the player's id. Each host gets another proof, so that none can pose as him at the next.</summary>
public sealed class PlayerSecret
{
    const string Key = "PlayerSecret";

    readonly PreferencesProvider preferences;
    readonly SafeFolder folder;
    bool isOnDisk;

    public PlayerSecret(PreferencesProvider preferences, SafeFolder folder)
    {
        this.preferences = preferences;
        this.folder = folder;
        Text = preferences.Read(Key, "");
        isOnDisk = Text.Length > 0;
        if (isOnDisk) return;
        Text = RandomNumberGenerator.GetHexString(64, lowercase: true);
        Keep(Text);
        preferences.Save();
    }

    /// <summary>No server ever gets to see it.</summary>
    internal string Text { get; }

    /// <summary>For the next start.</summary>
    internal void Keep(string text) => preferences.Write(Key, text);

    /// <summary>`host` null: the server within the game.</summary>
    public string For(string id, Uri? host)
    {
        // An id that was bound to a secret which then got lost would be locked out for good.
        if (!(isOnDisk = isOnDisk || folder.Written.Result)) throw new IOException("the player's secret could not be saved");
        string hostName = host is { IsLoopback: false } ? host.IdnHost : "";
        return Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Text), Encoding.UTF8.GetBytes(id + hostName)));
    }
}

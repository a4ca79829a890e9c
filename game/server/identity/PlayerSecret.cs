using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>What proves the player's id. Each host gets another proof, so that no host can pose as the player at another one.</summary>
public sealed class PlayerSecret
{
    const string Key = "PlayerSecret", MadeForKey = "PlayerSecretMadeFor";

    readonly SafeFolder folder;
    readonly ServerLink link;
    bool isOnDisk;

    public PlayerSecret(PreferencesProvider preferences, SafeFolder folder, ServerLink link)
    {
        this.folder = folder;
        this.link = link;
        Text = link.ReadStored(Key, preferences.Read(Key, ""));
        MadeFor = link.ReadStored(MadeForKey, NameOf(link.Host));
        isOnDisk = Text.Length > 0;
        if (isOnDisk) return;
        Text = RandomNumberGenerator.GetHexString(64, lowercase: true);
        preferences.Write(Key, Text);
        preferences.Save();
    }

    /// <summary>No server ever gets to see it.</summary>
    internal string Text { get; }

    /// <summary>The host's name in its proof: the one that it had when it first met the player. It may have others.</summary>
    internal string MadeFor { get; }

    /// <summary>Saves both for this server, for use from the next start on. `madeFor` null: the name that the host has here.</summary>
    internal void Store(string text, string? madeFor)
    {
        link.Store(Key, text);
        link.Store(MadeForKey, madeFor ?? NameOf(link.Host));
    }

    /// <summary>`host` null: the server within the game.</summary>
    public string For(string id, Uri? host)
    {
        // An id that was bound to a secret which then got lost would be locked out for good.
        if (!(isOnDisk = isOnDisk || folder.Written.Result)) throw new IOException("the player's secret could not be saved");
        string hostName = host == link.Host ? MadeFor : NameOf(host);
        return Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Text), Encoding.UTF8.GetBytes(id + hostName)));
    }

    static string NameOf(Uri? host) => host is { IsLoopback: false } ? host.IdnHost : "";
}

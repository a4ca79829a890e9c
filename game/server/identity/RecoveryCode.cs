using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// Id, secret and the host's name in one line. Whoever has it is this player: it is never logged or shown, and goes by the clipboard. Under
/// another name, too, the host gets the proof that it knows; so would a false host, and that could then pose as him at the true one.
/// </summary>
public sealed partial class RecoveryCode(ByDeviceIdProvider device, PlayerSecret secret, PreferencesProvider preferences)
{
    /// <summary>The code of whoever played here before another one was taken.</summary>
    const string ReplacedKey = "ReplacedRecoveryCode";

    public string Text => $"{device.GetIdAndNickName().Id}-{secret.Text}@{secret.MadeFor}";

    /// <summary>From the next start on, this installation is the player with that code, at this server. False for what is none.</summary>
    public bool Take(string text)
    {
        if (Form().Match(text.Trim()) is not { Success: true } code) return false;
        preferences.Write(ReplacedKey, Text);
        device.Keep(code.Groups["id"].Value);
        secret.Keep(code.Groups["secret"].Value, code.Groups["host"] is { Success: true } host ? host.Value : null);
        preferences.Save();
        return true;
    }

    [GeneratedRegex("^(?<id>[0-9a-f]{32})-(?<secret>[0-9a-f]{64})(@(?<host>[^\\s@]{0,253}))?$")]
    private static partial Regex Form();
}

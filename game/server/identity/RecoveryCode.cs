using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// The player's id and secret, and the host's name, in one line. Whoever has it can sign in as the player: it is never logged or shown,
/// only copied. The proof of the id is made for the host's name in the code, whatever address is called. So a player who enters the code
/// at a false host gives it the proof for the true one, where it can then pose as him.
/// </summary>
public sealed partial class RecoveryCode(ByDeviceIdProvider device, PlayerSecret secret, PreferencesProvider preferences)
{
    /// <summary>The code of the player who was here before another code was taken.</summary>
    const string ReplacedKey = "ReplacedRecoveryCode";

    public string Text => $"{device.GetIdAndNickName().Id}-{secret.Text}@{secret.MadeFor}";

    /// <summary>Saves the code for this server: from the next start, its owner plays here. False if it is no code.</summary>
    public bool Take(string text)
    {
        if (CodePattern().Match(text.Trim()) is not { Success: true } code) return false;
        preferences.Write(ReplacedKey, Text);
        device.Store(code.Groups["id"].Value);
        secret.Store(code.Groups["secret"].Value, code.Groups["host"] is { Success: true } host ? host.Value : null);
        preferences.Save();
        return true;
    }

    [GeneratedRegex("^(?<id>[0-9a-f]{32})-(?<secret>[0-9a-f]{64})(@(?<host>[^\\s@]{0,253}))?$")]
    private static partial Regex CodePattern();
}

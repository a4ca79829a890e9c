using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// The player's id and secret, and the host's name, in one line. Whoever has it can sign in as the player: it is never logged or shown,
/// only copied. It works under any name of the host, and so also at a false host, which could then pose as the player at the true one.
/// </summary>
public sealed partial class RecoveryCode(ByDeviceIdProvider device, PlayerSecret secret, PreferencesProvider preferences)
{
    /// <summary>The code of the player who was here before another code was taken.</summary>
    const string ReplacedKey = "ReplacedRecoveryCode";

    public string Text => $"{device.GetIdAndNickName().Id}-{secret.Text}@{secret.MadeFor}";

    /// <summary>From the next start with this server on, the owner of that code plays here. False if it is no code.</summary>
    public bool Take(string text)
    {
        if (CodePattern().Match(text.Trim()) is not { Success: true } code) return false;
        preferences.Write(ReplacedKey, Text);
        device.Keep(code.Groups["id"].Value);
        secret.Keep(code.Groups["secret"].Value, code.Groups["host"] is { Success: true } host ? host.Value : null);
        preferences.Save();
        return true;
    }

    [GeneratedRegex("^(?<id>[0-9a-f]{32})-(?<secret>[0-9a-f]{64})(@(?<host>[^\\s@]{0,253}))?$")]
    private static partial Regex CodePattern();
}

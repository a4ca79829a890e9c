using System.Globalization;

/// <summary>All that the game can be started with.</summary>
public static class GameOptions
{
    const double Century = 100 * 365 * 24;

    public static readonly StartOption[] All =
    [
        new("player", "FOLDER", "keeps saves, preferences and logs there"),
        new("server", "URL", "shares boards, mail and chat with all on that host: https, or http on this machine",
            Server.ServerLink.IsAcceptable),
        new("link", "ADDRESS", "hands the game a link that was followed"),
        new("seed", "NUMBER", "lets chance play each scene the same way again", IsWhole),
        new("clock", "HOURS", "lets the game's clock run ahead, or behind", IsHours),
        new(Meta.SeasonEvent.SeasonEventModule.NoFestivals, null, "no festival is held, whatever the date"),
        new("store", "HOW", "lets the toy till Cancel, Fail, Hang or DeliverLate", IsStoreBehaviour),
        new("dev", null, "offers the testers' console on F1; a published game ignores it"),
        new("help", null, "shows this list"),
    ];

    static bool IsWhole(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out _);
    static bool IsStoreBehaviour(string word) =>
        Enum.GetNames<Purchasing.StoreBehaviour>().Contains(word, StringComparer.OrdinalIgnoreCase);
    static bool IsHours(string word) => double.TryParse(word, CultureInfo.InvariantCulture, out double hours) && Math.Abs(hours) < Century;
}

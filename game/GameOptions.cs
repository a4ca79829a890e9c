/*
 * Lists the start options as a table: each entry has a name, the word shown for its value (null if
 * it takes none), a help text and, for some, a check on the value. The checks are plain predicates
 * that say only whether a word is acceptable and hand back no parsed value.
 */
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
        new("link", "ADDRESS", "starts the game as if this link had been followed"),
        new("seed", "NUMBER", "gives each scene the same random numbers each time", IsWhole),
        new("clock", "HOURS", "moves the game's clock ahead by so many hours; -3 moves it back", IsHours),
        new(Meta.SeasonEvent.SeasonEventModule.NoFestivals, null, "holds no festivals, whatever the date"),
        new("store", "HOW", "makes the play-money store Cancel, Fail, Hang or DeliverLate", IsStoreBehaviour),
        new("dev", null, "puts the testers' console on F1; a published game ignores this"),
        new("help", null, "shows this list"),
    ];

    static bool IsWhole(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out _);
    /// <summary>
    /// Compares with the names alone, in any case, so "cancel" passes but a number such as "1" does
    /// not, though Enum.TryParse would take it.
    /// </summary>
    static bool IsStoreBehaviour(string word) =>
        Enum.GetNames<Purchasing.StoreBehaviour>().Contains(word, StringComparer.OrdinalIgnoreCase);
    /// <summary>
    /// The bound is 876000 hours either way, exclusive. It also turns away NaN and infinity, which
    /// parse as doubles.
    /// </summary>
    static bool IsHours(string word) => double.TryParse(word, CultureInfo.InvariantCulture, out double hours) && Math.Abs(hours) < Century;
}

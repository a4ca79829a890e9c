/*
 * Tells whether a key is a reserved word, ignoring case and surrounding spaces; the whole key must
 * match, so "Count " is reserved and "counter" is not.
 */
namespace Services.GameStats;

/// <summary>Words that the platform refuses as keys, because its query language uses them. Those in `Suspected` are guesses.</summary>
public static class GameStatsReservedWords
{
    public static readonly IReadOnlyList<string> Confirmed = ["where", "from", "and", "or", "true", "false", "count"];

    public static readonly IReadOnlyList<string> Suspected =
    [
        "select", "insert", "update", "delete", "group", "order", "by", "having", "join", "inner", "outer", "left", "right", "on", "as",
        "is", "not", "null", "in", "like", "between", "limit", "offset", "distinct", "union", "all", "any", "exists", "case", "when",
        "then", "else", "end", "sum", "avg", "min", "max", "asc", "desc",
    ];

    /// <summary>
    /// Must stay below both lists: static fields are initialized in textual order, and above them
    /// it would spread lists that are still null.
    /// </summary>
    public static readonly IReadOnlySet<string> All = new HashSet<string>([.. Confirmed, .. Suspected], StringComparer.OrdinalIgnoreCase);

    public static bool IsReserved(string? key) => key != null && All.Contains(key.Trim());
    public static bool IsConfirmedReserved(string? key) => key != null && Confirmed.Contains(key.Trim(), StringComparer.OrdinalIgnoreCase);
}

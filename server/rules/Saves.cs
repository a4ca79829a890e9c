/*
 * Keeps a player's newest upload in the saves table and serves uploads and downloads of it through
 * the CallTable. An upload is checked first, then the stored row is copied to the replaced table
 * if it may hold progress that the new one lacks, and only then is it overwritten. This order
 * matters, because the copy is taken from the very row that the overwriting removes. The states
 * travel as one packed blob in the row.
 */
using IronwakeServer.DB.Data;
using States = System.Collections.Generic.List<System.Collections.Generic.KeyValuePair<string, string>>;

namespace IronwakeServer;

/// <summary>
/// A copy of each player's save. The game's own save is the truth, so every upload replaces the copy; but if progress may be lost by that,
/// the replaced copy is kept aside.
/// </summary>
sealed class Saves(Database db, Func<DateTime> now)
{
    const int MostStates = 500, KeptWhenReplaced = 3;

    public void Bind(CallTable calls)
    {
        calls.On(Calls.Save, a => a.Id, (me, a) => Save(me, a.States, a.Source, a.Number));
        calls.On(Calls.Load, a => a.Id, (me, _) => Of(me.PublicId) is { } states
            ? new() { Success = true, States = states } : new StatesResponse());
    }

    public States? Of(string? player) =>
        db.Rows("SELECT states FROM saves WHERE player = @1", row => Wire.Unpack<States>((byte[])row[0]), player).FirstOrDefault();

    /// <summary>Adds what is known of his last save.</summary>
    public AccountInfoResult Describe(AccountInfoResult account)
    {
        // A player without a save yields no row, and the default tuple then sets number 0, a null
        // source and the default date.
        var last = db.Rows("SELECT number, source, time FROM saves WHERE player = @1",
            row => (Number: row.GetInt64(0), Source: row.GetString(1), Time: Database.Utc(row.GetInt64(2))), account.EncryptedId);
        (account.LastSaveNumber, account.LastSaveSource, account.LastSaveDate) = last.FirstOrDefault();
        return account;
    }

    bool Save(PlayerData me, States? states, string? source, long number)
    {
        Refusal.Unless(source?.Length is > 0 and <= 400, "source");
        Refusal.Unless(states?.Count is > 0 and <= MostStates && states.TrueForAll(IsSound), "states");
        Refusal.Unless(states.DistinctBy(state => state.Key).Count() == states.Count, "states");
        KeepAside(me, source, number);
        db.Run("REPLACE INTO saves VALUES(@1, @2, @3, @4, @5)", me.PublicId, number, source, now().Ticks, Wire.Pack(states));
        return true;
    }

    /// <summary>
    /// Copies the stored row if the new number is not higher or the source differs. With 7 stored,
    /// 8 from the same source keeps no copy, 7 keeps one, and 3 also sets wiped, since only then is
    /// the stored number greater.
    /// </summary>
    void KeepAside(PlayerData me, string source, long number)
    {
        if (db.Run("INSERT INTO replaced SELECT * FROM saves WHERE player = @1 AND (number >= @2 OR source != @3)",
            me.PublicId, number, source) == 0)
            return;
        db.Run("UPDATE players SET wiped = 1 WHERE open = @1 AND (SELECT number FROM saves WHERE player = @1) > @2", me.PublicId, number);
        // The highest rowids are the latest copies, so the player's older ones beyond three go.
        db.Run(
            "DELETE FROM replaced WHERE player = @1 AND rowid NOT IN "
            + "(SELECT rowid FROM replaced WHERE player = @1 ORDER BY rowid DESC LIMIT @2)",
            me.PublicId, KeptWhenReplaced);
    }

    static bool IsSound(KeyValuePair<string, string> state) =>
        state is { Value: not null, Key.Length: > 0 and <= 200 }
            && state.Key.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '.' or '_');
}

using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>The answers to claims of gifts, by the claim's token. A game that lost the answer asks again, and gets the same.</summary>
sealed class Answers(Database db)
{
    const int LongestToken = 64, KeptForAPlayer = 50;
    const string FindSql = "SELECT answer FROM answers WHERE player = @1 AND kind = @2 AND token = @3";
    const string ForgetSql = """
        DELETE FROM answers
        WHERE player = @1 AND rowid NOT IN (SELECT rowid FROM answers WHERE player = @1 ORDER BY rowid DESC LIMIT @2)
        """;

    /// <summary>`token` null: an early version of the game, which cannot ask again.</summary>
    public TResult Once<TResult>(PlayerData me, string kind, string? token, Func<TResult> rule)
    {
        if (token == null) return rule();
        Refusal.Unless(token.Length is > 0 and <= LongestToken, "token");
        var known = db.Rows(FindSql, row => (byte[])row[0], me.PublicId, kind, token);
        if (known is [var bytes]) return Wire.Unpack<TResult>(bytes);

        var answer = rule();
        db.Run("INSERT INTO answers VALUES(@1, @2, @3, @4)", me.PublicId, kind, token, Wire.Pack(answer));
        db.Run(ForgetSql, me.PublicId, KeptForAPlayer);
        return answer;
    }
}

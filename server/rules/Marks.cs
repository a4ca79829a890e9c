using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>Marks what a player can do only once, and for good. The names of the kinds lie in the database: never change them.</summary>
sealed class Marks(Database db)
{
    public const string Claimed = "claimed", Deleted = "deleted",
        Code = "code", Like = "like", Dislike = "dislike", PreviousVersion = "version";

    /// <summary>False when he had done so before.</summary>
    public bool Set(string kind, string what, PlayerData me) =>
        db.Run("INSERT OR IGNORE INTO marks VALUES(@1, @2, @3)", kind, what, me.PublicId) > 0;

    public bool Has(string kind, string? what, PlayerData me) =>
        db.Number("SELECT 1 FROM marks WHERE kind = @1 AND what = @2 AND player = @3", kind, what, me.PublicId) > 0;

    public int Count(string kind, string? what) => (int)db.Number("SELECT count(*) FROM marks WHERE kind = @1 AND what = @2", kind, what);
}

/*
 * Ties a secret to a player's row and decides who may call. SignIn finds the row by the secret's
 * hash or lets Register make one, then notes the game's version; Caller is the stricter way in for
 * other calls, and refuses both unknown secrets and banned players. Find reads the row afresh each
 * time, so a PlayerData is a snapshot that later updates don't change.
 */
using System.Security.Cryptography;
using System.Text;
using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>Finds players by secret. The first sign-in binds a secret to an id, one to one; of the secret only the hash is kept.</summary>
sealed class Players(Database db, Marks marks, ServerContent content, Func<DateTime> now)
{
    /// <summary>The player who calls. A banned player is refused: he can only sign in, which tells him that he is banned.</summary>
    public PlayerData Caller(string? secret)
    {
        var me = Find(secret) ?? throw Refusal.Of(StatusCode.Unauthenticated, "unknown secret");
        return IsBanned(me) ? throw Refusal.Of(StatusCode.PermissionDenied, "banned") : me;
    }

    public AccountInfoResult SignIn(string? secret, string? id, string? name, string? version)
    {
        // Kept apart from `me`, because IsNewUser must tell whether the row was there before
        // Register. A secret of a wrong length already throws here, before anything is written.
        var known = Find(secret);
        Refusal.Unless(id?.Length is > 0 and <= 128, "id");
        var me = known?.RequireId(id) ?? Register(secret, id, name);
        NoteVersion(me, Refusal.Cleaned(version));
        return new()
        {
            Result = true,
            IsNewUser = known == null,
            NickName = me.NickName,
            Avatar = me.Avatar,
            EncryptedId = me.PublicId,
            IsBanned = IsBanned(me),
        };
    }

    bool IsBanned(PlayerData me) => content.Barred.Banned.Contains(me.PublicId);

    PlayerData Register(string? secret, string id, string? name)
    {
        // If the row clashes with one that exists, such as an id bound to another secret, IGNORE
        // inserts nothing. Find then has no row for this secret, and the sign-in is refused
        // instead of taking over the account.
        db.Run("INSERT OR IGNORE INTO players(id, secret, open, made, name) VALUES(@1, @2, @3, @4, @5)",
            id, Hash(secret), RandomNumberGenerator.GetHexString(16, lowercase: true), now().Ticks, Refusal.Cleaned(name));
        return Find(secret) ?? throw Refusal.Of(StatusCode.Unauthenticated, Wire.WrongSecret);
    }

    void NoteVersion(PlayerData me, string? version)
    {
        if (version == me.LastVersion) return;
        // `me` still holds the old version, which becomes a mark before the column is overwritten:
        // going from 1.0 to 1.1 marks 1.0. A new account has none to mark.
        if (me.LastVersion != null) marks.Set(Marks.PreviousVersion, me.LastVersion, me);
        db.Run("UPDATE players SET version = @2 WHERE id = @1", me.UserId, version);
    }

    /// <summary>
    /// The indexes below follow the order of the columns in the SELECT, so change both together.
    /// </summary>
    PlayerData? Find(string? secret) => db.Rows(
        "SELECT id, name, version, open, made, avatar, frame, cheater, spoke FROM players WHERE secret = @1",
        row => new PlayerData(row.GetString(0), row[1] as string, row[2] as string)
        {
            PublicId = row.GetString(3),
            Made = Database.Utc(row.GetInt64(4)),
            Avatar = row[5] as string,
            Frame = row[6] as string,
            IsCheater = row.GetBoolean(7),
            LastSpoke = Database.Utc(row.GetInt64(8)),
        },
        Hash(secret)).FirstOrDefault();

    /// <summary>
    /// Equal secrets give equal hashes, which lets Find look a player up by the hash. A null secret
    /// fails the length pattern and is refused.
    /// </summary>
    static byte[] Hash(string? secret) => secret?.Length is >= 32 and <= 128
        ? SHA256.HashData(Encoding.UTF8.GetBytes(secret))
        : throw Refusal.Of(StatusCode.Unauthenticated, "no secret");
}

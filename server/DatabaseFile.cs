using Microsoft.Data.Sqlite;

namespace IronwakeServer;

/// <summary>Opens the server's file: makes its tables, and sets a damaged one aside.</summary>
static class DatabaseFile
{
    const int Corrupt = 11, NotADatabase = 26;

    /// <summary>A larger file is not read through at each start; its damage shows as failed calls.</summary>
    const long MostBytesChecked = 64 << 20;

    // `open` is a player's public id, by which all other tables know him. Times are ticks, in UTC.
    // `room` is no longer used: each language once had a chat of its own.
    const string Schema = """
        BEGIN;
        CREATE TABLE players(id TEXT PRIMARY KEY, secret BLOB UNIQUE, open TEXT NOT NULL UNIQUE, made INT, name TEXT, avatar TEXT,
            frame TEXT, version TEXT, wiped INT DEFAULT 0, cheater INT DEFAULT 0, spoke INT DEFAULT 0);
        CREATE TABLE saves(player TEXT PRIMARY KEY, number INT, source TEXT, time INT, states BLOB);
        CREATE TABLE replaced(player TEXT, number INT, source TEXT, time INT, states BLOB);
        CREATE INDEX replaced_by ON replaced(player);
        CREATE TABLE groups(id INTEGER PRIMARY KEY, guid TEXT, version INT, type TEXT, ends INT, size INT);
        CREATE INDEX groups_by ON groups(version, ends);
        CREATE TABLE members(player TEXT, grp INT, points INT DEFAULT 0, reached INT, hidden INT, claimed INT DEFAULT 0,
            PRIMARY KEY(player, grp)) WITHOUT ROWID;
        CREATE INDEX ranks ON members(grp, points DESC, reached, hidden);
        CREATE TABLE marks(kind TEXT, what TEXT, player TEXT, PRIMARY KEY(kind, what, player)) WITHOUT ROWID;
        CREATE TABLE chat(id INTEGER PRIMARY KEY, room TEXT, message BLOB);
        PRAGMA user_version = 1;
        COMMIT
        """;

    /// <summary>This table came later, and is added to files that lack it.</summary>
    const string AnswersSchema =
        "CREATE TABLE IF NOT EXISTS answers(player TEXT, kind TEXT, token TEXT, answer BLOB, PRIMARY KEY(player, kind, token))";

    public static SqliteConnection Open(string file, Action<Exception> log)
    {
        try { return Connect(file); }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NotADatabase)
        {
            string aside = file + ".damaged";
            for (int n = 2; File.Exists(aside); n++) aside = $"{file}.damaged{n}";
            foreach (var ending in new[] { "-wal", "-shm", "" }.Where(ending => File.Exists(file + ending)))
                File.Move(file + ending, aside + ending, overwrite: true);
            log(new InvalidDataException($"{file} was damaged, and is kept as {Path.GetFileName(aside)}", e));
            return Connect(file);
        }
    }

    static SqliteConnection Connect(string file)
    {
        var connection = new SqliteConnection($"Data Source=\"{file.Replace("\"", "\"\"")}\";Pooling=False");
        try
        {
            bool checks = new FileInfo(file) is { Exists: true, Length: <= MostBytesChecked };
            connection.Open();
            if (checks && Ask("PRAGMA quick_check(1)") is string and not "ok" and var damage)
                throw new SqliteException($"{damage}", Corrupt);
            Ask("PRAGMA journal_mode = WAL");
            Ask("PRAGMA synchronous = FULL");
            if (Ask("PRAGMA user_version") is 0L) Ask(Schema);
            Ask(AnswersSchema);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }

        object? Ask(string sql)
        {
            using var command = new SqliteCommand(sql, connection);
            return command.ExecuteScalar();
        }
    }
}

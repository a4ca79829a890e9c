namespace IronwakeServer;

/// <summary>The whole server: bytes in, bytes out. It knows nothing of sockets, and may be called from any thread.</summary>
public sealed class GameServer : IDisposable
{
    public const string FileName = "server.db", TimePath = "/api/datetime";

    readonly Database db;
    readonly CallTable calls;
    readonly ChatRoom chat;

    /// <summary>`onReport` is told which players others report, by the ids that barred.json takes.</summary>
    public GameServer(string file, ServerContent content, Func<DateTime> now, Action<Exception> log, Action<string>? onReport = null)
    {
        db = new(file, log);
        var marks = new Marks(db);
        var players = new Players(db, marks, content, now);
        var saves = new Saves(db, now);
        calls = new(players);
        chat = new(db, players, content, now);

        calls.OnAnyCaller(Calls.GetUtcTime, (_, _) => now());
        calls.OnAnyCaller(Calls.GetUserInfo, (secret, a) => saves.Describe(players.SignIn(secret, a.Id, a.NickName, a.Version)));
        saves.Bind(calls);
        new Profiles(db, marks, saves, content, onReport).Bind(calls);
        new Gifts(marks, new Answers(db), content, now).Bind(calls);
        new Boards(db, content, now).Bind(calls);
    }

    public IEnumerable<Method<byte[], byte[]>> Methods => calls.Methods;

    /// <summary>The answer to a request for TimePath.</summary>
    public static string TimeText(DateTime now) => $"\"{now:o}\"";

    /// <summary>Done when what the call wrote is on the disk.</summary>
    public Task<byte[]> Answer(string path, Metadata? headers, byte[] request)
    {
        var callHeaders = new CallHeaders(SecretIn(headers), headers?.GetValue(Wire.StandingHeader), headers?.GetValue(Wire.ClaimHeader));
        return db.Do(() => calls.Answer(path, callHeaders, request));
    }

    /// <summary>`inline`: code that awaits a frame continues on the server's own thread, and so must do next to nothing.</summary>
    public Task<ChatConnection> Connect(Metadata? headers, bool inline = false) => chat.Connect(SecretIn(headers), inline);

    public void Dispose() => db.Dispose();

    static string? SecretIn(Metadata? headers) => headers?.GetValue(Wire.SecretHeader);
}

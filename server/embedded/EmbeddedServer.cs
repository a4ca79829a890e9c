using System.Net;

namespace IronwakeServer;

/// <summary>The server of a player who has named no other: no port, no second process, and its file among his saves.</summary>
public sealed class EmbeddedServer : IEmbeddedServer
{
    readonly string contentFolder;
    readonly ServerContent content;
    readonly Lazy<GameServer> server;
    readonly List<Exception> untold = [];
    Func<DateTime> clock = () => TimeProvider.System.GetUtcNow().UtcDateTime;
    Func<bool> hurried = () => false;
    Action<Exception>? log;

    /// <summary>Opens nothing before Prepare or the first call. `gameContent`: the folder that has the server's within it.</summary>
    public EmbeddedServer(string playerFolder, string gameContent)
    {
        contentFolder = Path.Combine(gameContent, "server");
        content = new(contentFolder, withTownsfolk: true, Report);
        server = new(
            () => new(Path.Combine(Directory.CreateDirectory(playerFolder).FullName, GameServer.FileName), content, () => clock(), Report));
        Invoker = new EmbeddedInvoker(server, () => AlwaysAtOnce || hurried());
        Files = new FileHandler(this);
    }

    /// <summary>Every call returns only with its answer: a game on a stepped clock would not wait for another thread.</summary>
    public bool AlwaysAtOnce { get; init; }

    public CallInvoker Invoker { get; }
    public HttpMessageHandler Files { get; }

    /// <summary>Opens its file on another thread, while the game's window opens.</summary>
    public EmbeddedServer Prepare()
    {
        Task.Run(() => server.Value);       // what fails here fails again at the first call, and is told then
        return this;
    }

    public void Join(Func<DateTime> clock, Func<bool> hurried, Action<Exception> log)
    {
        this.clock = clock;
        this.hurried = hurried;
        lock (untold)
        {
            this.log = log;
            untold.ForEach(log);
            untold.Clear();
        }
    }

    public IEnumerable<(string File, string Fault)> Audit(KnownToGame game) => ContentAudit.Run(contentFolder, game);

    public void Dispose()
    {
        if (server.IsValueCreated) server.Value.Dispose();
    }

    void Report(Exception fault)
    {
        lock (untold) (log ?? untold.Add)(fault);
    }

    sealed class FileHandler(EmbeddedServer owner) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken token) =>
            Task.FromResult(Answer(Uri.UnescapeDataString(request.RequestUri!.AbsolutePath)));

        // Whole in memory: a stream would take the game several frames to read.
        HttpResponseMessage Answer(string path)
        {
            if (path == GameServer.TimePath) return new() { Content = new StringContent(GameServer.TimeText(owner.clock())) };
            string folder = owner.content.Files, file = Path.GetFullPath(Path.Join(folder, path.Replace("\0", "")));
            bool offered = file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal) && File.Exists(file);
            return offered ? new() { Content = new ByteArrayContent(File.ReadAllBytes(file)) } : new(HttpStatusCode.NotFound);
        }
    }
}

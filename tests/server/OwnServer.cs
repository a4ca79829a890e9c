using Grpc.Core;
using IronwakeServer;
using Moments;

namespace Tests.Server;

/// <summary>An embedded server without a game: its clock stands until it is turned, and its content is a copy that may be edited.</summary>
sealed class OwnServer : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;

    public OwnServer(params (string Name, string Text)[] edits)
    {
        Folders.Copy(Path.Combine(AppContext.BaseDirectory, "content", "server"), Path.Combine(folder, "server"));
        foreach (var (name, text) in edits) Edit(name, text);
        Start();
    }

    /// <summary>A Monday, on which the periodical board begins a round.</summary>
    public DateTime Now { get; set; } = new(2030, 1, 7, 0, 0, 0, DateTimeKind.Utc);
    public List<Exception> Faults { get; } = [];
    public EmbeddedServer Embedded { get; private set; } = null!;
    public CallInvoker Invoker => Embedded.Invoker;
    public string File => Path.Combine(folder, GameServer.FileName);

    public void Edit(string name, string text) => System.IO.File.WriteAllText(Path.Combine(folder, "server", name), text);
    public Task<Caller> SignIn(string name = "Somebody") => Caller.SignIn(Invoker, name);

    public void Restart(Action? between = null)
    {
        Embedded.Dispose();
        between?.Invoke();
        Start();
    }

    public void Dispose()
    {
        Embedded.Dispose();
        Directory.Delete(folder, true);
        Assert.Empty(Faults);
    }

    public static async Task Refused(StatusCode status, Task call) =>
        Assert.Equal(status, (await Assert.ThrowsAsync<RpcException>(() => call)).StatusCode);

    void Start()
    {
        Embedded = new(folder, folder);
        Embedded.Join(() => Now, () => false, Faults.Add);
    }
}

using System.Diagnostics;
using Grpc.Core;
using Grpc.Net.Client;

namespace Moments;

/// <summary>A real host on a free port of this machine, with data and a copy of the shipped content in a folder of its own.</summary>
public sealed class HostProcess : IDisposable
{
#if DEBUG
    const string Configuration = "Debug";
#else
    const string Configuration = "Release";
#endif

    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;
    readonly string program;
    GrpcChannel channel = null!;

    /// <summary>The one that was built with the tests.</summary>
    public HostProcess() : this(Path.Combine(RealGame.Project("host"), "bin", Configuration, "net10.0")) { }

    internal HostProcess(string built)
    {
        program = Path.Combine(built, "IronwakeHost.dll");
        Folders.Copy(Path.Combine(AppContext.BaseDirectory, "content", "server"), Content);
        Start();
    }

    public string Url { get; private set; } = "http://127.0.0.1:0";
    public string Content => Path.Combine(folder, "content");
    public string Data => Path.Combine(folder, "data");
    public Process Process { get; private set; } = null!;
    public CallInvoker Invoker => channel.CreateCallInvoker();

    /// <summary>Again, after Kill: on the same port and data.</summary>
    public void Start()
    {
        string[] words = [program, "--urls", Url, "--data", Data, "--content", Content, "--Logging:LogLevel:Default=None"];
        Process = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        Url = Process.StandardOutput.ReadLine()?.Split(' ')[^1] ?? throw new InvalidOperationException("the host did not start");
        channel = GrpcChannel.ForAddress(
            Url, new() { HttpHandler = new SocketsHttpHandler { UseProxy = false, EnableMultipleHttp2Connections = true } });
        try
        {
            // Its first calls are slow, and a game's have a deadline.
            Caller.SignIn(Invoker).Result.Save(1, "{}").Wait();
        }
        catch
        {
            Kill();             // nobody else could: there is no HostProcess yet
            throw;
        }
    }

    public void Kill()
    {
        Process.Kill();
        Process.WaitForExit();
        channel.Dispose();
    }

    public void Dispose()
    {
        Kill();
        Directory.Delete(folder, true);
    }
}

public static class Folders
{
    public static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}

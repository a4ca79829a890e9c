using System.Net;
using System.Net.NetworkInformation;
using System.Threading;
using Grpc.Core;
using Grpc.Net.Client;
using IronwakeServerShared.Services;

namespace Server;

/// <summary>The way to this run's server: a host that was named, else the one within the game, or none at all.</summary>
public sealed class ServerLink : IServerFiles, IDisposable
{
    const string TermsKey = "PrivacyPolicyAccept";

    readonly PreferencesProvider preferences;
    readonly IEmbeddedServer? embedded;
    readonly HttpClient? http;
    GrpcChannel? channel;
    volatile bool reachable = true;
    bool agreed;

    public ServerLink(
        ServerConfig config, StartOptions options, BuildMode build,
        PreferencesProvider preferences, ITimeProvider time, Scenes scenes, MainLoop loop,
        IEmbeddedServer? embedded = null)
    {
        (this.preferences, this.embedded) = (preferences, embedded);
        if (!config.UseServer(build)) return;
        if (options.Get("server", config.ServerUrl ?? "") is { Length: > 0 } address)
        {
            try { http = Connect(address); }
            catch (Exception e) { loop.Log.Error(this, e); }
            agreed = TermsAccepted;
        }
        else if (embedded != null)
        {
            // While the game starts, waiting for an answer is quicker than drawing a frame without it.
            embedded.Join(time.GetTime, () => scenes.Scene is StartScene, OnGameThread(loop));
            Invoker = embedded.Invoker;
            http = new(embedded.Files) { BaseAddress = new("http://embedded/") };
            agreed = true;
        }
    }

    /// <summary>Null without a server.</summary>
    public CallInvoker? Invoker { get; private set; }

    /// <summary>Null unless the server is another process.</summary>
    public Uri? Host { get; private set; }

    /// <summary>Noted with everything that waits to be sent, so that no other server gets it. Empty for the game's own server.</summary>
    public string HostName => Host?.Authority ?? "";

    /// <summary>There is a server and a network to it; and if it is a host, the player has agreed to send data there.</summary>
    public bool IsOpen => agreed && reachable && Invoker != null;

    public HttpClient Http => IsOpen ? http! : throw new EngineWebRequestException("there is no server", 0);

    /// <summary>The terms name the host, so the player has to accept them anew for each host.</summary>
    public bool TermsAccepted => preferences.Exists(KeyOf(TermsKey));

    /// <summary>Nothing is sent in the clear, except within this machine; and a password in an address would end up in the log.</summary>
    public static bool IsAcceptable(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri)
            && uri is { UserInfo: "" } and ({ Scheme: "https" } or { Scheme: "http", IsLoopback: true });

    /// <summary>Makes the name of a preference, or of an entry in a state, that holds for this server only.</summary>
    public string KeyOf(string key) => Host == null ? key : $"{key}@{Host.Authority}";

    /// <summary>Reads what Store has written. Earlier versions wrote it under a key with the host's port.</summary>
    public string ReadStored(string key, string fallback) => preferences.Read(KeyAtAnyPort(key), preferences.Read(KeyOf(key), fallback));

    /// <summary>Stores a part of the player's identity for this host, without the port, which may change.</summary>
    public void Store(string key, string value) => preferences.Write(KeyAtAnyPort(key), value);

    public void AcceptTerms()
    {
        preferences.Write(TermsKey, 1);
        preferences.Write(KeyOf(TermsKey), 1);
        preferences.Save();
        agreed = true;
    }

    public void Dispose()
    {
        agreed = false;
        if (Host != null) Disconnect();
        http?.Dispose();
        embedded?.Dispose();
    }

    // A method of its own, so that a game without a host never loads the libraries for one.
    HttpClient Connect(string address)
    {
        if (!IsAcceptable(address)) throw new ArgumentException("the server's address must be https, or this machine's");
        var host = new Uri(address);
        // By default a host that came back would be missed for up to two minutes.
        channel = GrpcChannel.ForAddress(
            host, new() { HttpHandler = Handler(), DisposeHttpClient = true, MaxReconnectBackoff = TimeSpan.FromSeconds(3) });
        Host = host;
        Invoker = channel.CreateCallInvoker();
        if (!host.IsLoopback)
        {
            reachable = NetworkInterface.GetIsNetworkAvailable();
            NetworkChange.NetworkAvailabilityChanged += OnNetworkChanged;
        }
        return new(Handler())
        {
            BaseAddress = host,
            DefaultRequestVersion = HttpVersion.Version20,
            DefaultVersionPolicy = HttpVersionPolicy.RequestVersionExact,
            Timeout = TimeSpan.FromSeconds(5),
            MaxResponseContentBufferSize = 1 << 20,
        };

        // One handler for each client: the channel changes how its handler connects, and plain requests would then fail on it.
        SocketsHttpHandler Handler() => new()
        {
            AllowAutoRedirect = false,
            UseProxy = !host.IsLoopback,
            KeepAlivePingDelay = TimeSpan.FromSeconds(20),
            KeepAlivePingTimeout = TimeSpan.FromSeconds(10),
        };
    }

    string KeyAtAnyPort(string key) => $"{key}@{Host?.Host}";

    void Disconnect()
    {
        if (!Host!.IsLoopback) NetworkChange.NetworkAvailabilityChanged -= OnNetworkChanged;
        channel!.Dispose();
    }

    void OnNetworkChanged(object? sender, NetworkAvailabilityEventArgs change) => reachable = change.IsAvailable;

    static Action<Exception> OnGameThread(MainLoop loop)
    {
        SynchronizationContext thread = null!;
        loop.Do(() => thread = SynchronizationContext.Current!);
        return fault => thread.Post(_ => loop.Log.Error("the game's own server", fault), null);
    }
}

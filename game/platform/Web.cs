namespace Platform;

/// <summary>Small documents from the web.</summary>
public interface IWeb
{
    /// <summary>Throws EngineWebRequestException. A relative address leads to a file of the game's own server.</summary>
    Task<string> Get(string address);
}

/// <summary>The way to the files of the game's own server.</summary>
public interface IServerFiles
{
    HttpClient Http { get; }
}

/// <summary>Addresses outside of the game's server must be https, except on this machine.</summary>
sealed class Web(Lazy<IReadOnlyList<IServerFiles>> servers) : IWeb, IDisposable
{
    static readonly TimeSpan timeout = TimeSpan.FromSeconds(5);

    HttpClient? otherHosts;

    public async Task<string> Get(string address)
    {
        var client = ClientFor(address);
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Version = client.DefaultRequestVersion;
        request.VersionPolicy = client.DefaultVersionPolicy;
        return await request.AsTask(client);
    }

    public void Dispose() => otherHosts?.Dispose();

    HttpClient ClientFor(string address)
    {
        if (!address.Contains("//", StringComparison.Ordinal))
            return servers.Value is [var server] ? server.Http : throw new EngineWebRequestException("there is no server", 0);
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == "https" || uri is { Scheme: "http", IsLoopback: true }))
            return otherHosts ??= new() { Timeout = timeout, MaxResponseContentBufferSize = 1 << 20 };
        throw new EngineWebRequestException("the address is not https", 0);
    }
}

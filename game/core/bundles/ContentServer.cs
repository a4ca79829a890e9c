using System.Threading;

namespace Core.Bundles;

/// <summary>Where bundles and manifests come from: the game's own server, or the file server that the settings name.</summary>
public sealed class ContentServer(BundlesConfig config, IServerFiles gameServer) : IDisposable
{
    /// <summary>A download fails if nothing comes for so long, also in the middle of a file.</summary>
    static readonly TimeSpan idleTimeout = TimeSpan.FromSeconds(15);

    HttpClient? cdnClient;

    HttpClient Client => config.cdnUrl == "" ? gameServer.Http : cdnClient ??= new();

    /// <summary>
    /// Runs on other threads, and so does `progress`, which gets the number of bytes so far. More than `mostBytes` is a failure.
    /// </summary>
    public async Task Download(string url, Stream destination, long mostBytes, Action<long> progress, CancellationToken token)
    {
        var client = Client;
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(token);
        timeout.CancelAfter(idleTimeout);
        using var response = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, timeout.Token).ConfigureAwait(false);
        using var body = response.EnsureSuccessStatusCode().Content.ReadAsStream(timeout.Token);
        var buffer = new byte[1 << 16];
        for (long loaded = 0; await body.ReadAsync(buffer, timeout.Token).ConfigureAwait(false) is > 0 and var count;)
        {
            if ((loaded += count) > mostBytes) throw new InvalidDataException("the file is larger than it should be");
            destination.Write(buffer, 0, count);
            progress(loaded);
            timeout.CancelAfter(idleTimeout);
        }
    }

    public void Dispose() => cdnClient?.Dispose();
}

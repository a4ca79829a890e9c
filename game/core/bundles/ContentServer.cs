using System.Threading;

namespace Core.Bundles;

/// <summary>Where bundles and manifests come from: the game's own server, or the file server that the settings name.</summary>
public sealed class ContentServer(BundlesConfig config, IServerFiles own) : IDisposable
{
    /// <summary>A download fails if nothing comes for so long, also in the middle of a file.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(15);

    HttpClient? other;

    HttpClient Client => config.cdnUrl == "" ? own.Http : other ??= new();

    /// <summary>
    /// Runs on other threads, and so does `progress`, which gets the number of bytes so far. More than `mostBytes` is a failure.
    /// </summary>
    public async Task Download(string url, Stream into, long mostBytes, Action<long> progress, CancellationToken token)
    {
        var client = Client;
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(token);
        silence.CancelAfter(patience);
        using var response = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, silence.Token).ConfigureAwait(false);
        using var body = response.EnsureSuccessStatusCode().Content.ReadAsStream(silence.Token);
        var buffer = new byte[1 << 16];
        for (long loaded = 0; await body.ReadAsync(buffer, silence.Token).ConfigureAwait(false) is > 0 and var count;)
        {
            if ((loaded += count) > mostBytes) throw new InvalidDataException("the file is larger than it should be");
            into.Write(buffer, 0, count);
            progress(loaded);
            silence.CancelAfter(patience);
        }
    }

    public void Dispose() => other?.Dispose();
}

using System.Threading;
using Grpc.Core;
using IronwakeServerShared.Services;
using Newtonsoft.Json;

namespace Server;

/// <summary>
/// Every call to the game's server goes through here. Most of those that fail or cannot be made give an empty result, and are neither kept
/// for later nor tried again. This file is the frame around all calls.
/// </summary>
public sealed partial class ServerManager(
    ServerConfig config, ServerLink link, IIdProvider identity,
    IConnectionSourceProvider source, PlayerSecret secret, LocalSaveProvider files,
    DownloadCheck downloads, ITimeProvider time, Scope application, Log log)
{
    /// <summary>The calls that are on their way and allow no second one of their kind meanwhile.</summary>
    readonly HashSet<object> inFlight = [];
    Task signingInAgain = Task.CompletedTask;

    /// <summary>This run has a server, whether or not it answers.</summary>
    public bool IsUsed => link.Invoker != null;
    public bool Supported => identity.Supported;
    public bool Available => identity.Initialized && identity.Supported && link.IsOpen;

    /// <summary>The player is signed in.</summary>
    public bool InitDone { get; private set; }

    /// <summary>The player is signed in, and the server can be reached. Nearly every call and its button depend on that.</summary>
    public bool IsOnline => Available && InitDone;

    /// <summary>Never to be shown or logged.</summary>
    public string UserId => identity.GetIdAndNickName().Id;

    string NickName => identity.GetIdAndNickName().NickName;

    readonly record struct Answer<T>(bool Arrived, T? Value);

    /// <summary>Makes the call if the player is signed in, with a deadline. A failure is logged.</summary>
    async Task<Answer<TResult>> Try<TArgs, TResult>(
        Call<TArgs, TResult> call, TArgs args, CancellationToken token, Metadata.Entry? header = null)
    {
        if (!IsOnline) return default;
        try { return new(true, await Send(call, args, config.SaveTimeout, token, header)); }
        catch (Exception e)
        {
            Report(e, token);
            return default;
        }
    }

    /// <summary>The same for a call that is refused while another of its kind is on its way.</summary>
    async Task<Answer<TResult>> TryExclusively<TArgs, TResult>(
        Call<TArgs, TResult> call, TArgs args, CancellationToken token, Metadata.Entry? header = null)
    {
        if (!inFlight.Add(call)) return default;
        try { return await Try(call, args, token, header); }
        finally { inFlight.Remove(call); }
    }

    Task<TResult> Send<TArgs, TResult>(
        Call<TArgs, TResult> call, TArgs args, SerializedTime? deadline, CancellationToken token, Metadata.Entry? header = null)
    {
        var headers = Headers();
        if (header != null) headers.Add(header);
        return Send(link.Invoker ?? throw new InvalidOperationException("there is no server"), call, args, headers, deadline, token);
    }

    /// <summary>Touches nothing of the game's, so any thread may call it.</summary>
    static Task<TResult> Send<TArgs, TResult>(
        CallInvoker invoker, Call<TArgs, TResult> call, TArgs args, Metadata headers, SerializedTime? deadline, CancellationToken token)
    {
        // The transport compares the deadline with the machine's clock. The embedded server ignores both deadline and token.
        DateTime? until = deadline is { } span ? System.TimeProvider.System.GetUtcNow().UtcDateTime.AddSeconds(span.Seconds) : null;
        var timeout = deadline == null ? Timeout.InfiniteTimeSpan : TimeSpan.FromSeconds(deadline.Value.Seconds + 1);
        return invoker.Ask(call, args, new(headers, until, token)).WaitAsync(timeout, token);
    }

    Metadata Headers() => [new(Wire.VersionHeader, config.Version), SecretHeader()];
    Metadata.Entry SecretHeader() => new(Wire.SecretHeader, secret.For(UserId, link.Host));

    void Report(Exception fault, CancellationToken token)
    {
        if (token.IsCancellationRequested) return;
        if (fault is RpcException { StatusCode: StatusCode.Unimplemented }) log.Warn($"The host is older than the game: {fault.Message}");
        else log.Error(nameof(ServerManager), fault);
        // A host may have come back with another database, where the player has to sign in again.
        if (!IsRefusal(fault) || IsRefused || !signingInAgain.IsCompleted) return;
        var timeout = new CancellationTokenSource(TimeSpan.FromSeconds(config.SaveTimeout.Seconds));
        signingInAgain = Init(timeout.Token);
    }

    static bool IsRefusal(Exception fault) => fault is RpcException { StatusCode: StatusCode.Unauthenticated };

    /// <summary>Writes the answer, if one came, into the log.</summary>
    T? LogAnswer<T>(Answer<T> answer)
    {
        const int MostLetters = 2000;
        if (answer.Arrived && JsonConvert.SerializeObject(answer.Value) is var text) log.Info(text[..Math.Min(text.Length, MostLetters)]);
        return answer.Value;
    }
}

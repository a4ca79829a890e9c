/*
 * Lets a gRPC client call a GameServer in its own process, with no socket between them. A unary
 * call goes to Answer and a duplex call to Connect, whose connection Pipe presents as both the
 * request writer and the response reader. Calls, the connecting and sent messages pass through
 * Settled, which waits for them to finish when atOnce says so. The Lazy server is made by the
 * first call at the latest.
 */
namespace IronwakeServer;

/// <summary>Hands the contract's calls, whose messages are all bytes, straight to the server.</summary>
sealed class EmbeddedInvoker(Lazy<GameServer> server, Func<bool> atOnce) : CallInvoker
{
    public override AsyncUnaryCall<TResponse> AsyncUnaryCall<TRequest, TResponse>(
        Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request)
    {
        // The casts by way of object hold only while TRequest and TResponse are byte[]; another
        // type would fail at run time.
        var answer = Settled(server.Value.Answer(method.FullName, options.Headers, (byte[])(object)request));
        // The status is a fixed default, so a refusal reaches the caller only as the exception in
        // the answer.
        return new((Task<TResponse>)(object)answer, Task.FromResult(Metadata.Empty), () => default, () => [], () => { });
    }

    public override AsyncDuplexStreamingCall<TRequest, TResponse> AsyncDuplexStreamingCall<TRequest, TResponse>(
        Method<TRequest, TResponse> method, string? host, CallOptions options)
    {
        // A refused connection does not throw here: the failure stays in the task and comes out of
        // Opened, which stands for the response headers.
        var pipe = new Pipe(this, Settled(server.Value.Connect(options.Headers, inline: true)));
        return new((IClientStreamWriter<TRequest>)(object)pipe, (IAsyncStreamReader<TResponse>)(object)pipe,
            pipe.Opened(), () => default, () => [], () => _ = pipe.CompleteAsync());
    }

    public override TResponse BlockingUnaryCall<TRequest, TResponse>(
        Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request) => throw new NotSupportedException();

    public override AsyncServerStreamingCall<TResponse> AsyncServerStreamingCall<TRequest, TResponse>(
        Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request) => throw new NotSupportedException();

    public override AsyncClientStreamingCall<TRequest, TResponse> AsyncClientStreamingCall<TRequest, TResponse>(
        Method<TRequest, TResponse> method, string? host, CallOptions options) => throw new NotSupportedException();

    /// <summary>
    /// Must not wait on the server's own thread: that thread completes the answers, and would wait
    /// for itself.
    /// </summary>
    T Settled<T>(T task) where T : Task
    {
        if (atOnce()) Task.WaitAny(task);       // unlike Wait, it does not throw
        return task;
    }

    /// <summary>Both directions of the chat. It is read and written only after it has opened.</summary>
    sealed class Pipe(EmbeddedInvoker owner, Task<ChatConnection> connection) : IClientStreamWriter<byte[]>, IAsyncStreamReader<byte[]>
    {
        public WriteOptions? WriteOptions { get; set; }
        public byte[] Current { get; private set; } = [];

        public async Task<Metadata> Opened()
        {
            await connection.ConfigureAwait(false);
            return [];
        }

        public Task WriteAsync(byte[] message) => owner.Settled(connection.Result.Receive(message));

        /// <summary>
        /// This ends both directions: frames already queued can still be read, then MoveNext
        /// returns false.
        /// </summary>
        public async Task CompleteAsync() => (await connection.ConfigureAwait(false)).Dispose();

        public async Task<bool> MoveNext(CancellationToken token)
        {
            if (await connection.Result.Next(token).ConfigureAwait(false) is not { } next) return false;
            Current = next;
            return true;
        }
    }
}

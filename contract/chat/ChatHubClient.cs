namespace IronwakeServerShared.Services.Chat;

/// <summary>The client's end of the chat. Every await continues in the context that connected, so it needs no locks.</summary>
public sealed class ChatHubClient : ChatHubCaller
{
    /// <summary>After so many frames in a row, other work gets its turn: a flood must not hold up the game's thread.</summary>
    const int FramesAtOnce = 64;

    /// <summary>
    /// After this time without an answer, a call ends the connection: a proxy may keep the stream of a host that has gone.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    readonly AsyncDuplexStreamingCall<byte[], byte[]> stream;
    readonly IChatHubReceiver receiver;
    readonly Dictionary<int, TaskCompletionSource<HubFrame>> waiting = [];
    readonly SemaphoreSlim writing = new(1);        // a stream takes one write at a time
    readonly Task reading;
    int calls;
    bool ended;

    ChatHubClient(AsyncDuplexStreamingCall<byte[], byte[]> stream, IChatHubReceiver receiver)
    {
        (this.stream, this.receiver) = (stream, receiver);
        reading = Read();
    }

    /// <summary>A refusal doesn't always throw here: the connection may also open, and end at once.</summary>
    public static async Task<ChatHubClient> Connect(CallInvoker invoker, CallOptions options, IChatHubReceiver receiver)
    {
        var stream = invoker.AsyncDuplexStreamingCall(Calls.ConnectChat, null, options);
        try { await stream.ResponseHeadersAsync.WaitAsync(patience); }
        catch
        {
            stream.Dispose();
            throw;
        }
        return new(stream, receiver);
    }

    /// <summary>The same methods, but they end as soon as the call is sent, and return only defaults.</summary>
    public IChatHub FireAndForget() => new FireAndForgetClient(this);

    public override Task WaitForDisconnect() => reading;
    public override void Dispose() => stream.Dispose();

    protected override async Task<TResult> Ask<TArgs, TResult>(HubCall<TArgs, TResult> call, TArgs args)
    {
        int number = ++calls;
        var answer = waiting[number] = new();
        using var late = new Timer(_ => Dispose(), null, patience, Timeout.InfiniteTimeSpan);
        await Write(new(number, call.Id, StatusCode.OK, Wire.Pack(args)));
        var frame = await answer.Task;
        return frame.Status == StatusCode.OK
            ? Wire.Unpack<TResult>(frame.Value)
            : throw new RpcException(new(frame.Status, Wire.Unpack<string>(frame.Value)));
    }

    async Task Write(HubFrame frame)
    {
        if (ended) throw Ended();
        await writing.WaitAsync();
        try { await stream.RequestStream.WriteAsync(frame.Pack()); }
        finally { writing.Release(); }
    }

    async Task Read()
    {
        try
        {
            for (int read = 1; await stream.ResponseStream.MoveNext(CancellationToken.None); read++)
            {
                Route(HubFrame.Unpack(stream.ResponseStream.Current));
                if (read % FramesAtOnce == 0) await Task.Yield();
            }
        }
        catch (Exception e) when (e is RpcException or MessagePackSerializationException
            or OperationCanceledException or ObjectDisposedException)
        {
            // A broken stream, or one that talks nonsense, has ended like any other.
        }
        finally
        {
            ended = true;
            foreach (var answer in waiting.Values.ToArray()) answer.SetException(Ended());
        }
    }

    void Route(HubFrame frame)
    {
        if (waiting.Remove(frame.Call, out var answer)) answer.SetResult(frame);
        else if (frame.Call == HubFrame.Unanswered && frame.Method == HubCalls.OnSendMessage.Id)
            receiver.OnSendMessage(Wire.Unpack<ChatMessage>(frame.Value));
    }

    static RpcException Ended() => new(new(StatusCode.Unavailable, "the chat has ended"));

    sealed class FireAndForgetClient(ChatHubClient parent) : ChatHubCaller
    {
        public override Task WaitForDisconnect() => throw new NotSupportedException();
        public override void Dispose() => throw new NotSupportedException();

        protected override async Task<TResult> Ask<TArgs, TResult>(HubCall<TArgs, TResult> call, TArgs args)
        {
            await parent.Write(new(HubFrame.Unanswered, call.Id, StatusCode.OK, Wire.Pack(args)));
            return default!;
        }
    }
}

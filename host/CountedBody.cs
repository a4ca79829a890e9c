using System.IO.Pipelines;
using Grpc.Core;
using IronwakeServerShared.Services;
using Microsoft.AspNetCore.Http.Features;

namespace IronwakeServer;

/// <summary>What all calls of one connection make the host keep in memory.</summary>
sealed class ConnectionLoad
{
    /// <summary>A hundred saves of a usual size on their way at once, or eight of the largest.</summary>
    const long MostBytes = 8 * Wire.MostBytes;

    long bytes;

    public bool IsTooMuch => Interlocked.Read(ref bytes) > MostBytes;

    public void Add(long count) => Interlocked.Add(ref bytes, count);
}

/// <summary>
/// A call's body that counts what gRPC keeps of it in memory. gRPC keeps the beginning of a message until its end has come, which a
/// stranger may never send. So these bytes count against the connection until the call is over.
/// </summary>
sealed class CountedBody(PipeReader body, ConnectionLoad load) : PipeReader, IRequestBodyPipeFeature, IDisposable
{
    /// <summary>The longest that a call may take, other than the chat. Only a large save on a very slow line would need more.</summary>
    static readonly TimeSpan longest = TimeSpan.FromSeconds(20);

    /// <summary>Bytes in a second. A large file gets as much more time as a line of this speed needs for it.</summary>
    const int SlowestLine = 10_000;

    long peak;

    PipeReader IRequestBodyPipeFeature.Reader => this;

    public static async Task CountRequest(HttpContext context, RequestDelegate next)
    {
        using var body = new CountedBody(context.Request.BodyReader, context.Features.GetRequiredFeature<ConnectionLoad>());
        context.Features.Set<IRequestBodyPipeFeature>(body);
        if (context.Request.Path != Calls.ConnectChat.FullName) LimitTime(context);
        await next(context);
    }

    /// <summary>
    /// Ends a call that takes too long: a proxy may let strangers and players share one connection, which unfinished calls would block.
    /// </summary>
    public static void LimitTime(HttpContext context, long fileSize = 0) => context.Response.RegisterForDispose(
        new Timer(_ => context.Abort(), null, longest + TimeSpan.FromSeconds(fileSize / SlowestLine), Timeout.InfiniteTimeSpan));

    public void Dispose() => load.Add(-peak);

    public override async ValueTask<ReadResult> ReadAsync(CancellationToken token = default)
    {
        var read = await body.ReadAsync(token);
        Count(read.Buffer.Length);
        return read;
    }

    public override bool TryRead(out ReadResult read)
    {
        if (!body.TryRead(out read)) return false;
        Count(read.Buffer.Length);
        return true;
    }

    public override void AdvanceTo(SequencePosition consumed) => body.AdvanceTo(consumed);
    public override void AdvanceTo(SequencePosition consumed, SequencePosition examined) => body.AdvanceTo(consumed, examined);
    public override void CancelPendingRead() => body.CancelPendingRead();
    public override void Complete(Exception? fault = null) => body.Complete(fault);

    void Count(long unread)
    {
        if (unread <= peak) return;
        load.Add(unread - peak);
        peak = unread;
        if (load.IsTooMuch) throw new RpcException(new(StatusCode.ResourceExhausted, "too many unfinished messages"));
    }
}

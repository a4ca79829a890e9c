using System.Threading.Channels;
using IronwakeServerShared.Services.Chat;

namespace IronwakeServer;

/// <summary>
/// The server's end of one connection to the chat. A player who does not read what is sent to him is cut off, so that he holds up nobody.
/// </summary>
public sealed class ChatConnection : IDisposable
{
    const int MostUnread = 256, MostUnreadBytes = 1 << 20;

    readonly Channel<byte[]> outgoing;
    readonly Func<ChatConnection, HubFrame, Task> handle;
    readonly CancellationTokenSource cutOff = new();
    volatile bool over;
    int unreadBytes;

    internal ChatConnection(bool inline, Func<ChatConnection, HubFrame, Task> handle)
    {
        outgoing = Channel.CreateBounded<byte[]>(new BoundedChannelOptions(MostUnread) { AllowSynchronousContinuations = inline });
        this.handle = handle;
    }

    public CancellationToken CutOffToken => cutOff.Token;
    internal bool IsOver => over;

    /// <summary>Fails if the message is no frame, which ends the stream.</summary>
    public async Task Receive(byte[] message) => await handle(this, HubFrame.Unpack(message)).ConfigureAwait(false);

    /// <summary>The next frame for the player; null when no more will come.</summary>
    public async ValueTask<byte[]?> Next(CancellationToken token)
    {
        if (!await outgoing.Reader.WaitToReadAsync(token).ConfigureAwait(false) || !outgoing.Reader.TryRead(out var frame)) return null;
        Interlocked.Add(ref unreadBytes, -frame.Length);
        return frame;
    }

    public void Dispose()
    {
        over = true;
        outgoing.Writer.TryComplete();
    }

    internal void Send(byte[] frame)
    {
        // The limit counts bytes, too, because a question of a few letters is answered with the whole history.
        if (over || Interlocked.Add(ref unreadBytes, frame.Length) <= MostUnreadBytes && outgoing.Writer.TryWrite(frame)) return;
        Dispose();
        _ = cutOff.CancelAsync();
    }
}

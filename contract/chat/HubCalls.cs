using System.Buffers;
using System.Runtime.CompilerServices;
using System.Text;

namespace IronwakeServerShared.Services.Chat;

/// <summary>One method of the chat. On the wire it is the FNV-1a hash of its name.</summary>
public sealed class HubCall<TArgs, TResult>([CallerMemberName] string name = "")
{
    public int Id { get; } = (int)Encoding.UTF8.GetBytes(name).Aggregate(2166136261, (hash, letter) => (hash ^ letter) * 16777619);
}

public static class HubCalls
{
    public static readonly HubCall<Nil, ClientChatSettings> GetSettings = new();
    public static readonly HubCall<int, List<ChatMessage>?> GetHistory = new();
    public static readonly HubCall<string, Nil> JoinAsync = new();
    public static readonly HubCall<(string Id, string? Locale), Nil> JoinAsyncByLanguage = new();
    public static readonly HubCall<Nil, bool> IsILocked = new();
    public static readonly HubCall<string?, Nil> SendMessageAsync = new();

    /// <summary>From the server to all in the room.</summary>
    public static readonly HubCall<ChatMessage, Nil> OnSendMessage = new();
}

/// <summary>
/// One message of the chat's stream, in either direction. With a status other than OK, the value is a text that says why.
/// </summary>
public readonly record struct HubFrame(int Call, int Method, StatusCode Status, ReadOnlyMemory<byte> Value)
{
    /// <summary>The `Call` of a frame that the server sends by itself, and of a call that wants no answer.</summary>
    public const int Unanswered = 0;

    public byte[] Pack()
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        writer.WriteArrayHeader(4);
        writer.Write(Call);
        writer.Write(Method);
        writer.Write((int)Status);
        writer.WriteRaw(Value.Span);
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }

    public static HubFrame Unpack(byte[] data)
    {
        var reader = new MessagePackReader(data);
        try
        {
            if (reader.ReadArrayHeader() == 4)
                return new(reader.ReadInt32(), reader.ReadInt32(), (StatusCode)reader.ReadInt32(), data.AsMemory((int)reader.Consumed));
        }
        catch (Exception e) when (e is MessagePackSerializationException or EndOfStreamException or OverflowException) { }
        throw new RpcException(new(StatusCode.InvalidArgument, "no frame"));
    }
}

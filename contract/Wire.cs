using MessagePack.Resolvers;

namespace IronwakeServerShared.Services;

/// <summary>Packs and unpacks the records. Its code is generated when this project is compiled.</summary>
[GeneratedMessagePackResolver]
partial class MyResolver;

/// <summary>What game and server say to each other: MessagePack in gRPC messages.</summary>
public static class Wire
{
    /// <summary>The player's secret. The server knows who is calling by this header alone.</summary>
    public const string SecretHeader = "player-secret";
    public const string VersionHeader = "version";

    /// <summary>With it an increment counts only while its sender still has that Standing, so that it can be sent again safely.</summary>
    public const string StandingHeader = "if-standing";

    /// <summary>With it, a letter or a code can be claimed again and gets the same answer. A random text of up to 64 letters.</summary>
    public const string ClaimHeader = "claim-token";
    public const int MostBytes = 2 << 20;

    /// <summary>Sent with UNAUTHENTICATED when the id at a sign-in belongs to another secret. A proxy's refusal has another text.</summary>
    public const string WrongSecret = "wrong secret";

    // Never add a resolver that creates whatever types the bytes name: they may come from an attacker.
    static readonly MessagePackSerializerOptions options =
        new MessagePackSerializerOptions(CompositeResolver.Create(
            BuiltinResolver.Instance, MyResolver.Instance, DynamicGenericResolver.Instance, PrimitiveObjectResolver.Instance))
        .WithSecurity(MessagePackSecurity.UntrustedData);

    public static string Standing(Guid groupId, long points) => FormattableString.Invariant($"{groupId}:{points}");

    public static byte[] Pack<T>(T value) => MessagePackSerializer.Serialize(value, options);

    /// <summary>Throws a MessagePackSerializationException if the data is not exactly one T.</summary>
    public static T Unpack<T>(ReadOnlyMemory<byte> data)
    {
        var value = MessagePackSerializer.Deserialize<T>(data, options, out int read);
        return read == data.Length ? value : throw new MessagePackSerializationException("bytes are left over");
    }

    /// <summary>Unpacks the answer on any thread.</summary>
    public static async Task<TResult> Ask<TArgs, TResult>(
        this CallInvoker invoker, Call<TArgs, TResult> call, TArgs args, CallOptions callOptions)
    {
        using var running = invoker.AsyncUnaryCall(call.Method, null, callOptions, Pack(args));
        return Unpack<TResult>(await running.ResponseAsync.ConfigureAwait(false));
    }
}

using MessagePack.Resolvers;

namespace IronwakeServerShared.Services;

/// <summary>Knows the records; the compiler writes it.</summary>
[GeneratedMessagePackResolver]
partial class MyResolver;

/// <summary>What game and server say to each other: MessagePack in gRPC messages.</summary>
public static class Wire
{
    /// <summary>It alone tells the server who calls.</summary>
    public const string SecretHeader = "player-secret";
    public const string VersionHeader = "version";

    /// <summary>With it an increment counts only while its sender still has that Standing, so that it can be sent again safely.</summary>
    public const string StandingHeader = "if-standing";

    /// <summary>With it, a letter or a code can be claimed again and gets the same answer. A random text of up to 64 letters.</summary>
    public const string ClaimHeader = "claim-token";
    public const int MostBytes = 2 << 20;

    /// <summary>With UNAUTHENTICATED at a sign-in: the id is known, with another secret. A proxy's refusal says something else.</summary>
    public const string WrongSecret = "wrong secret";

    // Never a resolver that makes the types which the bytes name.
    static readonly MessagePackSerializerOptions options =
        new MessagePackSerializerOptions(CompositeResolver.Create(
            BuiltinResolver.Instance, MyResolver.Instance, DynamicGenericResolver.Instance, PrimitiveObjectResolver.Instance))
        .WithSecurity(MessagePackSecurity.UntrustedData);

    public static string Standing(Guid groupId, long points) => FormattableString.Invariant($"{groupId}:{points}");

    public static byte[] Pack<T>(T value) => MessagePackSerializer.Serialize(value, options);

    /// <summary>Anything but exactly one T is a MessagePackSerializationException.</summary>
    public static T Unpack<T>(ReadOnlyMemory<byte> data)
    {
        var value = MessagePackSerializer.Deserialize<T>(data, options, out int read);
        return read == data.Length ? value : throw new MessagePackSerializationException("bytes are left over");
    }

    /// <summary>Goes on on any thread.</summary>
    public static async Task<TResult> Ask<TArgs, TResult>(this CallInvoker invoker, Call<TArgs, TResult> call, TArgs args, CallOptions how)
    {
        using var running = invoker.AsyncUnaryCall(call.Method, null, how, Pack(args));
        return Unpack<TResult>(await running.ResponseAsync.ConfigureAwait(false));
    }
}

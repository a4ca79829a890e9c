/*
 * Registers a unary gRPC method for each entry of the server's table, which passes the raw request
 * to server.Answer, and a two-way stream for the chat. In a chat, the main loop hands incoming
 * messages to the player's line while Write sends out its frames, and both watch one joined token.
 */
using Grpc.AspNetCore.Server.Model;
using Grpc.Core;
using IronwakeServerShared.Services;

namespace IronwakeServer;

/// <summary>Offers the server's table of calls, and its chat, over gRPC.</summary>
sealed class GrpcDoors(GameServer server, IHostApplicationLifetime life) : IServiceMethodProvider<GrpcDoors>
{
    public void OnServiceMethodDiscovery(ServiceMethodProviderContext<GrpcDoors> context)
    {
        foreach (var method in server.Methods)
            context.AddUnaryMethod(method, [], (_, request, call) => server.Answer(method.FullName, call.RequestHeaders, request));
        context.AddDuplexStreamingMethod(Calls.ConnectChat, [], (_, from, to, call) => Chat(from, to, call));
    }

    async Task Chat(IAsyncStreamReader<byte[]> from, IServerStreamWriter<byte[]> to, ServerCallContext call)
    {
        using var line = await server.Connect(call.RequestHeaders);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(call.CancellationToken, line.Cut, life.ApplicationStopping);
        using var stuck = line.Cut.Register(call.GetHttpContext().Abort);       // or a write to a player who does not read never ends
        // Sent at once, so that the player need not wait for a first frame to see the call
        // accepted.
        await call.WriteResponseHeadersAsync([]);
        var writing = Write();
        try
        {
            await foreach (var message in from.ReadAllAsync(end.Token)) await line.Receive(message);
        }
        catch (Exception e) when (e is OperationCanceledException or IOException || line.Cut.IsCancellationRequested)
        {
            // The player has left, or was cut off.
        }
        finally
        {
            // If the player merely ends his own stream, `end` is not cancelled, so the line is
            // disposed before the wait for Write.
            line.Dispose();
            // Write must be over before `end` is disposed; its failure is dropped here.
            await writing.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }

        async Task Write()
        {
            while (await line.Next(end.Token) is { } frame) await to.WriteAsync(frame);
        }
    }
}

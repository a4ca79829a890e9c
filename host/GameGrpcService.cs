using Grpc.AspNetCore.Server.Model;
using Grpc.Core;
using IronwakeServerShared.Services;

namespace IronwakeServer;

/// <summary>Offers the server's table of calls, and its chat, over gRPC.</summary>
sealed class GameGrpcService(GameServer server, IHostApplicationLifetime life) : IServiceMethodProvider<GameGrpcService>
{
    public void OnServiceMethodDiscovery(ServiceMethodProviderContext<GameGrpcService> context)
    {
        foreach (var method in server.Methods)
            context.AddUnaryMethod(method, [], (_, request, call) => server.Answer(method.FullName, call.RequestHeaders, request));
        context.AddDuplexStreamingMethod(Calls.ConnectChat, [], (_, from, to, call) => Chat(from, to, call));
    }

    async Task Chat(IAsyncStreamReader<byte[]> from, IServerStreamWriter<byte[]> to, ServerCallContext call)
    {
        using var connection = await server.Connect(call.RequestHeaders);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(
            call.CancellationToken, connection.CutOffToken, life.ApplicationStopping);
        // Or a write to a player who does not read never ends.
        using var stuck = connection.CutOffToken.Register(call.GetHttpContext().Abort);
        await call.WriteResponseHeadersAsync([]);
        var writing = Write();
        try
        {
            await foreach (var message in from.ReadAllAsync(end.Token)) await connection.Receive(message);
        }
        catch (Exception e) when (e is OperationCanceledException or IOException || connection.CutOffToken.IsCancellationRequested)
        {
            // The player has left or was cut off, or the host is stopping.
        }
        finally
        {
            connection.Dispose();
            await writing.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }

        async Task Write()
        {
            while (await connection.Next(end.Token) is { } frame) await to.WriteAsync(frame);
        }
    }
}

using Grpc.AspNetCore.Server.Model;
using IronwakeServer;
using IronwakeServerShared.Services;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.FileProviders;

// The server for games that share one; they join it with --server URL. Its options, each with its default after the colon:
// --urls URL           where it listens: http://127.0.0.1:7101. Games take http from their own machine only.
// --data FOLDER        where it keeps server.db: ./data
// --content FOLDER     its boards, mail, codes, bans and files, which may be edited while it runs: those that it came with
var builder = WebApplication.CreateBuilder(new WebApplicationOptions { Args = args, ContentRootPath = AppContext.BaseDirectory });
var data = Directory.CreateDirectory(builder.Configuration["data"] ?? "data").FullName;
var contentFolder = Path.GetFullPath(builder.Configuration["content"] ?? Path.Combine(AppContext.BaseDirectory, "content", "server"));
if (!Directory.Exists(contentFolder))
{
    Console.Error.WriteLine($"there is no folder {contentFolder}");
    return 1;
}

var content = new ServerContent(contentFolder, withTownsfolk: false, Console.Error.WriteLine);
content.ReadAll();
using var server = new GameServer(Path.Combine(data, GameServer.FileName), content, Now, Console.Error.WriteLine, Console.WriteLine);

builder.Logging.SetMinimumLevel(LogLevel.Warning);
builder.WebHost.UseKestrelHttpsConfiguration().UseUrls(builder.Configuration["urls"] ?? "http://127.0.0.1:7101").ConfigureKestrel(kestrel =>
{
    kestrel.ConfigureEndpointDefaults(endpoint =>
    {
        endpoint.Protocols = HttpProtocols.Http2;
        endpoint.Use(next => connection =>
        {
            connection.Features.Set(new ConnectionLoad());
            return next(connection);
        });
    });
    kestrel.Limits.Http2.KeepAlivePingDelay = TimeSpan.FromSeconds(30);
});
builder.Services
    .Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(3))     // for calls that never end
    .AddSingleton(server)
    .AddSingleton<GameGrpcService>()
    .AddSingleton<IServiceMethodProvider<GameGrpcService>, GameGrpcService>()
    .AddGrpc(grpc => grpc.MaxReceiveMessageSize = Wire.MostBytes);

var app = builder.Build();
if (Directory.Exists(content.Files))
{
    app.UseStaticFiles(new StaticFileOptions
    {
        FileProvider = new PhysicalFileProvider(content.Files),
        ServeUnknownFileTypes = true,
        OnPrepareResponse = answer => CountedBody.LimitTime(answer.Context, answer.File.Length),
    });
}
app.Use(CountedBody.CountRequest);
app.UseRouting();       // after the files: gRPC claims every path of two parts
app.MapGet(GameServer.TimePath, () => GameServer.TimeText(Now()));
app.MapGrpcService<GameGrpcService>();
await app.StartAsync();
Console.WriteLine($"listening on {string.Join(' ', app.Urls)}");
Console.WriteLine($"letters, codes and boards are in {contentFolder}");
await app.WaitForShutdownAsync();
return 0;

static DateTime Now() => TimeProvider.System.GetUtcNow().UtcDateTime;

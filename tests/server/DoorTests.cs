/*
 * Checks what clients get from the server for good calls, bad ones and unfinished ones. Tests with
 * `hosted` run twice, against an OwnServer inside the test and against a HostProcess, and expect
 * the same answers from both. The HostProcess in `host` is shared by the whole class, so tests
 * that stop, end or kill a host start a `mortal` one of their own. Callers sign in anew in each
 * test, so that accounts do not carry over. The later tests go below the usual client, and write
 * raw frames or half a message to see how the server holds out.
 */
using System.Diagnostics;
using System.Net;
using System.Threading.Channels;
using Grpc.Core;
using IronwakeServerShared.Services;
using IronwakeServerShared.Services.Chat;
using Moments;
using static Grpc.Core.StatusCode;
using static Tests.Server.OwnServer;

namespace Tests.Server;

/// <summary>Calls, chat and files, as clients reach them: in the game and at a host.</summary>
public sealed class DoorTests(HostProcess host) : IClassFixture<HostProcess>, IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each has a fresh server here,
    /// unlike `host`.
    /// </summary>
    readonly OwnServer own = new();

    public void Dispose() => own.Dispose();

    [Theory, InlineData(false), InlineData(true)]
    public async Task Bad_calls_get_their_status_and_the_server_goes_on(bool hosted)
    {
        var server = hosted ? host.Invoker : own.Invoker;
        var me = await Caller.SignIn(server);
        var other = await Caller.SignIn(server);
        // The right id with a wrong secret: this has to fail as unknown, whereas `other`, who is
        // signed in but asks about someone else, is known and not permitted.
        var stranger = me with { Secret = new string('x', 32) };
        await Refused(Unauthenticated, server.Ask(Calls.GetItems, me.Id, default));
        await Refused(Unauthenticated, stranger.Ask(Calls.GetItems, me.Id));
        await Refused(Unauthenticated, stranger.Ask(Calls.GetUserInfo, (me.Id, null, null)));
        await Refused(PermissionDenied, other.Ask(Calls.GetUserInfo, (me.Id, null, null)));
        await Refused(PermissionDenied, other.Ask(Calls.Load, (me.Id, null)));
        await Refused(PermissionDenied, other.Ask(Calls.MarkAsCheater, me.Id));
        await Refused(InvalidArgument, me.Save(1, "{}", name: "../key"));
        await Refused(InvalidArgument, me.Ask(Calls.Save, (me.Id, null, [], "here", 1)));
        await Refused(InvalidArgument, me.Ask(Calls.GetUserStateInfoArr, (me.PublicId, ["same", "same"])));
        await Refused(InvalidArgument, me.Score(-1));
        await Refused(InvalidArgument, Raw(Calls.Save.Method, [0x95, 0xA1]));
        // A good request with one byte too many: what is left over after reading is refused, not
        // overlooked.
        await Refused(InvalidArgument, Raw(Calls.GetItems.Method, [.. Wire.Pack(me.Id), 0]));
        // The text alone fills the limit, so the message round it is over.
        await Refused(ResourceExhausted, me.Save(1, new string('x', Wire.MostBytes)));
        await Refused(Unimplemented, me.Ask(new Call<int, int>("IMailService", "Burn"), 1));

        // The same caller still gets through after all refusals, and the account shows save 7: the
        // refused saves have left nothing behind.
        Assert.True(await me.Save(7, "{}"));
        var account = (await me.Ask(Calls.GetUserInfo, (me.Id, null, null)))!;
        Assert.Equal((false, 7, "here"), (account.IsNewUser, account.LastSaveNumber, account.LastSaveSource));
        // Having no save is an ordinary answer, not an error status.
        Assert.False((await other.Ask(Calls.Load, (other.Id, null)))!.Success);

        Task Raw(Method<byte[], byte[]> method, byte[] bytes) => server.AsyncUnaryCall(method, null, me.Options, bytes).ResponseAsync;
    }

    [Theory, InlineData(false), InlineData(true)]
    public async Task The_chat_reaches_all_languages_and_a_refusal_ends_only_its_call(bool hosted)
    {
        var server = hosted ? host.Invoker : own.Invoker;
        var me = await Caller.SignIn(server, "Me");
        var friend = await Caller.SignIn(server);
        var heard = Channel.CreateUnbounded<ChatMessage>();
        using var listening = await friend.Chat("German", message => heard.Writer.TryWrite(message));
        // Connected without joining, so that the calls before `JoinAsync` can be tried. Each
        // refusal has to leave this connection usable for the next line.
        using var hub = await ChatHubClient.Connect(server, me.Options, new Caller.Listener(null));
        await Refused(FailedPrecondition, hub.SendMessageAsync("early"));
        await Refused(PermissionDenied, hub.JoinAsync(friend.Id));
        // No answer is awaited, yet the next call is judged by its text and not refused as too
        // early: calls of one connection are handled in order.
        await hub.FireAndForget().JoinAsync(me.Id);
        // A space and a zero-width space show nothing, so they count as no message.
        await Refused(InvalidArgument, hub.SendMessageAsync(" \u200B"));
        await Refused(InvalidArgument, hub.SendMessageAsync(new string('a', 201)));
        // The direction mark and the line break are taken out, and "Ahoy" arrives. It is also the
        // first message heard, so none of the refused ones got through.
        await hub.SendMessageAsync("A\u202Ehoy\n");

        var said = await heard.Reader.ReadAsync(TestContext.Current.CancellationToken);
        Assert.Equal((me.PublicId, "Me", "Ahoy"), (said.UserId, said.NickName, said.Message));
        Assert.Equal([said], await hub.GetHistory(5));
        // The clock of `own` stands still, so that another message always comes too soon.
        if (!hosted) await Refused(ResourceExhausted, hub.SendMessageAsync("again"));
        // The lock takes hold on the chat that is already open, without signing in again.
        await me.Ask(Calls.MarkAsCheater, me.Id);
        Assert.True(await hub.IsILocked());
        await Refused(PermissionDenied, hub.SendMessageAsync("unfair"));
    }

    [Fact]
    public async Task Who_keeps_asking_for_the_chats_history_and_reads_none_is_cut_off()
    {
        var me = await own.SignIn();
        using var stream = own.Invoker.AsyncDuplexStreamingCall(Calls.ConnectChat, null, me.Options);
        await Ask(HubCalls.JoinAsync, me.Id);
        for (int i = 0; i < 30; i++)
        {
            // Moves the clock on, as messages that follow too soon are refused.
            own.Now += TimeSpan.FromSeconds(3);
            await Ask(HubCalls.SendMessageAsync, new string('\u4E00', 200));
        }
        // Each answer can be large: thirty messages of 200 characters, at three bytes each in
        // UTF-8, are 18,000 bytes. Nothing is read meanwhile, so the answers pile up on the
        // server's side.
        for (int i = 0; i < 100; i++) await Ask(HubCalls.GetHistory, 100, call: 1);

        var token = TestContext.Current.CancellationToken;
        // Reads what was still sent until the stream ends. A server that left it open would run
        // into the ten seconds and fail the test.
        while (await stream.ResponseStream.MoveNext(token).WaitAsync(TimeSpan.FromSeconds(10), token)) { }

        Task Ask<TArgs, TResult>(HubCall<TArgs, TResult> method, TArgs args, int call = HubFrame.Unanswered) =>
            stream.RequestStream.WriteAsync(new HubFrame(call, method.Id, StatusCode.OK, Wire.Pack(args)).Pack());
    }

    [Fact]
    public async Task A_chat_that_no_longer_answers_ends()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "nothing can make a process stand still there");
        using var mortal = new HostProcess();
        using var hub = await (await Caller.SignIn(mortal.Invoker)).Chat();
        // A stopped process keeps its connections open but answers nothing, so the client has to
        // find out by itself. Without that, the wait below ends in a timeout instead of
        // `Unavailable`.
        using var stopping = Process.Start("sh", ["-c", $"kill -STOP {mortal.Process.Id}"]);
        var token = TestContext.Current.CancellationToken;
        await stopping.WaitForExitAsync(token);
        await Refused(Unavailable, hub.SendMessageAsync("Ahoy?").WaitAsync(TimeSpan.FromSeconds(20), token));
        await hub.WaitForDisconnect();
    }

    [Theory, InlineData(false), InlineData(true)]
    public async Task Only_the_time_and_what_lies_in_files_can_be_fetched(bool hosted)
    {
        using var http = new HttpClient(hosted ? new SocketsHttpHandler { UseProxy = false } : own.Embedded.Files)
        {
            // Needed in both cases, since the paths below are relative.
            BaseAddress = new(host.Url),
            DefaultRequestVersion = HttpVersion.Version20,
            DefaultVersionPolicy = HttpVersionPolicy.RequestVersionExact,
        };
        var token = TestContext.Current.CancellationToken;
        Assert.Matches("""^"\d{4}-.*Z"$""", await http.GetStringAsync("api/datetime", token));
        Assert.StartsWith("{", await http.GetStringAsync("remote.json", token));
        // The slash is encoded because a plain "../" would be resolved by the client before
        // sending, and the server would not see it.
        foreach (var path in new[] { "codes.json", "..%2Fcodes.json", "bundles/none", "a/b/c" })
            Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync(path, token)).StatusCode);
    }

    /// <summary>What a malicious stranger sends: the beginning of a message, and then nothing.</summary>
    sealed class Unfinished(Action sent) : HttpContent
    {
        /// <summary>
        /// The length in a gRPC message's head is big-endian; turning it to network order first
        /// gives that on any machine.
        /// </summary>
        static readonly byte[] length = BitConverter.GetBytes(IPAddress.HostToNetworkOrder(Wire.MostBytes));
        /// <summary>
        /// A zero for "not compressed", the length, and one byte less than announced, so the server
        /// has to go on waiting for the last.
        /// </summary>
        static readonly byte[] beginning = [0, .. length, .. new byte[Wire.MostBytes - 1]];

        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context)
        {
            await stream.WriteAsync(beginning);
            await stream.FlushAsync();
            // Told only after the flush, so that a test can count the messages that have really
            // gone out.
            sent();
            await Task.Delay(Timeout.Infinite, TestContext.Current.CancellationToken);
        }

        /// <summary>
        /// With no length known, the request goes out as a stream, and the missing byte is not
        /// noticed on the client's side.
        /// </summary>
        protected override bool TryComputeLength(out long whole)
        {
            whole = 0;
            return false;
        }
    }

    /// <summary>
    /// A handler of its own means a connection of its own, apart from the one that players use.
    /// </summary>
    static HttpMessageInvoker Stranger() => new(new SocketsHttpHandler { UseProxy = false });

    /// <summary>Gives the status of the answer, if one comes.</summary>
    static async Task<string> Begin(HttpMessageInvoker stranger, HostProcess at, Action sent)
    {
        var content = new Unfinished(sent);
        content.Headers.ContentType = new("application/grpc");
        using var request = new HttpRequestMessage(HttpMethod.Post, at.Url + Calls.GetUtcTime.Method.FullName)
        {
            Content = content,
            Version = HttpVersion.Version20,
            VersionPolicy = HttpVersionPolicy.RequestVersionExact,
        };
        using var answer = await stranger.SendAsync(request, TestContext.Current.CancellationToken);
        // A call refused before any reply has its status among the headers instead of the
        // trailers. If it is missing, `GetValues` throws.
        return answer.Headers.GetValues("grpc-status").Single();
    }

    [Fact]
    public async Task A_connection_keeps_few_unfinished_messages_and_no_other_player_notices()
    {
        const int Messages = 20, Kept = 7;
        using var stranger = Stranger();
        var begun = Enumerable.Range(0, Messages).Select(_ => Begin(stranger, host, () => { })).ToList();
        // At least 13 of the 20 have to be refused. If the host kept more than seven, no further
        // answer would come and the wait would time out.
        while (begun.Count > Kept)
        {
            var refused = await Task.WhenAny(begun).WaitAsync(TimeSpan.FromSeconds(30), TestContext.Current.CancellationToken);
            Assert.Equal($"{(int)ResourceExhausted}", await refused);
            begun.Remove(refused);
        }
        var player = await Caller.SignIn(host.Invoker);
        // Nearly the largest save there can be, with 1000 bytes left for the rest of the message,
        // goes through while the stranger's messages are still open.
        Assert.True(await player.Save(1, new string('a', Wire.MostBytes - 1000)));
    }

    [Fact]
    public async Task Strangers_who_never_finish_a_message_do_not_hold_up_a_hosts_end()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "nothing can ask a process there to end");
        const int Messages = 5;
        using var mortal = new HostProcess();
        int sent = 0;
        using var stranger = Stranger();
        // The tasks are dropped because no answer is expected; the counter tells when all five are
        // under way, and only then is the host asked to end.
        for (int i = 0; i < Messages; i++) _ = Begin(stranger, mortal, () => Interlocked.Increment(ref sent));
        while (Volatile.Read(ref sent) < Messages) await Task.Delay(10, TestContext.Current.CancellationToken);

        mortal.Process.AskToEnd();
        Assert.True(mortal.Process.WaitForExit(TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public async Task A_host_that_is_killed_has_lost_nothing_that_it_answered()
    {
        using var mortal = new HostProcess();
        var callers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Caller.SignIn(mortal.Invoker)));
        var answered = new long[callers.Length];
        var writing = Task.WhenAll(callers.Select(async (caller, n) =>
        {
            // A number is noted only after its answer, so `answered` holds the last save that the
            // host has confirmed to each caller.
            for (long number = 1; await caller.Save(number, "{}"); number++) answered[n] = number;
        }));
        while (answered.Min() < 20 && !writing.IsCompleted) await Task.Delay(10, TestContext.Current.CancellationToken);
        mortal.Kill();
        // The writers stop only when a save fails, so the kill has to surface here as an
        // exception.
        await Assert.ThrowsAnyAsync<Exception>(() => writing);
        mortal.Start();
        foreach (var (caller, number) in callers.Zip(answered))
        {
            // The callers keep their ids and secrets, but need the invoker of the host that was
            // started again.
            var account = await (caller with { Server = mortal.Invoker }).Ask(Calls.GetUserInfo, (caller.Id, null, null));
            // A save may have been stored without its answer getting out: after 25 confirmed, both
            // 25 and 26 are right, and 24 would be a loss.
            Assert.InRange(account!.LastSaveNumber, Math.Max(20, number), number + 1);
        }
    }
}

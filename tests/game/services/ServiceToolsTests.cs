/*
 * Checks the small building blocks that services rest on: outcomes, type lookup, keyed groups,
 * update ticks, requests and document parsing. Each test creates the tool it needs directly, with
 * a closed list of types, a log or a fake HTTP handler in place of the real surroundings. Only the
 * test of work from another thread starts an application scope, because it needs a loop whose
 * frames it can step by hand.
 */
using System.Net;

namespace Tests.Game.PlatformServices;

using AchievementsConfig = Services.AchievementsConfig;

/// <summary>What services are built with: outcomes, lists of classes, settings, ticks and requests.</summary>
public class ServiceToolsTests
{
    [AttributeUsage(AttributeTargets.Method)]
    sealed class MarkedAttribute : Attribute;

    /// <summary>
    /// Matches all three type queries at once: by base class, by its own attribute and by an
    /// attribute on a method. Each query can thus be held to the same single answer.
    /// </summary>
    [OutsideTypeName("old name")]
    sealed class Renamed : Definition
    {
        public int number = 7;

        [Marked] public void Work() => number++;
    }

    /// <summary>
    /// Sends the request's content type and body back as the response, so a test can see what was
    /// really sent. Any path other than the root is answered with 404.
    /// </summary>
    sealed class Mirror : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request, System.Threading.CancellationToken token) =>
            new(request.RequestUri!.AbsolutePath == "/" ? HttpStatusCode.OK : HttpStatusCode.NotFound)
            {
                Content = new StringContent($"{request.Content!.Headers.ContentType} {await request.Content.ReadAsStringAsync(token)}"),
            };
    }

    [Fact]
    public async Task An_outcome_keeps_its_flag_and_text_through_every_change_of_shape()
    {
        Callback<int, string>[] failures =
            [Callback.Failed.With("no", 1, "a"), Callback.Failed.WithError("no").Params(1, "a"), Callback.Failed.Without(1, "a")];
        // Tuple items are evaluated from left to right, so IsFailed has filled number and text
        // before they are read.
        Assert.All(failures, failure => Assert.Equal((true, 1, "a"), (failure.IsFailed(out int number, out string text), number, text)));
        // Going back to the plain shape keeps the error text. Without carries the values but no
        // text, which gives the empty third entry.
        Assert.Equal(["no", "no", ""], failures.Select(failure => Callback.Failed.From(failure).Error));
        Assert.False(Callback<int>.Success(3).IsFailed(out int three));
        Assert.Equal((3, true), (three, (await Callback.Success.AsTask()).IsSuccess));
        Assert.Equal(["Not authenticated", ""], new[] { ErrorCodes.NOT_AUTHENTICATED, 1 }.Select(ErrorCodes.GetErrorMessage));
    }

    [Fact]
    public void Classes_are_found_in_the_closed_list_only()
    {
        // The test assembly has many more types, but just these two are listed, so anything else
        // in a result would mean a scan.
        var types = new TypeExtension([new(typeof(Renamed), typeof(TimeService))], new());
        IEnumerable<Type>[] queries =
            [types.GetTypesDerivedFrom<Definition>(), types.GetTypesWithAttribute<OutsideTypeNameAttribute>(),
                types.GetTypesWithMethodAttribute<MarkedAttribute>()];
        Assert.All(queries, found => Assert.Equal([typeof(Renamed)], found));
        Assert.Equal(types.AllTypes, new FromAssemlbiesServiceControllerSettings(types).ServiceControllerTypes());

        var names = types.OutsideNames;
        Assert.Equal(typeof(Renamed), names.GetType(names.GetOutsideName(typeof(Renamed))));
        // A type without the attribute has no outside name, and its class name is not accepted in
        // place of one: the Try form returns false and the lookup throws.
        Assert.False(names.TryGetOutsideName(typeof(TimeService), out _));
        Assert.Throws<ArgumentException>(() => names.GetType(nameof(TimeService)));
    }

    [Fact]
    public void Of_two_groups_that_have_a_key_the_first_counts()
    {
        Services.Advertisements.Common.AdPlacementCollection placements = [new(), new()];
        // The first placement is in both groups and gets 1 from the earlier one; the second is
        // only in the later group and gets 2. The order of adding therefore decides.
        IdRelations<Services.Advertisements.Common.AdPlacement, int> delays = new() { { [placements.First()], 1 }, { [.. placements], 2 } };
        Assert.Equal([1, 2], placements.Select(delays.GetValue));
    }

    [Fact]
    public void A_field_is_read_from_whatever_has_it()
    {
        var field = new DummyField([typeof(Renamed).GetField(nameof(Renamed.number))!], new());
        // An object whose type lacks the field gives null and not an exception.
        Assert.Equal((7, null), (field.GetValue(new Renamed()), field.GetValue("something else")));
    }

    [Fact]
    public void A_subscriber_that_throws_stops_nobody()
    {
        var log = new Log();
        int sum = 0;
        int errors = 0;
        log.Written += _ => errors++;
        // The throwing handler comes first both here and on OnUpdate, so the sum is reached only
        // if each list carries on after a failure. Each failure is logged once, hence two errors.
        Action<int, int> add = (_, _) => throw new IOException();
        add += (a, b) => sum = a + b;
        var updater = new EditorEngineUpdater(new(new("--dev")), log);
        updater.OnUpdate += () => throw new IOException();
        updater.OnUpdate += () => add.SafeInvoke(log, 2, 3);
        updater.Invoke();
        Assert.Equal((5, 2), (sum, errors));
    }

    [Fact]
    public void Work_from_another_thread_waits_for_the_next_frame()
    {
        var loop = new MainLoop();
        using var application = Scope.Application(loop, services => services.Add<GameEngineEventListener>());
        application.Start();
        var engine = application.Get<GameEngineEventListener>();
        var done = "";
        var other = new System.Threading.Thread(() => engine.SingleOnUpdate(() => done += "there"));
        other.Start();
        // Joining makes sure that the other thread's work is queued before the main thread adds
        // its own.
        other.Join();
        engine.SingleOnUpdate(() => done += "here ");
        loop.Frame(0.1f);
        // One frame runs both, with the main thread's work first although it was added last.
        Assert.Equal("here there", done);
    }

    [Fact]
    public async Task A_request_sends_its_text_as_JSON_and_a_refusal_has_its_status()
    {
        using var client = new HttpClient(new Mirror());
        // The body is always an empty JSON object; the path alone decides between success and
        // refusal.
        Task<string> Post(string path) => new HttpRequestMessage(HttpMethod.Post, "https://example.org" + path).AsTask(client, "{}");
        Assert.Equal("application/json {}", await Post("/"));
        Assert.Equal(404, (await Assert.ThrowsAsync<EngineWebRequestException>(() => Post("/gone"))).Code);
    }

    [Fact]
    public void Small_documents_are_read()
    {
        Dictionary<string, string> map = new() { ["gems"] = "Gems_B" };
        Assert.Equal(map, SaverLoaderObjectBase.FromJson(SaverLoaderObjectBase.ToJson(map)));

        var products = new IapOverrideConfig(map);
        // The way back from the replaced id ignores case, as gems_b finds Gems_B.
        Assert.Equal((true, "Gems_B", true, "gems"),
            (products.TryGetValue("gems", out var after), after, products.TryGetBefore("gems_b", out var was), was));

        var chat = new ChatConfigReceiver("chat");
        int bans = 0;
        chat.OnConfigReceived += config => bans = config.Bans.Count;
        chat.Receive(new("""{ "Bans": ["a", "b"] }"""));
        Assert.Equal(2, bans);

        var table = new AchievementsConfig();
        // Values are taken by position: in the inner list the first child is the name and the
        // third the id, with empty objects filling the places between.
        table.ParseClipboard(
            """GenericPropertyJSON:{ "arraySize": 1, "children": """
            + """[{ "children": [{}, { "children": [{ "val": "n" }, {}, { "val": "i" }] }] }] }""");
        // Text without the expected prefix is ignored, and the rows read before must remain.
        table.ParseClipboard("anything else");
        Assert.Equal(["n", "i"], [.. table.AchievementNames, .. table.AchievementIds]);
    }

    [Fact]
    public void Revenue_from_an_unknown_source_is_the_publishers() =>
        Assert.Equal("publisher_sdk", AdjustAnalyticsBehaviour.GetAdRevenueSdkName("stranger"));
}

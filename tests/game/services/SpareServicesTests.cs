/*
 * Runs optional services and analytics adapters inside a TestGame that is made anew for each test.
 * Service tests go through Start, which opens a child scope with a scripted IWeb and a
 * ServicesManager of its own, then waits for the end of initialization. Adapter tests call the
 * adapter directly and read back through Sent what reached the journal. A few small helpers, such
 * as paths and nested fields, are checked here as well.
 */
namespace Tests.Game.PlatformServices;

/// <summary>What the shipped settings leave switched off, and another build may switch on.</summary>
public sealed class SpareServicesTests : IDisposable
{
    sealed class Pages(params string?[] answers) : IWeb
    {
        public int Asked { get; private set; }

        /// <summary>
        /// Answers go out in the order of the requests, whatever the address. A null, or a request
        /// beyond the last answer, throws straight out of the call, and Asked has counted it by
        /// then.
        /// </summary>
        public Task<string> Get(string address) =>
            Task.FromResult(answers.ElementAtOrDefault(Asked++) ?? throw new EngineWebRequestException("offline", 0));
    }

    sealed class Outer
    {
        public Inner? inner = new();
    }

    sealed class Inner
    {
        public int number = 1;
    }

    static readonly AdInfo ad = new("net", 0.02, "Shop", "unit", "Reward");

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Only a readable version above the game's own counts as too old. A missing entry passes, a
    /// damaged document passes but leaves one fault, and a failed request (null) leaves the service
    /// in the Null state without stopping the game.
    /// </summary>
    [Theory]
    [InlineData("""{ "items": [{ "key": "minversionandroid", "value": "999.0.0" }] }""", ServiceState.Failed, 0)]
    [InlineData("""{ "items": [{ "key": "minversionandroid", "value": "0.0.0" }] }""", ServiceState.Success, 0)]
    [InlineData("""{ "items": [] }""", ServiceState.Success, 0)]
    [InlineData("{ damaged", ServiceState.Success, 1)]
    [InlineData(null, ServiceState.Null, 0)]
    public void Only_a_document_that_names_a_later_version_stops_the_game(string? document, ServiceState state, int errors)
    {
        // The probe of InternetService takes "now" and the version check gets the document, so the
        // order of the records must match the order of the answers.
        var check = Start(new Pages("now", document),
            new() { ReferenceService = new(() => new InternetService()) },
            new()
            {
                ReferenceService = new(() => new CheckVersionService()),
                ConcreteSettings = [new CheckVersionServiceSettings { CheckUrl = "v?r=" }],
            })
            .Require<CheckVersionService>();

        Assert.Equal((state, state == ServiceState.Failed, errors), (check.State, check.IsTooOld, game.TakeFaults().Length));
    }

    [Fact]
    public void Offline_the_start_ends_after_the_probes_and_a_retry_probes_again()
    {
        var web = new Pages(null, null, null, null, "now");
        var internet = Start(web,
            new() { ReferenceService = new(() => new InternetService()), ConcreteSettings = [new InternetSettings()] },
            new() { ReferenceService = new(() => new LeaderboardsService()) }).Require<InternetService>();
        // The start uses up three of the four nulls. The fourth request fails too and the fifth
        // gets "now", so the retry has to probe more than once: 3 + 2 = 5.
        Assert.Equal((ServiceState.Failed, 3), (internet.State, web.Asked));

        internet.Retry();
        game.Tester.Do(() => _ = internet.Initialize());
        Assert.Equal((ServiceState.Success, 5), (internet.State, web.Asked));
    }

    /// <summary>
    /// Both answers are JSON strings with the same moment; seven decimals of a second are accepted
    /// and six are not.
    /// </summary>
    [Theory]
    [InlineData("\"2001-02-03T04:05:06.0000000Z\"", true)]
    [InlineData("\"2001-02-03T04:05:06.000000Z\"", false)]
    public void The_clock_follows_a_server_that_can_be_read(string answer, bool follows)
    {
        var time = Start(new Pages("now", answer),
            new() { ReferenceService = new(() => new InternetService()) },
            new() { ReferenceService = new(() => new TimeService { behaviour = new SharedTimeServiceBehaviour() }) })
                .Require<TimeService>();

        Assert.Equal((follows, follows), (time.State == ServiceState.Success, time.GetDateTimestamp().Date == new DateTime(2001, 2, 3)));
    }

    [Fact]
    public void The_second_rewarded_advertisement_puts_the_player_into_a_segment_once()
    {
        var preferences = game.Get<PreferencesProvider>();
        var network = new AppsFlyerAnalyticsNetwork(game.Get<IAttribution>(), preferences);
        // The spread runs the steps in order, and Sent reads the whole journal, so the numbers are
        // running totals: nothing at 1, one event at 2, and still one after the second 2 and the
        // 3. The counter is written before each call because the network decides by it.
        int[] segments = [.. new[] { 1, 2, 2, 3 }.Select(watched =>
        {
            preferences.Write(AnalyticsConstants.ADWatchedCountKeyForSegment, watched);
            network.TrackAdRevenue(ad, "local", "USD");
            return Sent("attribution").Count(line => line.Contains("_cpm_segment_med2"));
        })];

        Assert.Equal([0, 1, 1, 1], segments);
    }

    [Fact]
    public void Events_that_came_too_early_go_out_with_the_next_and_without_the_device()
    {
        var network = new DevToDevAnalyticsNetwork(game.Get<IUserMetrics>(), game.Get<ServicesManager>(), game.Get<BuildMode>(), new());
        var parameters = new Dictionary<string, object?> { ["DeviceId"] = "x", ["empty"] = "", ["n"] = 7 };
        network.TrackEvent("early", parameters);
        Assert.Empty(Sent("metrics"));

        game.Tester.Do(network.Start);
        network.TrackEvent("late", parameters);
        // The event from before Start is kept and goes out ahead of the later one. DeviceId and
        // the empty value are dropped from both, which leaves n.
        Assert.Equal(["""early {"n":7}""", """late {"n":7}"""], Sent("metrics").TakeLast(2));
    }

    [Fact]
    public void The_attribution_adapter_joins_with_its_settings_and_never_writes_its_key()
    {
        var behaviour = game.Get<ServicesManager>().Create<AppsFlyerBehaviour>(typeof(AppsFlyerBehaviour));
        Assert.False(behaviour.InjectSettings(new()));
        Assert.True(behaviour.InjectSettings(new() { ConcreteSettings = [new AppsFlyerSettings { DevKey = "secret", AppBundle = "b" }] }));

        _ = behaviour.Initialize(game.Get<ServicesManager>());
        behaviour.PushEvent("two words");
        behaviour.SetUserProperty("paid", true);
        // The function merges the stored value with the new one: true || false stays true, so the
        // same line is sent a second time.
        behaviour.SetUserProperty("paid", false, (before, now) => before || now, null);

        const string Paid = """additional_data {"paid":"true"}""";
        Assert.Equal(["""start {"app":"b"}""", "twowords {}", Paid, Paid], Sent("attribution"));
    }

    [Fact]
    public void The_plain_achievements_service_tells_what_the_platform_accepted()
    {
        var service = game.Get<ServicesManager>().Create<GoogleAchievementsService>(typeof(GoogleAchievementsService));
        List<bool> answers = [];
        foreach (var id in new[] { "Achievement_DidAnyoneCountI", "unknown" })
            game.Tester.Do(() => service.IncrementAchievement(id, 3, answers.Add));

        Assert.Equal([true, false], answers);
        Assert.Equal(3, game.Get<LocalAchievements>().StepsOf("Achievement_DidAnyoneCountI"));
    }

    [Fact]
    public void A_path_names_only_what_its_table_has()
    {
        var values = new PathValues(new("content", "player"), game.Host.Loop.Log);

        Assert.Equal("player/maps/a", new SmartPath("maps", new("{GameFolders.Player}")).Get(values, "a"));
        // A type that the table lacks leaves the placeholder in the text as it stands and logs one
        // fault; nothing is looked up in the real environment.
        Assert.Equal("{System.Environment.UserName}", new SmartPath("{System.Environment.UserName}").Get(values));
        Assert.Equal("Missing type System.Environment", Assert.Single(game.TakeFaults()).Text);
    }

    [Fact]
    public void A_nested_field_is_set_unless_its_way_is_broken()
    {
        var field = new DummyField([typeof(Outer).GetField(nameof(Outer.inner))!, typeof(Inner).GetField(nameof(Inner.number))!], new());
        var outer = new Outer();
        field.SetValue(outer, 7);
        // With inner null there is no object to hold the number, so the call has to return without
        // throwing.
        field.SetValue(new Outer { inner = null }, 8);

        Assert.Equal(("inner.number", 7), (field.Name, outer.inner!.number));
    }

    string[] Sent(string to) =>
    [
        .. AnalyticsTests.Journal(game).Where(line => (string)line["to"]! == to)
            .Select(line => $"{line["event"]} {line["parameters"]!.ToString(Newtonsoft.Json.Formatting.None)}"),
    ];

    ServicesManager Start(IWeb web, params ServiceSettings[] records)
    {
        var log = game.Host.Loop.Log;
        // The factory receives the new scope, so services made by this manager find the scripted
        // IWeb there instead of the game's own.
        var scope = game.Host.Application.Open("spare", services => services
            .Add(web)
            .Add(inner => new ServicesManager(inner, game.Get<TypeExtension>(), log, new() { ServiceSettingsList = records })));
        var manager = scope.Get<ServicesManager>();
        game.Tester.Do(() => manager.InitializeServices());
        // Initialization also counts as finished when a service has failed, which lets tests look
        // at a Failed state afterwards.
        game.Tester.WaitUntil(() => manager.IsInitialzied);
        return manager;
    }
}

/*
 * Checks the service that queues game statistics and hands them to a transport, and the catalogue
 * that says which events are allowed. The constructor starts a service on a bare main loop with
 * one declared event and a transport that only notes its calls. The tests record events, move time
 * on or publish GameAside, and compare the calls, counts or error texts. Faults in a catalogue are
 * checked on configurations alone, without the service.
 */
namespace Tests.Game.PlatformServices;

public class GameStatsTests
{
    sealed class Transport : IGameStatsBehaviour
    {
        public List<string> Calls { get; } = [];
        public string Name => "test";
        /// <summary>
        /// Set to false, it keeps events in the queue, so that a test can fill it to its limit.
        /// </summary>
        public bool IsReady { get; set; } = true;

        public Task<bool> Initialize() => Task.FromResult(true);
        public Callback Submit(IReadOnlyList<GameStatRecord> batch) => Note($"{batch.Count}");
        public Callback Upload() => Note("upload");

        Callback Note(string call)
        {
            Calls.Add(call);
            return Callback.Success;
        }
    }

    static readonly GameStatEventRef kill = new("kill");

    /// <summary>
    /// foes must be present and a Long; mode may be left out. The refusals below play on these two
    /// rules.
    /// </summary>
    static readonly GameStatEventDefinition killEvent =
        new() { Name = "kill", Properties = [new("foes", GameStatValueType.Long, Required: true), new("mode", GameStatValueType.String)] };

    /// <summary>
    /// A stat without fault; the catalogue test changes it a little for each case.
    /// </summary>
    static readonly GameStatDefinition sound =
        new() { StatId = "s", EventName = "kill", PropertyKey = "foes", DisplayName = "n", Description = "d", IconFileName = "i" };

    /// <summary>
    /// xUnit creates the class anew for each test, so queue, counts and noted calls start empty.
    /// </summary>
    readonly MainLoop loop = new();
    readonly Transport transport = new();
    readonly GameStatsService service;

    public GameStatsTests()
    {
        // 65 is more than two chunks of 30, so the queue test sees full chunks and a rest.
        service = new() { Config = new() { Events = [killEvent], MaxPendingEvents = 65 }, Behaviour = transport };
        var application = Scope.Application(loop, services => services.Add<GameEngineEventListener>());
        // The service gets its dependencies before the application starts, and is initialized on
        // the loop after that.
        application.Inject(service);
        application.Start();
        loop.Do(() => service.Initialize());
    }

    /// <summary>
    /// Of 70 events 65 are kept and 5 dropped. Once the transport is ready they go out as 30, 30
    /// and 5 with one upload. Of the next 39, 20 go out without an upload; the other 19 and the
    /// upload follow with GameAside. Sent in one go, 39 would have made 30 and 9.
    /// </summary>
    [Fact]
    public void The_queue_is_bounded_goes_out_in_chunks_and_uploads_keep_their_distance()
    {
        transport.IsReady = false;
        Record(70);
        Assert.Equal((65, 5), (service.PendingCount, service.DroppedCount));

        transport.IsReady = true;
        loop.Frame(61);
        Record(39);
        loop.Events.Publish(new GameAside(true));
        Assert.Equal(["30", "30", "5", "upload", "20", "19", "upload"], transport.Calls);

        void Record(int count)
        {
            // Recording succeeds even when the queue is full; only DroppedCount tells of the loss.
            for (int i = 0; i < count; i++) Assert.True(service.Record(kill, "foes", i).IsSuccess);
        }
    }

    [Fact]
    public void Events_that_the_catalogue_does_not_allow_are_refused()
    {
        // 26 properties, one more than allowed. That foes is missing as well does not show in the
        // error. In the same way, the builder with a null mode and an empty key reports only its
        // first mistake.
        var crowded = Enumerable.Range(0, 26).Aggregate(service.New(kill), (builder, i) => builder.With($"key{i}", i));
        (Callback Result, string Error)[] cases =
        [
            (service.Record(new("other")), "Unknown game stat event 'other'"),
            (service.Record(kill), "required property 'foes' is missing"),
            (service.Record(kill, "foes", 1.5), "is declared as Long, got Double"),
            (service.New(kill).With("mode", (string?)null).With("", 1).Record(), "property 'mode' has null string value"),
            (crowded.Record(), "more than 25 properties"),
            (default(GameStatEventBuilder).Record(), "is not initialized"),
        ];

        Assert.All(cases, one => Assert.Contains(one.Error, one.Result.Error));
        // A refused event must not be left in the queue.
        Assert.Equal(0, service.PendingCount);
    }

    [Fact]
    public void Each_fault_of_a_catalogue_is_told()
    {
        (GameStatsConfig Config, string Fault)[] cases =
        [
            (new(), "No events declared"),
            (new() { Events = [killEvent, killEvent] }, "Duplicate event 'kill'"),
            (WithProperty("e", new(" Count ", GameStatValueType.Long)), "(rejected by Play Console)"),
            (WithProperty("e", new("Select", GameStatValueType.Long)), "(likely rejected by Play Console)"),
            (WithProperty("progressUpdate", new("currentProgress", GameStatValueType.Double)), "must be Long or String, got Double"),
            (WithStat(sound with { StatId = "" }), "Stat #0 (kill/foes): Stat Id is required"),
            (WithStat(sound with { EventName = "other" }), "event 'other' is not declared"),
            (WithStat(sound with { PropertyKey = "mode", Aggregation = GameStatAggregation.Sum }), "Sum needs a numeric property"),
            (WithStat(sound with { FilterProperty = "mode", FilterOperator = GameStatFilterOperator.Equal }), "filter has no value"),
            (WithStat(sound with { IsCompetitive = true }), "needs Min/Max limits"),
        ];
        foreach (var (config, fault) in cases)
        {
            // Validate adds to the list it is given, so each case gets its own. Single demands
            // that a configuration has the one expected fault and no other.
            List<Exception> errors = [];
            config.Validate(errors);
            Assert.Contains(fault, Assert.Single(errors).Message);
        }

        static GameStatsConfig WithProperty(string name, GameStatPropertySchema property) =>
            new() { Events = [new() { Name = name, Properties = [property] }] };
        static GameStatsConfig WithStat(GameStatDefinition stat) => new() { Events = [killEvent], Stats = [stat] };
    }

    [Fact]
    public void A_value_of_another_type_than_declared_is_refused_and_a_transport_can_be_withdrawn()
    {
        Assert.EndsWith("got Bool", service.Record(kill, "foes", true).Error);
        // A TimeSpan is stored as a Double, which a Long property does not take.
        Assert.EndsWith("got Double", service.New(kill).With("foes", TimeSpan.FromSeconds(2)).Record().Error);

        var provider = new GameStatsApiProvider();
        // The factory throws when it is called, so the test also fails if Resolve still uses it
        // after Reset.
        provider.Register(() => throw new InvalidOperationException());
        provider.Reset();
        Assert.Same(NullGameStatsApi.Instance, provider.Resolve());
    }
}

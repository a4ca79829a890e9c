/*
 * Exercises the service layer of a running game through its public calls, including those made by
 * callback. Most tests take a service from the shared ServicesManager, act on it, and read the
 * result from a local platform double or a list filled by callbacks. Small nested classes stand in
 * for controllers, a notification tray and a leaderboard, recording or echoing what reaches them.
 * Several tests also build a service with nothing behind it, to fix whether it throws, reports an
 * error or returns a neutral value.
 */
namespace Tests.Game.PlatformServices;

using LeaderboardData = Services.Leaderboards.LeaderboardData;

/// <summary>What the running services offer beyond what the game asks of them.</summary>
public sealed class ServiceSurfaceTests : IDisposable
{
    /// <summary>
    /// Implements the same generic interface for two services, so injection has to pick the right
    /// overload by type argument.
    /// </summary>
    sealed class Controller : IServiceController<TimeService>, IServiceController<InternetService>
    {
        public List<string> Given { get; } = [];

        public void Inject(TimeService service) => Given.Add("time");
        /// <summary>
        /// A missing service can arrive as null, and this writes it down as its own word so the
        /// order of calls can be checked.
        /// </summary>
        public void Inject(InternetService service) => Given.Add(service == null ? "none" : "internet");
    }

    sealed class Purchase : IAnalyticsEvent
    {
        public string item = "tea";

        public string Name => "bought";
    }

    /// <summary>
    /// Writes down each call as text and does nothing else. The order of the list is therefore the
    /// order in which the service passed calls on.
    /// </summary>
    sealed class Tray : AbstractNotificationService
    {
        public List<string> Calls { get; } = [];

        /// <summary>
        /// Answers from the record of creations, so a channel still counts as present after
        /// RemoveChannel.
        /// </summary>
        public override bool HasChannel(string id) => Calls.Contains("create " + id);
        public override int Send(string channelID, NotificationParams notificationParams) => 7;
        public override int Resend(int id, string channelId, NotificationParams notificationParams) => id;
        public override void Create(string channelId, NotificationChannelParams channelParams) => Calls.Add("create " + channelId);
        public override void RemoveChannel(string id) => Calls.Add("close " + id);
        public override void Remove(int id) => Calls.Add($"remove {id}");
        public override void RemoveDisplayedOnly(int id) => Calls.Add($"hide {id}");
        public override void CancelAll() => Calls.Add("cancel");
    }

    /// <summary>
    /// Both the service and its single board: any id returns this object, and a loaded score is the
    /// last one sent.
    /// </summary>
    sealed class Board : ILeaderboardsService, ILeaderboard
    {
        long best;

        public ILeaderboard Get(string leaderboardId) => this;

        public Task<Callback<LeaderboardData>> LoadScoreAsync(int rowCount, System.Threading.CancellationToken cancellation) =>
            Callback.Success.With(new LeaderboardData("", new(best, 1, "", ""), [])).AsTask();

        public Task<Callback> SendScoreAsync(long score, System.Threading.CancellationToken cancellation) =>
            new Callback((best = score) > 0).AsTask();
    }

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so every case has its own game
    /// and Dispose ends it.
    /// </summary>
    readonly TestGame game = new();

    ServicesManager Manager => game.Get<ServicesManager>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_controller_is_handed_the_services_that_exist()
    {
        var controller = new Controller();
        Manager.ServiceControllerCreated<TimeService>(controller);
        Manager.ServiceControllerCreated<InternetService>(controller);
        // Goes through both interfaces by reflection and hands over null for the absent service.
        // The typed calls before it add one "time" between them, since the absent service is not
        // announced there.
        Manager.InjectServices(controller, typeof(IServiceController<>), nameof(controller.Inject));
        Assert.Equal(["time", "time", "none"], controller.Given);
        Assert.False(Manager.SettingsCollection.GetServiceSettings(nameof(InternetService))!.IsEnabled);
    }

    [Fact]
    public void Each_analytics_behaviour_says_what_its_settings_lack()
    {
        // The test assembly holds no analytics behaviours, which shows that the search is limited
        // to the assembly it is given.
        Assert.Empty(Manager.CreateAllInherited<AnalyticsBehaviour>(typeof(Controller).Assembly));
        List<Exception> lacking = [];
        IServiceBehaviour keyless = Manager.CreateAllInherited<AnalyticsBehaviour>(typeof(IService).Assembly)
            .OfType<DTDAnalyticsBehaviour>().First();
        // The app key is filled in and the secret key is not, so exactly one complaint is
        // expected. Complaints are gathered in the list and not thrown.
        Assert.False(keyless.IsEnoughSettings(new() { ConcreteSettings = [new DevToDevSettings { AppKey = "a" }] }, lacking));
        Assert.Equal("Secret Key is empty", Assert.Single(lacking).Message);
    }

    [Fact]
    public void Finished_events_properties_and_revenue_reach_the_collector()
    {
        var analytics = Manager.Require<AnalyticsService>();
        // The journal already has entries from the start of the game; skipping this many leaves
        // the ones sent below.
        int known = AnalyticsTests.Journal(game).Length;
        analytics.ProcessAnalyticsEvent(new Purchase());
        analytics.ProcessTempAnalyticsEvent(new("sold", [new("item", "cake")]));
        analytics.SetUserProperty("drink", "coffee");
        analytics.SetUserProperty("paid", true);
        game.Get<IAnalyticsProvider>().TrackAdRevenue(new("biscuits", 0.02, "Shop", "unit", "Reward"), "local", "USD");
        string sent = string.Concat(AnalyticsTests.Journal(game)[known..]);
        Assert.All(["sold", "cake", "coffee", "biscuits"], word => Assert.Contains(word, sent));
        Assert.DoesNotContain("bought", sent);          // no adapter takes an event that is an object
        Assert.DoesNotContain(Environment.MachineName, game.Get<IAnalyticsProvider>().GetId());
    }

    [Fact]
    public void Achievements_are_set_and_unlocked_by_the_games_ids_or_the_platforms()
    {
        var service = Manager.Require<AchievementService>();
        var platform = game.Get<LocalAchievements>();
        // Made apart from the achievement service, it takes the platform's ids directly, where the
        // service translates the game's own ids first.
        var plain = Manager.Create<GoogleAchievementsService>(typeof(GoogleAchievementsService));
        List<bool> answers = [service.Contains("achievementLastHope"), service.Contains("Achievement_LastHope")];
        game.Tester.Do(() =>
        {
            service.SetProgress("achievementDidAnyoneCountI", 1, 5);
            service.UnlockGroup(["achievementLastHope"]);
            plain.UnlockAchievement("Achievement_LastRefuge", answers.Add);
            plain.RevealAchievement("unknown", answers.Add);
        });
        // The first two answers come from Contains, which knows the game's id but not the
        // platform's. The last two come from the callbacks, where an unknown id is answered with
        // false.
        Assert.Equal([true, false, true, false], answers);
        Assert.Equal(100, platform.StepsOf("Achievement_DidAnyoneCountI"));
        Assert.All(["Achievement_LastHope", "Achievement_LastRefuge"], id => Assert.True(platform.IsUnlocked(id)));

        Assert.True(service.behaviour!.CanShowUI());
        // Both ways of opening the list must lead to the same window, and Back closes it so that
        // the second pass starts without it.
        foreach (var show in new[] { service.behaviour.ShowUI, plain.ShowAchievementsUI })
        {
            game.Tester.Do(show);
            game.Tester.Wait();
            Assert.True(game.Get<UiWindowsManager>().IsActive<PlatformAchievementsWindow>());
            game.Tester.Back();
        }
    }

    [Fact]
    public void The_player_is_known_by_the_platforms_account_and_a_service_without_one_says_so()
    {
        var account = game.Get<IPlayGames>();
        var auth = Manager.Require<AuthenticationService>();
        var runtime = new GooglePlayGamesAuthenticationRuntime(account, new());
        Assert.Equal(new UserData(runtime.GetUserId(), runtime.GetUserDisplayName()), game.Tester.Await(auth.GetUserData).Data);

        List<bool> signedIn = [];
        // A null state means signed out, recorded here as false.
        auth.OnChangeAuthenticationState += state => signedIn.Add(state != null);
        auth.DeclinePrompt();
        auth.Disconnect();
        // Declining the prompt raises no event; the single entry comes from the disconnection.
        Assert.Equal([false], signedIn);

        string? error = null;
        // Without a behaviour the failure comes through the callback as an error text, so callers
        // need no exception handling here.
        game.Tester.Do(() => new AuthenticationService().Connect(SignInInteractivity.NoPrompt, outcome => error = outcome.Error));
        Assert.Equal(AuthenticationService.NoBehaviourError, error);
    }

    [Fact]
    public void The_cloud_answers_by_callback_too()
    {
        var cloud = Manager.Require<CloudService>();
        var saves = new List<CloudSave>();
        var answers = new List<string>();
        // Each step needs the one before it: saves[0] exists only once the fetch has filled the
        // list. The calls must therefore finish at once, or the index would throw.
        game.Tester.Do(() =>
        {
            cloud.SaveData("slot", new("ahoy"), force: true, saved => answers.Add($"{saved}"));
            cloud.FetchSaves(saves, fetched => answers.Add($"{fetched} {saves.Count}"));
            cloud.LoadData(saves[0], loaded => answers.Add(loaded.Data.DataString!));
            cloud.DeleteSave(saves[0], deleted => answers.Add($"{deleted}"));
        });
        Assert.Equal(["Success", "Success 1", "ahoy", "Success"], answers);
        var none = new CloudService();
        // DeleteSave leaves the caller's list as it was, so the deleted entry is still there to
        // pass in. With no cloud behind the service, these calls throw and do not pass silently.
        Action[] calls = [none.Disconnect, () => none.LockSave(saves[0]), () => none.UnlockSave(saves[0])];
        Assert.All(calls, call => Assert.Throws<MissingDependencyException>(call));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Notifications_go_to_the_platforms_tray_or_nowhere(bool hasTray)
    {
        var tray = new Tray();
        // A null tray is allowed: the calls then have no effect and sending yields NotSent.
        var service = new NotificationService { notificationService = hasTray ? tray : null };
        service.Create("tea", default);
        // The id from Send is fed into Resend, which returns it unchanged from the tray, so 7 must
        // survive both passes.
        int id = service.Resend(service.Send("tea", default), "tea", default);
        service.RemoveDisplayed(id);
        service.Remove(id);
        Assert.Equal((hasTray, hasTray ? 7 : AbstractNotificationService.NotSent), (service.HasChannel("tea"), id));
        service.RemoveChannel("tea");
        service.CancelAll();
        Assert.Equal(hasTray ? ["create tea", "hide 7", "remove 7", "close tea", "cancel"] : [], tray.Calls);
        Assert.Equal(AbstractNotificationService.NotSent, tray.Send(id, "tea", default));        // the tray does not override this Send
    }

    [Fact]
    public void A_pushed_message_is_published()
    {
        var remote = new FirebaseRemoteBehavior();
        var heard = new List<RemoteData>();
        var updater = game.Host.Scenes.Root.Add(new FirebasePushUpdater(remote));
        // Initialize stores the callback that the test calls by hand below, in place of a real
        // push. The updater then publishes the message as an event on the game's loop.
        remote.Initialize(updater.OnRemoteMsgRecieved);
        game.Host.Loop.Events.Listen<OnRemoteMessageRecievedEvent>(e => heard.AddRange(e.Messages));
        remote.RecievedCallback!([new("1", "Hi", "", new Dictionary<string, string>())]);
        Assert.Equal("Hi", Assert.Single(heard).Title);

        var log = new Log();
        var lines = new List<string>();
        log.Written += line => lines.Add(line.Text);
        // This route only writes to the log: one line for the message and one for each key with
        // its value.
        new GCMRemote(updater.OnRemoteMsgRecieved, log).OnPushRecieved("only logged", new Dictionary<string, object> { ["a"] = 1 });
        Assert.Equal(["GCM_REMOTE::only logged", "GCM_REMOTE::key:a value:1"], lines);
    }

    [Fact]
    public void A_platforms_board_answers_by_callback()
    {
        var board = new LeaderboardsService { Leaderboards = new Board() }.Get("any");
        long score = 0L;
        // The score is loaded inside the callback of the sending, so the board has stored 12
        // before it is asked.
        game.Tester.Do(() => board.SendScore(12, _ => board.LoadScore(1, loaded => score = loaded.Data.PlayerScore.Value)));
        Assert.Equal(12, score);
        Assert.Throws<MissingDependencyException>(() => new LeaderboardsService().Get("any"));
    }

    [Fact]
    public void The_clock_counts_milliseconds_and_a_missing_remote_value_reads_as_nothing()
    {
        var time = Manager.Require<TimeService>();
        // Both terms are in milliseconds, so the difference lies between 0 and 86,399,999. A
        // timestamp in seconds would fall far outside.
        long sinceMidnight = time.GetTimestamp() - Utils.ToEpochTime(Utils.ToMidnight(time.GetDateTimestamp()));
        Assert.InRange(sinceMidnight, 0, Utils.SecondsToMilliseconds(86_400) - 1);
        // A clock with nothing behind it reads zero and does not throw.
        Assert.Equal(0, new TimeService().GetTimestamp());

        var missing = game.Get<IRemoteConfigProvider>().GetValue("missing");
        Assert.Equal((false, false, 0), (missing.IsValid, missing.GetBool(), missing.GetLong()));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Stand_ins_are_slow_only_for_developers(bool isDevelopment)
    {
        var delays = new DummyDelays(game.Host.Application, new(isDevelopment ? new("--dev") : new()));
        // Takes effect only when the game was started with --dev; otherwise the request is ignored
        // and the answer is ready straight away.
        delays.EnableDelaysInEditor();
        Task<int> answer = null!;
        game.Tester.Do(() => answer = new DummyTaskResult(delays, DummyDelayTypes.Network).GetTask("ask", 42));
        game.Tester.Wait(0.5f);
        // Half a second is shorter than the pretended network delay, so a developer's answer is
        // still pending here and arrives in the Await below.
        Assert.Equal(!isDevelopment, answer.IsCompleted);
        Assert.Equal(42, game.Tester.Await(() => answer));
    }

    [Fact]
    public void Whoever_asks_a_slow_stand_in_has_to_wait()
    {
        // Switches the delays on directly, without the developer option, so that a caller's
        // waiting can be tested in an ordinary game.
        game.Get<DummyDelays>().Enable();
        Task<bool> answer = null!;
        game.Tester.Do(() => answer = game.Get<INotificationCenter>().RequestPermission());
        game.Tester.Wait(0.5f);
        Assert.False(answer.IsCompleted);
        Assert.True(game.Tester.Await(() => answer));
    }
}

using IronwakeServerShared.Services;
using static UI.Connection.ServerRequestState;

namespace Tests.Game.Server;

public class ClientTests
{
    [Fact]
    public void A_second_call_waits_for_the_first_or_is_refused_and_no_points_get_lost()
    {
        var script = new ScriptedServer();
        using var game = new TestGame(script);
        var server = game.Get<ServerManager>();
        var giveGroup = script.Hold(Calls.GetOrCreateCurrentGroupData_V2);
        var giveScore = script.Hold(Calls.IncrementPoints_V2);
        var giveClaim = script.Hold(Calls.Claim);
        var (groups, claims) = game.Tester.Await(async () =>
        {
            var asked = Task.WhenAll(server.GetCurrentGroupData("Me", "Base", default), server.GetCurrentGroupData("Me", "Base", default));
            var scored = Task.WhenAll(server.IncrementPoints(1, "Other", default), server.IncrementPoints(2, "Other", default));
            var claimed = Task.WhenAll(server.ClaimMail("a", default), server.ClaimMail("b", default));
            Assert.Equal(1, script.Count(Calls.IncrementPoints_V2));
            giveGroup(new() { Users = [new() { Id = "c", Points = 1 }, new() { Id = "a", Points = 5 }, new() { Id = "b", Points = 5 }] });
            giveScore(new());
            giveClaim(true);
            await scored;
            await server.SetLeaderboardNickName("Me");
            return (await asked, await claimed);
        });
        Assert.Equal([1, 2, 1],
            [script.Count(Calls.GetOrCreateCurrentGroupData_V2), script.Count(Calls.IncrementPoints_V2), script.Count(Calls.Claim)]);
        Assert.Same(groups[0], groups[1]);
        Assert.Equal(["a", "b", "c"], groups[0]!.Users!.Select(row => row.Id));
        Assert.Equal([true, null], claims);
        Assert.All(script.Asked, asked => Assert.Equal("0.1", asked.Options.Headers!.GetAll("version").Single().Value));
        Assert.All(script.Asked, asked => Assert.Equal(asked.Path.EndsWith("Info"), asked.Options.Deadline == null));
    }

    [Fact]
    public void An_upload_never_gets_ahead_of_the_disk()
    {
        var script = new ScriptedServer();
        using var game = new TestGame(script);
        var server = game.Get<ServerManager>();
        var states = game.Get<MetaCore>().States;
        var written = new TaskCompletionSource<bool>();
        Task<bool> upload = null!;
        game.Tester.Do(() => upload = server.Save(states, 5, written.Task));
        Assert.False(game.Tester.Await(() => server.Save(states, 6, Task.FromResult(true))));
        written.SetResult(false);
        Assert.False(game.Tester.Await(() => upload));
        Assert.Equal((0, default), (script.Count(Calls.Save), server.LastSaveTime));

        Assert.True(game.Tester.Await(() => game.Get<SavesManager>().Save(sendToServer: true)));
        Assert.Equal(game.Get<LocalSaveProvider>().ReadSaveNumber(), game.Tester.Await(() => server.Init())!.LastSaveNumber);
        Assert.NotEqual(default, server.LastSaveTime);
    }

    /// <summary>
    /// Such as the save after the second of two letters that are claimed together. Without it, the server would count that letter as given,
    /// and its copy of the save would not hold the gift.
    /// </summary>
    [Fact]
    public void What_is_to_be_uploaded_during_an_upload_follows_it()
    {
        var script = new ScriptedServer();
        using var game = new TestGame(script);
        var saves = game.Get<SavesManager>();
        var answer = script.Hold(Calls.Save);
        game.Tester.WaitInRealTimeUntil(() => game.Get<ServerManager>().IsOnline);
        game.Tester.Do(() => _ = saves.Save(sendToServer: true));
        Assert.False(game.Tester.Await(() => saves.Save(sendToServer: true)));
        answer(true);
        game.Tester.Wait(5);        // until somebody looks whether there is more to upload
        game.Tester.WaitInRealTimeUntil(() => script.Count(Calls.Save) == 2);
    }

    [Fact]
    public void The_nearest_board_is_a_running_one_or_the_next_of_which_anything_is_known()
    {
        using var game = new TestGame();
        var server = game.Get<ServerManager>();
        var may = new DateTime(2030, 5, 1);
        var boards = server.StartLeaderboardsInfo;
        boards["failed"] = default;
        Assert.False(server.GetNearestLeaderboardStartInfo(out _));
        boards["late"] = (false, may.AddDays(9));
        boards["soon"] = (false, may);
        boards["as soon"] = (false, may);
        Assert.True(server.GetNearestLeaderboardStartInfo(out var nearest) && nearest.Key == "soon");
        boards["running"] = (true, may.AddDays(20));
        boards["too"] = (true, may);
        Assert.True(server.GetNearestLeaderboardStartInfo(out nearest) && nearest.Key == "running");
    }

    [Theory]
    [InlineData(new[] { Success }, null, true), InlineData(new[] { Custom }, null, false), InlineData(new[] { Error }, "Leave it", false)]
    [InlineData(new[] { Error, Success }, "Try again", true), InlineData(new[] { InProgress }, "Leave it", false)]
    public void The_blocker_always_comes_down(ServerRequestState[] answers, string? tap, bool succeeds)
    {
        using var game = new TestGame();
        var windows = game.Get<UiWindowsManager>();
        var left = new Queue<ServerRequestState>(answers);
        Task<bool> request = null!;
        game.Tester.Do(() => request = windows.AskServer(1, () => Task.FromResult(left.Dequeue()), default));
        game.Tester.Wait(2);
        Assert.Equal(tap == null, request.IsCompleted);
        if (tap != null) game.Tester.Tap(tap);
        game.Tester.Wait(1);
        Assert.False(windows.IsActive<ServerRequestBlockerWindow>());
        Assert.Equal(succeeds, game.Tester.Await(() => request));
        Assert.Equal(answers[0] == InProgress, game.TakeFaults().Length > 0);
    }

    sealed class Platform(SignInStatus status, string id, Func<bool> signedIn) : IPlayGames
    {
        public int Availability => 0;
        public bool HasInstance => true;
        public bool DebugLogEnabled { get; set; }
        public bool IsAuthenticated => signedIn();
        public string UserId => id;
        public string UserDisplayName => "Name";

        public void Activate() { }
        public Task<SignInStatus> Authenticate() => Task.FromResult(status);
        public Task<SignInStatus> ManuallyAuthenticate() => Authenticate();
    }

    [Theory]
    [InlineData(SignInStatus.Success, "7", 0, true), InlineData(SignInStatus.Success, "0", 0, false),
        InlineData(SignInStatus.InternalError, "7", 99, false)]
    [InlineData(SignInStatus.Canceled, "7", 3, true), InlineData(SignInStatus.Canceled, "7", 99, false)]
    public void A_platforms_sign_in_counts_when_it_names_somebody_in_time(SignInStatus status, string id, int after, bool counts)
    {
        using var game = new TestGame();
        var application = game.Host.Application;
        var device = game.Get<ByDeviceIdProvider>();
        var platform = new Platform(status, id, () => game.Host.Loop.GameTime >= after);
        var client = new GooglePlaySocialClient(platform, device, game.Get<BuildMode>(), game.Get<GameFolders>(), application);
        Task<bool> signIn = null!;
        game.Tester.Do(() => signIn = client.Initialize());
        game.Tester.WaitUntil(() => signIn.IsCompleted, seconds: 6);
        Assert.Equal((counts, counts ? id : ""), (game.Tester.Await(() => signIn), client.GetIdAndNickName().Id));
        client.SwitchToDeviceId();
        Assert.Equal(device.GetIdAndNickName(), client.GetIdAndNickName());
        Assert.IsType<GooglePlaySocialClient>(IdProviderChoice.Make(application, onAndroid: true, onIos: false));
        game.Get<PreferencesProvider>().Write(IdProviderChoice.NoPlatformKey, true);
        Assert.Same(device, IdProviderChoice.Make(application, onAndroid: true, onIos: false));
        game.TakeFaults();
    }

    [Fact]
    public void Each_host_gets_a_secret_of_its_own_and_none_gets_it_in_the_clear()
    {
        using var game = new TestGame();
        string[] secrets = [.. new Uri?[] { null, new("http://127.0.0.1:1"), new("https://a.example"), new("https://b.example") }
            .Select(host => game.Get<PlayerSecret>().For("id", host))];
        Assert.Equal((secrets[0], 3), (secrets[1], secrets.Distinct().Count()));
        Assert.DoesNotContain(["http://a.example", "https://me:word@a.example", "file:///tmp"], ServerLink.IsAcceptable);
    }
}

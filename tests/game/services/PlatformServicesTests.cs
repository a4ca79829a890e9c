/*
 * Checks sign-in, cloud saves, reminders, push messages, version and flag parsing, and web
 * addresses. Tests that need the running game build a TestGame, act through its Tester and fetch
 * services with Get, while Restart begins a second run that still has what the first one stored.
 * The others call one class or function directly with tabled input. Each test builds its own
 * objects, so nothing carries over from one to the next.
 */
using static Platform.SignInStatus;

namespace Tests.Game.PlatformServices;

using RemoteConfigValue = Services.RemoteConfigValue;

public class PlatformServicesTests
{
    /// <summary>
    /// A player who never becomes authenticated: the silent attempt is always Canceled, and the
    /// prompt gives the answer chosen by the test.
    /// </summary>
    sealed class SignedOut(SignInStatus answer) : IPlayGames
    {
        /// <summary>
        /// Counts across both rounds, since Reset is called on the runtime and not on this client.
        /// </summary>
        public int Prompts { get; private set; }
        public int Availability => 0;
        public bool HasInstance => true;
        public bool DebugLogEnabled { get; set; }
        public bool IsAuthenticated => false;
        public string UserId => "0";
        public string UserDisplayName => "";

        public void Activate() { }
        public Task<SignInStatus> Authenticate() => Task.FromResult(Canceled);

        public Task<SignInStatus> ManuallyAuthenticate()
        {
            Prompts++;
            return Task.FromResult(answer);
        }
    }

    [Theory]
    [InlineData(Canceled, 1)]
    [InlineData(InternalError, 2)]
    public async Task The_player_is_prompted_only_so_often_until_the_game_disconnects(SignInStatus answer, int prompts)
    {
        var client = new SignedOut(answer);
        var signIn = new GooglePlayGamesAuthenticationRuntime(client, new());
        // Reset runs after each round, so the second must allow as many prompts again. With
        // InternalError the running total is 2 after round one and 4 after round two.
        for (int round = 1; round <= 2; round++, signIn.Reset())
        {
            // The first call returns the silent attempt's Canceled and the later four return the
            // prompt's answer. They keep returning it after prompting has stopped, as five calls
            // lead to one or two prompts.
            for (int i = 0; i < 5; i++) Assert.Equal(i == 0 ? Canceled : answer, await signIn.Authenticate());
            Assert.Equal(round * prompts, client.Prompts);
        }
    }

    [Fact]
    public async Task A_saved_game_is_listed_read_and_deleted_in_a_later_run()
    {
        var first = new TestGame();
        // The name holds a path step and underscores, and must come back unchanged from the
        // listing however it is stored.
        var written = await Cloud(first).Save("../a_Sep_b", new("ahoy"), force: true);
        using var game = first.Restart();
        var cloud = Cloud(game);
        var saves = new List<CloudSave>();
        // A save handle from the earlier run is not enough: this run has to Fetch before it can
        // Load.
        Assert.Equal("Missing save", (await cloud.Load(written.Data)).Error);

        await cloud.Fetch(saves);
        Assert.Equal("../a_Sep_b", Assert.Single(saves).Name);
        Assert.Equal("ahoy", (await cloud.Load(saves[0])).Data.DataString);

        await cloud.Delete(saves[0]);
        await cloud.Fetch(saves);
        Assert.Empty(saves);

        static CloudService Cloud(TestGame game) => game.Get<ServicesManager>().GetService<CloudService>()!;
    }

    [Fact]
    public void Reminders_follow_the_game_leave_out_what_is_about_to_happen_and_are_kept()
    {
        var game = new TestGame();
        var center = game.Get<LocalNotificationCenter>();
        game.Tester.Do(() => game.Get<GameResourcesModule>().TrySpend("Energy_Res", 3));
        game.Tester.Wait(1.1f);
        // Spending energy schedules exactly one reminder with this prefix, and its fire time is
        // the moment the next step travels towards.
        var full = Assert.Single(center.Scheduled, one => one.IntentData.StartsWith("energy&")).FireTime;

        // Moves the clock to four seconds before the reminder is due. After the wait that follows,
        // it must have been dropped as too close to be useful.
        game.Later(full - game.Get<ITimeProvider>().GetTime() - TimeSpan.FromSeconds(4));
        game.Tester.Wait(1.1f);
        Assert.DoesNotContain(center.Scheduled, one => one.IntentData.StartsWith("energy&"));

        // The callback looks into the save folder between the two runs, so it proves that the
        // reminders were written to disk and not just held in memory.
        game.Restart(meddle: folder => Assert.Contains(
            "comeback&", File.ReadAllText(Path.Combine(folder, LocalNotificationCenter.FileName)))).Dispose();
    }

    [Theory]
    [InlineData(2, "2024-05-10 17:00")]
    [InlineData(-5, "2024-05-10 00:00")]        // there it is still the ninth when the tenth begins
    public void A_day_is_reminded_of_at_the_players_own_hour(int zoneHours, string expected)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(zoneHours), "", "");

        // The given date is a UTC midnight that is first turned into a local day. At +2 it is
        // 02:00 on the tenth, so 19:00 that day is 17:00 UTC. At -5 it is 19:00 on the ninth,
        // which is that same midnight.
        Assert.Equal(DateTime.Parse(expected), new DateTime(2024, 5, 10).AsLocalToUtc(TimeSpan.FromHours(19), zone));
    }

    [Theory]
    [InlineData(23.5, 34)]
    [InlineData(9, 10)]
    [InlineData(23, 23)]
    [InlineData(51, 51)]
    public void Pushes_keep_out_of_this_morning_and_the_coming_night(double hour, double moved)
    {
        var today = new DateTime(2024, 5, 10, 0, 0, 0, DateTimeKind.Utc);
        var fireTime = today.AddHours(hour);
        // Now is 08:00. A push at 09:00 moves to 10:00, and one at 23:30 moves to 10:00 the next
        // day (hour 34). 23:00 itself is still allowed, and hour 51, 03:00 two days on, stays
        // because it lies beyond the coming night.
        PushUtility.SetSilent(ref fireTime, today.AddHours(8), TimeZoneInfo.Utc);

        Assert.Equal(today.AddHours(moved), fireTime);
    }

    [Fact]
    public void Pushed_messages_are_parsed_and_handed_on_in_batches()
    {
        List<List<RemoteData>> batches = [];
        var remote = new GCMRemote(batches.Add, new());
        // An empty text closes a batch. The first one has nothing to close and hands on nothing;
        // the last one hands on the two messages between them together.
        foreach (var text in new[]
        {
            "", "gcm.notification.title = Hi, gcm.notification.body = Come back, reward = gems, stray", "a=b", ""
        })
            remote.OnMessageLoaded(text);

        Assert.Equal(2, Assert.Single(batches).Count);
        // The title and body keys go to their own properties, so just the reward pair is left as
        // data. The piece without an equals sign is dropped.
        Assert.Equal(("Hi", "Come back", "[reward, gems]"),
            (batches[0][0].Title, batches[0][0].Message, string.Concat(batches[0][0].RecievedData)));
    }

    /// <summary>
    /// Compared as text, 1.10.0 would sort before 1.9.0 and force a needless update. Equal versions
    /// need none.
    /// </summary>
    [Theory]
    [InlineData("1.3.9", "1.4.0", true)]
    [InlineData("1.10.0", "1.9.0", false)]
    [InlineData("1.4.0", "1.4.0", false)]
    public void Versions_are_compared_as_numbers(string have, string need, bool tooOld) =>
        Assert.Equal(tooOld, new CheckVersionService().IsUpdateNeeded(have, need));

    [Theory]
    [InlineData("TRUE", true)]
    [InlineData("-7", true)]
    [InlineData("1,000", true)]
    [InlineData(" false ", false)]
    [InlineData("yes", false)]
    [InlineData(null, false)]
    public void A_remote_flag_is_a_word_or_a_number(string? text, bool expected) =>
        Assert.Equal(expected, new RemoteConfigValue(text).BooleanValue);

    [Theory]
    [InlineData("http://example.org/remote.json")]
    [InlineData("file:///etc/passwd")]
    [InlineData("//example.org/remote.json")]
    public async Task Other_hosts_are_reached_by_https_alone(string address)
    {
        using var game = new TestGame();

        Assert.Contains("not https", (await Assert.ThrowsAsync<EngineWebRequestException>(() => game.Get<IWeb>().Get(address))).Message);
    }
}

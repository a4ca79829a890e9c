/*
 * Checks what the game reports about itself and how answers from the web change it. Whole-game
 * tests play a while and read back the journal, a file with one JSON object per line. Others build
 * a provider or a group manager by hand from the game's own services, with a Network that records
 * events or a Page that gives a fixed answer. Several starts in a row share the same saved files,
 * so their order is part of those tests.
 */
using Moments;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests.Game.PlatformServices;

public class AnalyticsTests
{
    /// <summary>
    /// Stands for the web: null text means offline, and then Get throws at the call itself instead
    /// of returning a failed task.
    /// </summary>
    sealed class Page(string? text) : IWeb
    {
        public Task<string> Get(string address) => text == null ? throw new EngineWebRequestException("offline", 0) : Task.FromResult(text);
    }

    sealed class Network(AnalyticsNetworkType type, bool throws = false) : IAnalyticsNetwork
    {
        public List<IReadOnlyDictionary<string, object?>> Heard { get; } = [];
        public AnalyticsNetworkType Type => type;

        /// <summary>
        /// The throw is evaluated before Add is called, so a throwing network keeps an empty list.
        /// </summary>
        public void TrackEvent(string key, IReadOnlyDictionary<string, object?> parameters) =>
            Heard.Add(throws ? throw new IOException() : parameters);
    }

    /// <summary>
    /// Parses each line by itself, so one damaged line fails the calling test. The achievement
    /// tests use it too.
    /// </summary>
    internal static JObject[] Journal(TestGame game) =>
        [.. File.ReadLines(game.Get<PlatformFiles>().PathOf(AnalyticsJournal.FileName)).Select(JObject.Parse)];

    [Fact]
    public void A_fresh_game_reports_its_start_windows_stage_and_minutes_but_never_the_login()
    {
        var game = new TestGame(new TermsMoment());
        game.Host.Input.Enter = true;
        game.Tester.WaitUntil(() => game.Host.Scenes.Scene is Levels.BattleScene);
        game.Tester.Truce();
        // Just over a minute, so that the PlayTime event falls due.
        game.Tester.Wait(62);
        string[] names = [.. Journal(game).Select(line => (string)line["event"]!)];
        Assert.Superset(new HashSet<string>
        {
            "First_open", "PlayButton", "StartGame", "windowOpened3", "LevelStart", "PlayTime",
        }, names.ToHashSet());
        // Searches the text of the whole journal, so the id may not occur under any event or
        // parameter name.
        Assert.DoesNotContain(game.Get<ByDeviceIdProvider>().GetIdAndNickName().Id, string.Concat<JObject>(Journal(game)));

        using var second = game.Restart(new TermsMoment());
        second.Tester.Wait(1);
        Assert.Single(Journal(second), line => (string)line["event"]! == "First_open");
        // The journal goes on across the restart and still holds the first StartGame, hence Last.
        Assert.Equal("2", (string)Journal(second).Last(line => (string)line["event"]! == "StartGame")["parameters"]!["SessionNumber"]!);
        Assert.Equal(2, second.Get<IAnalyticsProvider>().CumulativeMinutes);
    }

    [Fact]
    public void A_knock_out_reports_the_offer_to_revive_and_the_frame_rate_of_that_battle()
    {
        using var game = new TestGame(new YardMoment());
        game.Tester.Wait(1);
        RunMoment.KnockOut(game.Tester);
        var journal = Journal(game);
        var frameRate = journal.Last(line => (string)line["event"]! == "frame_rate_data");
        Assert.Equal(game.Get<Levels.Level>().GetCurrentLevel(), (string)frameRate["parameters"]!["level"]!);
        Assert.Contains(journal, line => line.ToString().Contains("ReviveScreen"));
    }

    [Fact]
    public void The_file_is_capped()
    {
        using var game = new TestGame();
        // 150 events of 10,000 characters make about 1.5 million, enough to make the journal start
        // a second file.
        for (int i = 0; i < 150; i++) game.Get<IAnalyticsProvider>().TrackEvent("long", ("text", new string('x', 10_000)));

        var files = Directory.GetFiles(game.Get<GameFolders>().Player, AnalyticsJournal.FileName + "*");
        Assert.Equal(2, files.Length);
        // A file may pass the limit by the line that was written last; 11,000 bytes leave room for
        // one such event with its other fields.
        Assert.All(files, file => Assert.InRange(new FileInfo(file).Length, 1, AnalyticsJournal.MostBytes + 11_000));
    }

    [Fact]
    public void An_event_reaches_the_networks_of_its_mask_although_one_throws()
    {
        using var game = new TestGame();
        // The throwing network comes first in the list, so the others hear the event only if the
        // provider goes on after the fault.
        Network broken = new(AnalyticsNetworkType.AppMetrica, throws: true);
        Network first = new(AnalyticsNetworkType.FireBase), second = new(AnalyticsNetworkType.Services);
        IAnalyticsProvider provider = new AndroidAnalyticsProvider(
            [broken, first, second], game.Get<ByDeviceIdProvider>(),
            game.Get<PlayTime>(), game.Get<PreferencesProvider>(), game.Host.Loop.Log);

        // Without a mask the event goes to all three networks, with one only to Services: one
        // event for first, two for second.
        provider.TrackEvent("all", ("SessionNumber", 77));
        provider.TrackEvent("one", AnalyticsNetworkType.Services);

        Assert.Equal((1, 2), (first.Heard.Count, second.Heard.Count));
        // The provider adds DeviceId, while the SessionNumber given by the caller stays 77.
        Assert.Equal(["SessionNumber", "DeviceId"], first.Heard[0].Keys);
        Assert.Equal(77, first.Heard[0]["SessionNumber"]);
        // Only "all" reached the broken network, so exactly one fault is logged.
        Assert.Single(game.TakeFaults());
    }

    /// <summary>
    /// The first value is a list of bundles written as a string, with the bundle's data as a
    /// further string inside. The other two, a value that is no list and a file that breaks off,
    /// must leave the built-in gift in place.
    /// </summary>
    [Theory]
    [InlineData(
        """{ "rate_us_gift": "[{'Key':'rateus-gift','Type':'RewardDataBundle',"""
        + """'Data':'{_datas:[{ResourceId:\"Coins_Res\",Count:5}]}'}]" }""", "Coins_Res")]
    [InlineData("""{ "rate_us_gift": "nonsense" }""", "Crystals_Res")]
    [InlineData("""{ "rate_us_gift": """, "Crystals_Res")]
    public void A_kept_remote_value_changes_the_gift_at_the_next_start_and_a_damaged_one_does_not(string kept, string gift)
    {
        // The file is put into the player's folder as part of the restart, because kept values
        // take effect when a game starts.
        using var game = new TestGame().Restart(meddle: folder =>
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "platform")).FullName, "remote.json"), kept));

        Assert.Equal(gift, game.Get<EntitiesConfig>().Get<RewardDataBundle>("rateus-gift")!.Datas[0].ResourceId);
    }

    [Fact]
    public void The_group_is_drawn_once_for_each_test_and_outlasts_bad_answers()
    {
        using var game = new TestGame();
        // The rows below run in order, each on the history left by the one before. Test 1 stays at
        // 1_A even when only B is offered, offline or with a damaged answer; a disabled test gives
        // NA. Test 2 first meets an unlisted version and keeps NA when the version is listed
        // later. Test 3 has a new number and is drawn afresh.
        var version = AppRoot.GameVersion.ToString(3);
        (string? Answer, string Group)[] starts =
        [
            (null, "NA"),
            (Test(1, "A", version), "1_A"),
            (Test(1, "B", version), "1_A"),
            (null, "1_A"),
            ("{ damaged", "1_A"),
            ("""{ "enabled": false }""", "NA"),
            (Test(2, "B", "0.0.1"), "NA"),
            (Test(2, "B", version), "NA"),
            (Test(3, "B", version), "3_B"),
        ];
        Assert.Equal(starts.Select(start => start.Group), starts.Select(start => Start(start.Answer)).ToArray());

        // A history that cannot be parsed counts as none, so without an answer there is no group.
        File.WriteAllText(game.Get<PlatformFiles>().PathOf(game.Get<IapAbTesting>().localHistoryDataFile), "[1");
        Assert.Equal("NA", Start(null));

        string Start(string? answer)
        {
            // A new manager over the same files plays the part of a new start.
            var manager = new IapAbTestingManager(
                game.Get<IapAbTesting>(), game.Get<ServicesManager>(), game.Get<BuildMode>(), new Page(answer),
                game.Get<PlatformFiles>(), game.Get<IAnalyticsProvider>(), game.Get<ITimeProvider>(), game.Get<RandomStreams>(),
                game.Host.Loop.Log);
            game.Tester.Do(() => _ = manager.StartAsync());
            // The next manager reads the history from the file, so pending writes have to be on
            // disk by then.
            game.Get<SafeFolder>().Flush();
            return manager.GroupName;
        }

        // Probability 1 and a single group leave the draw one outcome, so the expected names are
        // certain.
        static string Test(int number, string group, string listed) => JsonConvert.SerializeObject(new IapAbTestConfig
        {
            enabled = true, probability = 1, abTestNumber = number, groups = [new(group, 1, [])], affectedVersions = [listed],
        });
    }
}

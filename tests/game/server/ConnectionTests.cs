using System.Net;
using System.Net.Sockets;
using IronwakeServerShared.Services;
using Moments;

namespace Tests.Game.Server;

/// <summary>Whole games, from their titles on, against real hosts and against their own servers.</summary>
public sealed class ConnectionTests(HostProcess host) : IClassFixture<HostProcess>
{
    const string Coins = "Coins_Res";

    static readonly TermsMoment title = new();

    StartOptions AtHost => At(host.Url);

    [Theory, InlineData(false), InlineData(true)]
    public void A_new_player_is_served_and_comes_back_to_no_conflict_with_his_id_in_no_log(bool hosted)
    {
        var options = hosted ? AtHost : null;
        var game = new TestGame(title, options: options);
        List<string> log = [];
        game.Host.Loop.Log.Written += line => log.Add(line.Text);
        var server = game.Get<ServerManager>();
        Assert.Equal(!hosted, server.InitDone);         // a host hears nothing before the terms, which name it
        Assert.Equal(hosted, game.Tester.Find<LicenseAgreementWindow>().FindAll<Text>().Any(text => text.Value.Contains("127.0.0.1")));
        Play(game);

        Assert.StartsWith("{", game.Tester.Await(() => game.Get<ServerLink>().Http.GetStringAsync("remote.json")));
        var letter = game.Tester.Await(() => server.GetMailItems(default))![0];
        Assert.True(game.Tester.Await(() => server.ClaimMail(letter.UniqueId!, default)));
        Assert.Equal(PromocodeResponseCode.Success, game.Tester.Await(() => server.ActivatePromocode("AHOY", default))!.Code);
        Assert.NotNull(game.Tester.Await(() => server.GetCurrentGroupData("Me", "Base", default)));
        Assert.Equal(12, game.Tester.Await(() => server.IncrementPoints(12, "Base", default))!.YourPoints);
        Assert.IsType<LeaderBoardsConfigShared>(game.Tester.Await(() => server.GetConfigByVersion(1, default)));
        Upload(game, coins: 77);
        game.Tester.Await(() => server.Init());
        Assert.DoesNotContain(log, line => line.Contains(server.UserId));

        using var again = game.Restart(title, options: options);
        Arrive(again);
        Assert.Equal(77, again.Get<GameResourcesModule>().Count(Coins));
    }

    [Theory, InlineData("Keep this one", 1), InlineData("Fetch this one", 2)]
    public void One_identity_in_two_folders_gets_the_save_and_then_the_choice(string choice, int coins)
    {
        var first = Play(new TestGame(title, options: AtHost));
        Upload(first, coins: 1);
        var folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        first.Get<SafeFolder>().Flush();
        File.Copy(Path.Combine(first.Get<GameFolders>().Player, "preferences.json"), Path.Combine(folder, "preferences.json"));
        using (var second = new TestGame(title, folder, AtHost))
        {
            Arrive(second);
            Assert.Equal(1, second.Get<GameResourcesModule>().Count(Coins));
            Upload(second, coins: 2);
        }

        var chosen = first.Restart(title, options: AtHost);
        chosen.Tester.WaitInRealTimeUntil(() => chosen.Get<UiWindowsManager>().IsActive<SavesConflictWindow>());
        chosen.Tester.Wait();
        chosen.Tester.Tap(choice);
        Arrive(chosen);
        Assert.Equal(coins, chosen.Get<GameResourcesModule>().Count(Coins));
        Assert.Equal(coins == 2, Directory.Exists(Path.Combine(chosen.Get<GameFolders>().Player, "SaveData.replaced")));

        using var settled = chosen.Restart(title, options: AtHost);
        Arrive(settled);
    }

    [Fact]
    public void A_fetch_that_failed_leaves_the_choice_and_what_is_then_kept_is_uploaded()
    {
        var script = new ScriptedServer(fromTheTitle: true);
        script.Answer(Calls.GetUserInfo, () => new AccountInfoResult { Result = true, LastSaveSource = "there", LastSaveNumber = 1000 });
        script.Answer(Calls.Load, () => new StatesResponse());
        script.Answer(Calls.Save, () => true);
        using var game = new TestGame().Restart(script);
        game.Tester.Wait();
        game.Tester.Tap("Fetch this one");
        game.Tester.Wait();
        game.Tester.Tap("Keep this one");
        Play(game);
        Assert.True(game.Tester.Await(() => game.Get<SavesManager>().Save(sendToServer: true)));
        Assert.NotEmpty(game.TakeFaults());
    }

    [Fact]
    public void A_recovery_code_leads_another_folder_to_the_save_and_stands_in_no_log()
    {
        var first = Play(new TestGame(title, options: AtHost));
        var began = first.Get<ITimeProvider>().GetTime().AddDays(-20);
        first.Get<MetaCore>().SavesCounterState.FirstStart = began;
        Upload(first, coins: 41);
        string code = first.Get<RecoveryCode>().Text.Split('@')[0];          // as earlier versions wrote it
        Assert.Equal(first.Get<ServerManager>().PublicId, first.Get<ServerManager>().SupportId);
        first.Dispose();

        var second = Play(new TestGame(title, options: AtHost));
        string ownId = second.Get<ServerManager>().UserId;
        List<string> log = [];
        second.Host.Loop.Log.Written += line => log.Add(line.Text);
        second.Tester.Do(() => second.Get<UiWindowsManager>().Show<RecoveryWindow>());
        second.Get<Machine>().Paste = () => "something else";
        second.Tester.Wait();
        second.Tester.Tap("Use a copied code");
        second.Get<Machine>().Paste = () => $" {code}\n";
        second.Tester.Tap("Use a copied code");
        second.Tester.Tap("Close the game");
        Assert.True(second.Get<Machine>().Ends);

        Assert.DoesNotContain(log, line => line.Contains(code[^64..]));
        var alone = second.Restart(title);
        Assert.Equal(ownId, alone.Get<ServerManager>().UserId);         // in his own game he stays who he was
        using var recovered = alone.Restart(title, options: AtHost);
        recovered.Tester.WaitInRealTimeUntil(() => recovered.Get<UiWindowsManager>().IsActive<SavesConflictWindow>());
        recovered.Tester.Wait();
        recovered.Tester.Tap("Fetch this one");
        Arrive(recovered);
        Assert.Equal(41, recovered.Get<GameResourcesModule>().Count(Coins));
        Assert.Equal(began, recovered.Get<ITimeProvider>().GetFirstStartGameTime());
    }

    /// <summary>The owner of a host needs this: at home he calls it 127.0.0.1.</summary>
    [Fact]
    public void A_recovery_code_leads_to_the_host_under_another_name_and_at_another_port()
    {
        using var owner = new TestGame();
        string id = owner.Get<ServerManager>().UserId, proof = owner.Get<PlayerSecret>().For(id, new("https://harbour.example"));
        var known = new Caller(host.Invoker, id, proof);
        owner.Tester.Await(() => known.Ask(Calls.GetUserInfo, (id, "Owner", "1.0.0")));
        Assert.True(owner.Tester.Await(() => known.Save(1000, "{}")));

        var game = Play(new TestGame(title, options: AtHost));
        Assert.True(game.Get<RecoveryCode>().Take(owner.Get<RecoveryCode>().Text + "harbour.example"));
        Upload(game, coins: 3);         // until the game ends he is who he was
        var moved = game.Restart(title, options: At("http://127.0.0.1:1"));
        Assert.Equal(id, moved.Get<ServerManager>().UserId);
        using var back = moved.Restart(title, options: AtHost);
        back.Tester.WaitInRealTimeUntil(() => back.Get<UiWindowsManager>().IsActive<SavesConflictWindow>());
    }

    /// <summary>The same happens when the host had another name before, or when its database comes from elsewhere.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whose_secret_was_damaged_is_somebody_new_at_once_with_his_save(bool hosted)
    {
        var options = hosted ? AtHost : null;
        var game = Play(new TestGame(title, options: options));
        Upload(game, coins: 41);
        string known = game.Get<ServerManager>().UserId;
        game.Get<PreferencesProvider>().Write("PlayerSecret", new string('7', 64));

        var refused = game.Restart(title, options: options);
        Arrive(refused);
        string id = refused.Get<ServerManager>().UserId;
        Assert.NotEqual(known, id);
        Assert.Equal(41, refused.Get<GameResourcesModule>().Count(Coins));
        Upload(refused, coins: 42);

        using var settled = refused.Restart(title, options: options);
        Arrive(settled);
        Assert.Equal((id, 42), (settled.Get<ServerManager>().UserId, settled.Get<GameResourcesModule>().Count(Coins)));
    }

    [Theory, InlineData("a proxy's password", 1), InlineData(Wire.WrongSecret, 2)]
    public void A_host_that_takes_nobody_is_asked_once_and_forgets_nobody(string refusal, int signIns)
    {
        var script = new ScriptedServer(fromTheTitle: true);
        script.Answer(Calls.GetUserInfo, () => Task.FromException<byte[]>(
            new Grpc.Core.RpcException(new(Grpc.Core.StatusCode.Unauthenticated, refusal))));
        using var game = Play(new TestGame(script));
        string id = game.Get<ServerManager>().UserId;
        Assert.Null(game.Tester.Await(() => game.Get<ServerManager>().Init()));
        Assert.Equal((signIns, game.Get<ByDeviceIdProvider>().MachineId), (script.Count(Calls.GetUserInfo), id));
        Assert.Single(game.TakeFaults());
    }

    [Fact]
    public void The_hosts_values_stay_when_he_makes_a_typo_or_is_gone()
    {
        string file = Path.Combine(host.Content, "files", "remote.json"), usual = File.ReadAllText(file);
        File.WriteAllText(file, """{ "interstitial_delay_seconds": "90" }""");
        var game = Play(new TestGame(title, options: AtHost));
        Assert.Equal("90", Value(game));
        File.WriteAllText(file, """{ "interstitial_delay_seconds": "9""");
        var later = game.Restart(title, options: AtHost);
        Arrive(later);
        File.WriteAllText(file, usual);
        Assert.Equal("90", Value(later));
        using var alone = later.Restart();
        Assert.Equal("90", Value(alone));

        static string? Value(TestGame game) => game.Get<IRemoteConfigProvider>().GetValue("interstitial_delay_seconds").GetString();
    }

    [Fact]
    public void A_host_that_never_answers_is_left_behind_and_the_code_for_it_can_be_copied()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var game = new TestGame(title, options: At($"http://{silent.LocalEndpoint}"));
        game.Tester.Tap("PLAY");
        game.Tester.WaitUntil(() => game.Get<UiWindowsManager>().IsActive<ConnectionErrorWindow>(), seconds: 30);
        game.Tester.Wait();
        game.Tester.Tap("Keep waiting");
        game.Tester.Tap("Play without internet");
        Arrive(game);
        Assert.False(game.Get<ServerManager>().IsOnline);

        string copied = "";
        game.Get<Machine>().Copy = text => copied = text;
        game.Tester.CloseAllPopUps();
        game.Tester.Do(() => game.Get<UiWindowsManager>().Show<SettingsPanel>());
        game.Tester.Wait();
        game.Tester.Tap("Open");
        game.Tester.Wait();
        game.Tester.Tap("Copy my code");
        game.TakeFaults();
        using var later = Play(game.Restart(title, options: AtHost));
        Assert.Equal(later.Get<RecoveryCode>().Text, copied);
    }

    [Fact]
    public void A_ban_holds_for_its_server_only_and_costs_no_save()
    {
        var game = Play(new TestGame(title, options: AtHost));
        Upload(game, coins: 5);
        var server = game.Get<ServerManager>();
        File.WriteAllText(Path.Combine(host.Content, "barred.json"), $$"""{ "Banned": ["{{server.PublicId}}"], "Muted": [] }""");
        Assert.True(SpinWait.SpinUntil(() => game.Tester.Await(() => server.Init())!.IsBanned, TimeSpan.FromSeconds(30)));
        game.TakeFaults();

        var banned = game.Restart(title, options: AtHost);
        banned.Tester.WaitInRealTimeUntil(() => banned.Get<UiWindowsManager>().IsActive<BanWindow>());
        using var alone = banned.Restart(title);
        Arrive(alone);
        Assert.Equal(5, alone.Get<GameResourcesModule>().Count(Coins));
    }

    [Theory]
    [InlineData("../../preferences", "{}"), InlineData("Meta.GameResources.GameResourcesState", "\0 no JSON")]
    [InlineData("Meta.GameResources.GameResourcesState", """{ "Version": 99 }""")]
    [InlineData("Meta.GameResources.GameResourcesState", """{ "$type": "System.IO.FileInfo, System.IO.FileSystem", "Version": 1 }""")]
    public void A_copy_that_cannot_be_used_changes_nothing_and_is_not_overwritten(string name, string text)
    {
        var script = new ScriptedServer(fromTheTitle: true);
        script.Answer(Calls.GetUserInfo, () => new AccountInfoResult { Result = true, LastSaveSource = "there", LastSaveNumber = 9 });
        script.Answer(Calls.Load, () => new StatesResponse { Success = true, States = [new(name, text)] });
        script.Answer(Calls.SetAvatarAndFrame, () => Task.FromResult<byte[]>([0xC1]));
        using var game = new TestGame(script);
        Assert.False(game.Get<LocalSaveProvider>().SaveExist());
        game.Tester.Do(game.Tester.Find<ErrorWindow>().Close);
        game.Tester.Wait();
        Play(game);
        Assert.False(game.Tester.Await(() => game.Get<SavesManager>().Save(sendToServer: true)));
        Assert.Equal(0, script.Count(Calls.Save));
        game.TakeFaults();
    }

    [Fact]
    public void A_clock_from_the_end_of_time_is_not_believed()
    {
        var script = new ScriptedServer(fromTheTitle: true);
        script.Answer(Calls.GetUtcTime, () => DateTime.MaxValue);
        using var game = Play(new TestGame(script));
        Assert.False(game.Get<ITimeProvider>().Synced);
        Assert.Single(game.TakeFaults());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_chat_comes_back_with_its_host_even_if_that_has_forgotten_everybody(bool forgets)
    {
        using var mortal = new HostProcess();
        using var game = Play(new TestGame(title, options: At(mortal.Url)));
        game.Tester.Do(() =>
        {
            game.Get<VisualTutorialsModule>().OpenAllDoors();
            game.Get<SceneLoader>().LoadMeta();
        });
        game.Tester.WaitInRealTimeUntil(() => game.Host.Scenes.Scope.TryGet<ChatProvider>()?.Available == true);
        var chat = game.Get<ChatProvider>();
        game.Tester.Do(() => chat.SendMessage("Before"));
        game.Tester.WaitInRealTimeUntil(() => chat.CurrentMessages.Count == 1);
        mortal.Kill();
        game.Tester.WaitInRealTimeUntil(() => !chat.Available);
        if (forgets) Directory.Delete(mortal.Data, true);
        mortal.Start();
        game.Tester.WaitInRealTimeUntil(() => chat.Available);
        Assert.Equal(forgets ? [] : ["Before"], chat.CurrentMessages.Select(message => message.Message));
        var code = game.Tester.Await(() => game.Get<ServerManager>().ActivatePromocode("AHOY", default));
        Assert.Equal(PromocodeResponseCode.Success, code!.Code);
        Upload(game, coins: 3);
        game.TakeFaults();
    }

    [Fact]
    public void Two_newcomers_at_one_host_see_each_other_on_the_board_and_hear_each_other()
    {
        using TestGame first = Play(new(title, options: AtHost)), second = Play(new(title, options: AtHost));
        foreach (var (game, cheers) in new[] { (first, 3000), (second, 4000) })
        {
            game.Tester.Do(() =>
            {
                game.Host.Scenes.Scope.Reach(1);
                game.Get<SceneLoader>().LoadMeta();
            });
            game.Tester.WaitForScene();
            game.Tester.AwaitRound();
            game.Tester.Cheer(cheers);
        }
        first.Tester.AwaitRound();
        Assert.Equal([(4000, false), (3000, true)], Best(first));
        Assert.Equal([(4000, true), (3000, false)], Best(second));
        first.Tester.WaitInRealTimeUntil(() => first.Get<ChatProvider>().Available);
        second.Tester.WaitInRealTimeUntil(() => second.Get<ChatProvider>().Available);
        first.Tester.Do(() => first.Get<ChatProvider>().SendMessage("Ahoy"));
        second.Tester.WaitInRealTimeUntil(() => second.Get<ChatProvider>().CurrentMessages is [.., { Message: "Ahoy" }]);

        // He is muted during his visit: what he typed stays, and he is told.
        second.Tester.Do(() => _ = second.Get<ServerManager>().MarkAsCheater(default));
        second.Tester.Do(() => second.Get<UiWindowsManager>().Show<UI.Chat.ChatWindow>());
        second.Tester.Wait();
        var window = second.Tester.Find<UI.Chat.ChatWindow>();
        window.Find<TextInput>()!.Value = "Hello?";
        second.Tester.Wait();
        second.Tester.Tap(window.FindAll<Picture>().First(picture => picture.Art == "paper_plane"));
        second.Tester.WaitInRealTimeUntil(second.Get<ChatProvider>().IsILocked);
        Assert.Equal("Hello?", window.Find<TextInput>()!.Value);
        Assert.Single(second.TakeFaults());

        static IEnumerable<(long, bool)> Best(TestGame game) => game.Get<Meta.GlobalLeaderboards.GlobalLeaderboardsModule>()
            .GetDisplayGroupDataShared("Base")!.Rows.Take(2).Select(row => (row.userData.Points, row.userData.IsYou));
    }

    static StartOptions At(string url) => new("--seed", "1", "--server", url);

    static TestGame Play(TestGame game)
    {
        game.Tester.Tap("PLAY");
        Arrive(game);
        return game;
    }

    static void Arrive(TestGame game)
    {
        game.Tester.WaitInRealTimeUntil(() => game.Get<SceneNames>().IsGameScene && !game.Get<ServerManager>().IsSaveSending);
        game.Tester.WaitForScene();
    }

    static void Upload(TestGame game, int coins)
    {
        var resources = game.Get<GameResourcesModule>();
        game.Tester.WaitInRealTimeUntil(() => !game.Get<ServerManager>().IsSaveSending);
        game.Tester.Do(() => resources.Add(Coins, coins - resources.Count(Coins)));
        Assert.True(game.Tester.Await(() => game.Get<SavesManager>().Save(sendToServer: true)));
    }
}

/*
 * Tests the leaderboards against a ScriptedServer, whose calls can be replaced, held, delayed or
 * lost after the server has answered. Points begin as cheers in the player's purse; a round, which
 * Tester.AwaitRound waits for, sends them to the server and brings back the group. When the group
 * is over, its prize is claimed and paid. Much of the code interrupts one of these steps and
 * checks that points count once and a prize is paid once. The tests share the field game, which
 * some replace by a game started from a copied disk, so the properties read it anew at each use.
 */
using Grpc.Core;
using Moments;
using Tests.Game.Server;

namespace Tests.Game.Social;

using IronwakeServerShared.Services;

public sealed class BoardTests : IDisposable
{
    /// <summary>
    /// Cheers lie in the purse as a resource until they are sent. Points puts both sides together:
    /// (0, 7) means that all seven still wait, (7, 0) that the server's answer has been booked.
    /// </summary>
    const string Base = "Base", Cheers = "Cheer_Res";

    readonly ScriptedServer script = new();
    /// <summary>
    /// Not readonly, because tests put a restarted game in its place. Dispose then closes the
    /// current one, so a test that swaps the game by hand must dispose of the former itself.
    /// </summary>
    TestGame game;

    public BoardTests() => game = Join(new(script));

    Tester Tester => game.Tester;
    GlobalLeaderboardsModule Boards => game.Get<GlobalLeaderboardsModule>();
    GameResourcesModule Resources => game.Get<GameResourcesModule>();
    UiWindowsManager Windows => game.Get<UiWindowsManager>();
    (int Sent, int Waiting) Points => (Boards.GetFullPoints(Base), Resources.Count(Cheers));

    /// <summary>
    /// Claims without any window and gives null when no prize was paid, be it for lack of one or
    /// because the call failed.
    /// </summary>
    LeaderboardPrize? Claim() => Tester.Await(() => game.Get<LeaderboardPrizes>().Claim(Base));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Asking_behind_the_blocker_gives_the_group_and_a_draw_lists_all_that_it_may_give()
    {
        Tester.Cheer(7);
        var group = Tester.Await(() => game.Get<GlobalLeaderboardManager>().GetCurrentGroupDataCall(1, Base, default));
        Assert.Equal(7, Assert.Single(group!.Users!, user => user.IsYou).Points);

        RewardList Set(int count) => new() { Rewards = [new() { Id = "Crystals_Res", Count = count }] };
        var rewards = game.Get<LeaderboardPrizes>().GetRewards([new RewardSettings { RewardSets = [Set(2), Set(3)] }]);
        // Both sets hold the same resource, and the list of possible rewards merges them into one
        // entry: 2 + 3 = 5.
        Assert.Equal(5, Assert.Single(rewards).Count);
    }

    [Fact]
    public void Points_are_counted_once_when_the_call_or_its_answer_is_lost_and_when_more_come_meanwhile()
    {
        // This call fails before the server hears of it, so nothing is counted and the cheers stay
        // in the purse.
        script.Answer(Calls.IncrementPoints_V2, () => Task.FromException<byte[]>(new IOException("away")));
        Tester.Cheer(7);
        Assert.Equal((0, 7), Points);
        script.Release(Calls.IncrementPoints_V2);
        // Now the server has answered but the game does not learn of it. To the game this looks
        // like the first failure, and it must be able to send the points again without doubling
        // them.
        AfterIncrement(() => throw new IOException("lost"));
        Tester.AwaitRound();
        Assert.Equal(2, game.TakeFaults().Length);

        script.OnAnswered = null;
        Tester.AwaitRound();
        // Seven, not 14: the server had counted the points when its answer was lost, and the
        // repetition added nothing.
        Assert.Equal((7, 0), Points);

        // Three cheers arrive while ten are being sent. Only the ten may be taken from the purse,
        // which leaves 7 + 10 = 17 sent and 3 waiting.
        AfterIncrement(() => Resources.Add(Cheers, 3));
        Tester.Cheer(10);
        Assert.Equal((17, 3), Points);
    }

    [Fact]
    public void Points_on_their_way_to_another_server_count_here_too()
    {
        script.Answer(Calls.IncrementPoints_V2, () => Task.FromException<byte[]>(new IOException("away")));
        Tester.Cheer(7);
        game.TakeFaults();
        script.Release(Calls.IncrementPoints_V2);
        // The failed call left a note of the points and of where they were sent. With another host
        // and group written into it, the note no longer fits this server, and the points must
        // still be counted here.
        var sent = game.Get<GlobalLeaderboardsState>().pointsOnTheirWay[Base];
        (sent.host, sent.groupId) = ("friends.example", Guid.NewGuid());
        Tester.AwaitRound();
        Assert.Equal((7, 0), Points);
    }

    [Fact]
    public void A_prize_that_is_paid_when_the_player_has_left_the_dock_is_shown_at_his_next_visit()
    {
        Tester.Cheer(5000);
        game.Later(TimeSpan.FromDays(8));
        Tester.AwaitRound();
        // Holds the answer back until answer is called, so that the player can leave while his
        // claim is open.
        var answer = script.Hold(Calls.ClaimUnclaimedRewards_V2);
        // Not awaited, because the claim cannot end before the answer is released further down.
        Tester.Do(() => _ = game.Get<GlobalLeaderboardManager>().TryClaimRewards(Base));
        Tester.WaitInRealTimeUntil(() => script.Count(Calls.ClaimUnclaimedRewards_V2) == 1);
        // Asks by a call that is not held for the very prize the claim is about, to hand it over
        // as the delayed answer.
        var won = Tester.Await(() => game.Get<ServerManager>().GetUnclaimedRewards(Base, TestContext.Current.CancellationToken))!;
        // Loading the scene again takes away the dock from which the claim was made; the answer
        // then finds nobody to show the prize to.
        Visit();
        answer(won);
        Tester.Wait();
        Visit();
        Tester.Do(() => game.Get<GlobalLeaderboardManager>().ShowGlobalLeaderboardWindow(Base));
        Tester.WaitInRealTimeUntil(Windows.IsActive<GlobalLeaderboardRewardsWindow>);

        void Visit()
        {
            Tester.Do(game.Get<SceneLoader>().LoadMeta);
            Tester.WaitForScene();
        }
    }

    [Fact]
    public void A_kill_between_sending_and_saving_sends_nothing_twice()
    {
        string disk = "";
        // The copy is made after the server's answer and before the game has booked it, the one
        // moment at which the two disagree.
        AfterIncrement(() => disk = game.CopyDisk());
        Tester.Cheer(25);
        game.Dispose();
        game = new(new ScriptedServer(), disk);
        // Checked before Join, which opens the door and waits for a round: the copied disk still
        // has all 25 cheers waiting.
        Assert.Equal(25, Resources.Count(Cheers));
        Join(game).Tester.AwaitRound();
        Assert.Equal((25, 0), Points);
    }

    [Fact]
    public void A_call_that_timed_out_and_arrives_after_its_points_were_sent_again_counts_nothing()
    {
        // The named call is kept back, and for the game it has timed out. DeliverDelayedCall lets
        // it reach the server later.
        script.DelayedCall = Calls.IncrementPoints_V2.Method.FullName;
        Tester.Cheer(7);
        Assert.Single(game.TakeFaults());
        Tester.Cheer(3);
        // The seven go out again on their own, without the three that came since. A repeated batch
        // must stay as it was for the server to know it again.
        Assert.Equal((7, 3), Points);
        // The late call is accepted without an error, but it may not count: the sum below is 10
        // and not 17.
        Assert.True(script.DeliverDelayedCall!().IsCompletedSuccessfully);
        Tester.AwaitRound();
        Tester.AwaitRound();
        Assert.Equal((10, 0), Points);
    }

    [Theory, InlineData("answer lost"), InlineData("call lost"), InlineData("call late"), InlineData("killed")]
    public void A_prize_is_paid_once_whatever_becomes_of_its_claim(string accident)
    {
        string claim = Calls.ClaimUnclaimedRewards_V2.Method.FullName, disk = "";
        Tester.Cheer(5000);
        game.Later(TimeSpan.FromDays(8));
        int cards = Resources.Count("MainCard_Res");
        // Both cases that begin with "call" keep the claim from the server. They part later: "call
        // lost" never delivers it, "call late" does.
        if (accident.StartsWith("call")) script.DelayedCall = claim;
        script.OnAnswered = path =>
        {
            if (path != claim || accident.StartsWith("call")) return;
            // The server has paid out and the game does not know it yet. The copy serves the case
            // "killed", the exception the case "answer lost".
            disk = game.CopyDisk();
            throw new IOException("lost");
        };
        Assert.Null(Claim());
        Assert.Single(game.TakeFaults());

        // The delayed call arrives between the next claim's question and its call.
        script.OnAnswered = path =>
        {
            if (accident == "call late" && path == Calls.GetUnclaimedRewards_V2.Method.FullName) script.DeliverDelayedCall!();
        };
        if (accident == "killed")
        {
            game.Dispose();
            game = new(new ScriptedServer(), disk);
            // The game started from the copy has to come back to the open claim by itself, so no
            // call of Claim is made here.
            Tester.WaitInRealTimeUntil(game.Get<UiWindowsManager>().IsActive<GlobalLeaderboardRewardsWindow>);
        }
        else Assert.Equal(1, Claim()?.Place);
        Assert.Null(Claim());
        // Ten cards, whichever way the prize came. The count was noted before the accident, so a
        // second payment would show as 20.
        Assert.Equal(cards + 10, Resources.Count("MainCard_Res"));
    }

    [Fact]
    public void A_prize_that_was_claimed_at_another_server_is_paid_there_alone()
    {
        Tester.Cheer(5000);
        game.Later(TimeSpan.FromDays(8));
        int cards = Resources.Count("MainCard_Res");
        // The claim reaches the server and its answer is lost, which leaves the game with a claim
        // of unknown outcome, tied to the host of that moment.
        script.OnAnswered = path => { if (path == Calls.ClaimUnclaimedRewards_V2.Method.FullName) throw new IOException("lost"); };
        PlayAt(new("http://127.0.0.1:1"));
        Assert.Null(Claim());
        Assert.Single(game.TakeFaults());
        script.OnAnswered = null;

        // At a different host the open claim must neither be paid nor be forgotten: nothing comes
        // here, and the prize follows on the return.
        PlayAt(null);
        Assert.Null(Claim());
        Assert.Equal(cards, Resources.Count("MainCard_Res"));
        PlayAt(new("http://127.0.0.1:1"));
        Assert.Equal(1, Claim()?.Place);
        PlayAt(null);

        // Sets the host by reflection. The scripted server answers under either setting, so the
        // value matters as a mark of which server is meant.
        void PlayAt(Uri? host) => typeof(ServerLink).GetProperty(nameof(ServerLink.Host))!.SetValue(game.Get<ServerLink>(), host);
    }

    [Fact]
    public void At_the_end_the_prize_comes_up_by_itself_and_is_paid_once()
    {
        int cards = Resources.Count("MainCard_Res");
        Tester.Cheer(5000);
        // Stores the present group as the one the player has seen, without opening the window.
        Boards.UpdateGroupDataShared(Base, Boards.GetActualGroupDataShared(Base)!);
        game.Later(TimeSpan.FromDays(8));
        Tester.AwaitRound();
        Tester.Wait(1);
        // Two pieces of news have been shown: others wait for the next visit now.
        typeof(UI.Hub.MetaSceneStarter).GetProperty(nameof(UI.Hub.MetaSceneStarter.PopUpCount))!
            .SetValue(game.Get<UI.Hub.MetaSceneStarter>(), 2);
        Tester.Back();          // the day's gift comes first
        Tester.TakeRewards();
        Tester.WaitUntil(game.Get<UiWindowsManager>().IsActive<GlobalLeaderboardWindow>);
        Tester.WaitInRealTimeUntil(game.Get<UiWindowsManager>().IsActive<GlobalLeaderboardRewardsWindow>);
        Assert.Equal(cards + 10, Resources.Count("MainCard_Res"));
        // Asked once with the prize on show and once after the windows are closed: neither may
        // find a prize to claim, and the cards stay at ten more.
        Assert.False(Tester.Await(() => game.Get<GlobalLeaderboardManager>().TryClaimRewards(Base)));
        Tester.CloseAllPopUps();
        Assert.False(Tester.Await(() => game.Get<GlobalLeaderboardManager>().TryClaimRewards(Base)));
        Assert.Equal(cards + 10, Resources.Count("MainCard_Res"));
    }

    /// <summary>
    /// The game ran on when the group ended, or was started since then, or plays with a host that tells nothing of ended groups.
    /// </summary>
    [Theory, InlineData("ran on"), InlineData("new start"), InlineData("older host")]
    public void A_prize_comes_with_the_list_in_which_it_was_won_or_with_none(string start)
    {
        bool hasList = start != "older host";
        // This is the gRPC status of a server that does not know a method. The game has to take it
        // as "no list" and still pay the prize.
        var unknown = new RpcException(new(StatusCode.Unimplemented, ""));
        if (!hasList) script.Answer(Calls.GetEndedGroup, () => Task.FromException<byte[]>(unknown));
        Tester.Cheer(5000);
        Tester.CloseAllPopUps();
        // The chart is looked at once while the group is running, before the eight days pass.
        ShowChart();
        Tester.CloseAllPopUps();
        game.Later(TimeSpan.FromDays(8));
        Tester.AwaitRound();
        Assert.Equal(0, Boards.GetFullPoints(Base));
        // The restarted game begins at the time the old one had reached; the group must stay ended
        // for it.
        if (start != "ran on") game = Join(game.Restart(script, at: game.Get<ITimeProvider>().GetTime()));
        ShowChart();
        if (!hasList) ShowChart();                              // he taps once more while the server is asked
        Tester.WaitInRealTimeUntil(Windows.IsActive<GlobalLeaderboardRewardsWindow>);
        Assert.Equal(hasList, Windows.IsActive<GlobalLeaderboardWindow>());
        // The list is the ended group's with its 5000 points, and it stands still instead of
        // climbing to a new place.
        if (hasList) Assert.Equal((5000, false), Own());
        Tester.CloseAllPopUps();
        ShowChart();
        Tester.Wait();
        // Once the prize has been shown, the chart turns to the new group, where the player has
        // nothing yet.
        Assert.Equal((0, false), Own());

        void ShowChart() => Tester.Do(() => game.Get<GlobalLeaderboardManager>().ShowGlobalLeaderboardWindow(Base));

        (long Points, bool IsClimbing) Own()
        {
            var list = Tester.Find<GlobalLeaderboardScrollRect>();
            // Rows that are not active are passed over before ItemData is read, since the list may
            // hold some without data.
            var row = list.FindAll<GlobalLeaderboardPlaceView>().First(row => row.ActiveInTree && row.ItemData!.userData.IsYou);
            return (row.ItemData!.userData.Points, list.IsAnimating);
        }
    }

    [Fact]
    public void The_prize_of_a_sale_that_is_over_is_handed_over_on_its_board_alone()
    {
        var manager = game.Get<GlobalLeaderboardManager>();
        var windows = game.Get<UiWindowsManager>();
        new SaleBoardMoment().Play(Tester);
        var sales = game.Get<LeaderboardEventsModule>().CurrentLeaderboardEventConfigs;
        // Read before the sales are cleared, as the configuration that tells the type is gone
        // afterwards.
        string type = sales[SaleBoardMoment.Schedule].ResourceSpendLeaderboardType;
        Tester.Back();
        game.Later(TimeSpan.FromDays(8));
        sales.Clear();
        Tester.Do(() => manager.ShowGlobalLeaderboardWindow(type));
        // The row of tabs may be missing or merely inactive; either way there is no path from here
        // to other boards.
        Assert.False(Tester.Find<ResourceSpendGlobalLeaderboardWindow>().Find<UI.TabRow>()?.Active ?? false);
        Tester.WaitInRealTimeUntil(windows.IsActive<GlobalLeaderboardRewardsWindow>);
        Tester.Back();
        // Leaving the prize closes the board as well, because its sale is over.
        Assert.False(windows.IsActive<ResourceSpendGlobalLeaderboardWindow>());
    }

    [Fact]
    public void A_board_of_which_the_server_has_long_said_nothing_warns_of_that()
    {
        Boards.UpdateGroupDataShared(Base, Boards.GetActualGroupDataShared(Base)!);
        // From here on the server answers without a group, so the stored one grows two hours old.
        script.Answer(Calls.GetOrCreateCurrentGroupData_V2, () => (GroupDataShared_V2?)null);
        game.Later(TimeSpan.FromHours(2));
        Tester.AwaitRound();
        Tester.Open<GlobalLeaderboardWindow>();
        Tester.Tap("OK");
        Assert.False(game.Get<UiWindowsManager>().IsActive<GlobalLeaderboardWindow>());
    }

    [Fact]
    public void The_lock_counts_whole_days_since_the_group_began()
    {
        game.Later(TimeSpan.FromDays(1.9));
        // 1.9 days count as one whole day: a lock of one day is open and a lock of two is not.
        Assert.Equal([true, false], [IsActiveFor(days: 1), IsActiveFor(days: 2)]);

        bool IsActiveFor(int days) => game.Get<LocksResolver>().IsUnlocked(new ByGlobalLeaderboardActiveLock { ActiveDayCount = days });
    }

    [Fact]
    public void The_panel_takes_turns_with_the_season_ticket_once_that_has_no_gifts()
    {
        game.Host.Scenes.Scope.OpenDoors("SeasonTicket");
        // The dock is loaded again after the door has opened, and the panels are looked up after
        // that.
        Tester.Do(game.Get<SceneLoader>().LoadMeta);
        Tester.WaitForScene();
        Tester.CloseAllPopUps();
        var pass = game.Get<Meta.BattlePass.QuestBattlePassModule>();
        var place = Tester.Find<ResourceHudPanelsController>();
        var panel = Tester.Find<LeaderboardPanel>();
        Tester.Do(() => pass.AddPoints(230));
        Assert.True(pass.HasRewardsToClaim);
        Tester.Wait();
        // The timeout is the expected result: for 12 seconds, longer than the 7 allowed for a turn
        // below, the panel must not come to the front while gifts are waiting.
        Assert.Throws<TimeoutException>(() => Tester.WaitUntil(IsInFront, seconds: 12));
        Tester.Do(() =>
        {
            for (int level = 0; level <= 2; level++)
                if (pass.CanClaim(level, default)) pass.Claim(level, default);
        });
        Tester.CloseAllPopUps();
        Tester.WaitUntil(IsInFront, seconds: 7);
        // Coming to the front is not enough; the panel has to leave it again for the turns to be
        // proved.
        Tester.WaitUntil(() => !IsInFront(), seconds: 7);

        // The positions are compared with a tolerance of less than one unit, not for equality, as
        // they are floating-point numbers.
        bool IsInFront() => Math.Abs(panel.CanvasPosition.X - place.CanvasPosition.X) < 1;
    }

    [Fact]
    public void A_new_group_begins_without_the_old_points_but_counts_new_ones_before_it_was_looked_at()
    {
        Boards.UpdateGroupDataShared(Base, Boards.GetActualGroupDataShared(Base)!);
        // Added straight to the purse and not sent before the group ends. These nine belong to the
        // old group and must not turn up in the new one, neither sent nor waiting.
        Resources.Add(Cheers, 9);
        game.Later(TimeSpan.FromDays(8));
        Tester.AwaitRound();
        Assert.Equal((0, 0), Points);
        // Place 0 stands for a group in which the player has no place yet. It changes with his
        // first points, though he never opened the chart.
        Assert.Equal(0, Boards.GetActualPanelViewData(Base).Place);
        Tester.Cheer(4);
        Tester.AwaitRound();
        Assert.Equal((4, 0), Points);
        Assert.NotEqual(0, Boards.GetActualPanelViewData(Base).Place);
    }

    [Fact]
    public void At_rest_the_dock_asks_once_in_five_seconds_and_a_fight_never()
    {
        int Asked() => script.Count(Calls.GetOrCreateCurrentGroupData_V2) + script.Count(Calls.GetUnclaimedRewards_V2)
            + script.Count(Calls.GetConfigByVersion_V2) + script.Count(Calls.GetInfo) + script.Count(Calls.IncrementPoints_V2);
        int before = Asked();
        // 31 seconds hold six rounds of five seconds, with one second to spare. Six calls in all
        // mean that a round at rest makes a single one of the calls counted above.
        Tester.Wait(31);
        Assert.Equal(before + 6, Asked());

        var episode = game.Get<DefinitionsProvider>().Get<EpisodeConfig>("E01_Hospital");
        Tester.Do(() => game.Get<Levels.BattleEntry>().TryStart(new(new(EpisodeType.EpisodeDefault, episode))));
        Tester.AwaitBattle();
        before = Asked();
        // Cheers are waiting now, which would be a reason to send, and 11 seconds would hold two
        // rounds. In a battle neither may happen.
        Resources.Add(Cheers, 5);
        Tester.Wait(11);
        Assert.Equal(before, Asked());
    }

    [Theory]
    [InlineData(3, 5, 2, 3)]        // among the rows, past one
    [InlineData(3, 3, 3, 3)]        // of equals the earlier leads
    [InlineData(57, 5, 2, 2)]       // below the rows, lifted into them: he is still not listed
    [InlineData(57, 1, 57, 2)]
    public void Without_the_server_the_seen_group_is_shown_with_the_points_gained_since(int place, int gained, int newPlace, int rows)
    {
        List<LeaderBoardUserDataShared_V2> users = [new() { Id = "a", Points = 200 }, new() { Id = "b", Points = 103 }];
        // The player stands in the list only at place 3. At place 57 just YourPlace and YourPoints
        // tell of him.
        if (place == 3) users.Add(new() { Id = "me", Points = 100, IsYou = true });
        var ends = game.Get<ITimeProvider>().GetTime().AddDays(1);
        Boards.UpdateGroupDataShared("Other", new() { Users = users, YourPlace = place, YourPoints = 100, EndTime = ends });
        Boards.AddUnseenPoints("Other", gained);
        var group = Boards.GetActualGroupDataShared("Other", withPoints: true)!;
        // Gaining 5 makes 105, which passes the 103 of "b" and gives place 2. Gaining 3 only
        // equals it, and gaining 1 from place 57 passes nobody.
        Assert.Equal((newPlace, 100L + gained, rows), (group.YourPlace, group.YourPoints, group.Users!.Count));
        // The gained points go into what is returned, not into the stored group, which keeps its
        // 100.
        Assert.Equal(100, Boards.GetSeenGroupDataShared("Other")!.YourPoints);
        Assert.True(Boards.ShouldRemindToUpdate("Other"));
    }

    [Theory, InlineData(90, 10, 100), InlineData(10, 90, 100), InlineData(50, 2, 100), InlineData(150, 40, 100), InlineData(150, 120, 100)]
    [InlineData(4, 1, 2), InlineData(5, 5, 0)]
    public void The_list_arrives_at_the_new_place_from_anywhere_and_only_then_counts_as_seen(int from, int to, int rows)
    {
        var real = Boards.GetActualGroupDataShared(Base)!;
        GroupDataShared_V2 Group(int place, int count) => BoardFigure.GroupLike(real, place, count);
        // The starting group has at least five rows, so that places 4 and 5 exist in it even when
        // the server's next group has two rows or none.
        Boards.UpdateGroupDataShared(Base, Group(from, Math.Max(rows, 5)));
        script.Answer(Calls.GetOrCreateCurrentGroupData_V2, () => Group(to, rows));
        Tester.AwaitRound();
        Tester.Do(() => game.Get<UiWindowsManager>().Show<GlobalLeaderboardWindow>());
        Tester.Wait(0.3f);
        // After 0.3 seconds the list is still on its way, and a player who left now would not have
        // seen his new place. Equal places leave nothing to tell apart.
        if (from != to) Assert.Equal(from, Boards.GetSeenGroupDataShared(Base)!.YourPlace);
        Tester.Wait(6);
        Assert.Equal(to, Boards.GetSeenGroupDataShared(Base)!.YourPlace);
        Assert.Equal([to], Shown().Where(row => row.userData.IsYou).Select(row => row.placeNumber));
        // With no rows there is nobody but the player, and the check passes on an empty list.
        Assert.All(Shown().Where(row => !row.userData.IsYou), row => Assert.InRange(row.placeNumber, 1, rows));

        // With his row out of view he is pinned below the others.
        Tester.Drag(Tester.Find<GlobalLeaderboardScrollRect>(), new(0, 1500));
        Tester.Wait(1);
        // One row and no more: the pinned row must not appear beside his ordinary one.
        Assert.Single(Shown(), row => row.userData.IsYou);

        IEnumerable<LeaderBoardUserDataSharedToDisplay> Shown() =>
            game.Host.Canvas.FindAll<GlobalLeaderboardPlaceView>().Where(view => view.ActiveInTree).Select(view => view.ItemData!);
    }

    [Fact]
    public void When_the_schedule_is_over_for_good_the_servers_board_runs_the_sale_and_clears_it_each_round()
    {
        const int Sale = SaleBoardMoment.Schedule;
        game.Host.Scenes.Scope.OpenDoors("Events");
        Tester.Wait(6);
        Assert.Equal(0, script.Count(Calls.GetInfo));         // its door has not opened yet

        // The start lies so far back that the schedule has run out, and a sale that comes on now
        // must come from the server's board.
        game.Get<TemporaryEventsState>().temporaryEvents =
            [new(), new(), new() { eventIndex = 0, startSchedulePeriodTime = new DateTime(2020, 1, 5) }];
        int cleared = 0;
        // Clearings of other schedules are left out of the count.
        game.Host.Scenes.Scope.Listen<WasPastEventCleared>(e => cleared += e.ScheduleIndex == Sale ? 1 : 0);
        Tester.Wait(16);
        Assert.True(game.Get<ResourceSpendModule>().IsOn(Sale));
        Assert.Equal((1, 2), (cleared, script.Count(Calls.GetInfo)));        // once for each board
        game.Later(TimeSpan.FromDays(7));
        Tester.Wait(16);
        // A week later a new round has begun: one more clearing and two more questions. Within a
        // round, waiting does not repeat either.
        Assert.Equal((2, 4), (cleared, script.Count(Calls.GetInfo)));
    }

    [Fact]
    public void Wins_and_parcels_earn_cheers_only_behind_the_charts_lock()
    {
        // This game is not passed through Join, so its door to the charts stays shut.
        using var newcomer = new TestGame();
        // The smallest amounts are compared, so one episode that gives fewer than 10 cheers, or
        // one parcel that gives fewer than 5, is enough to fail.
        Assert.Equal([(0, 0), (10, 5)], [Earned(newcomer), Earned(game)]);

        static (int Win, int Parcel) Earned(TestGame player)
        {
            var all = player.Get<DefinitionsProvider>();
            var applier = player.Get<RewardsApplier>();
            // The pattern takes ids that begin with E0 or E1, apart from the opening episode
            // E00_WakeUp.
            var wins = all.GetAllOf<EpisodeConfig>().Where(episode => episode.Id is ['E', '0' or '1', ..] and not "E00_WakeUp");
            var parcels = all.GetAllOf<MissionSettings>();
            return (wins.Min(episode => Sum(applier.RollRewards(episode.winRewards))),
                parcels.Min(parcel => Sum(applier.PickRandomScaledRewards(parcel.Rewards, RewardSource.DailyMission))));
        }

        static int Sum(List<ResourceRewardData> rewards) => rewards.Where(one => one.Id == Cheers).Sum(one => one.Count);
    }

    /// <summary>
    /// Opens the door behind which the charts lie and waits for the first round, so that a test
    /// begins with a group. It returns the same game, which lets calls be chained.
    /// </summary>
    static TestGame Join(TestGame game)
    {
        game.Host.Scenes.Scope.OpenDoors("Radio");
        game.Tester.AwaitRound();
        return game;
    }

    /// <summary>
    /// Runs meddle after every answer to an increment call until OnAnswered is set anew; it
    /// replaces a handler set before. If meddle throws, the answer is lost to the game although the
    /// server has done its work.
    /// </summary>
    void AfterIncrement(Action meddle) => script.OnAnswered = path =>
    {
        if (path == Calls.IncrementPoints_V2.Method.FullName) meddle();
    };
}

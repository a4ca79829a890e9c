/*
 * Plays a new player's days in a running game and checks what the daily, weekly, badge, ad and
 * season lists count, pay and forget. A test makes events through `Dock`, moves the clock with
 * `SkipDays` or restarts with `ComeBack`, then reads rows, points and the ledger. Work that pays
 * goods is wrapped in `Do`, so that it runs within the game's loop. The clock starts at noon on a
 * Monday, so one skipped day passes one midnight and seven reach the next week. Two tests build a
 * list by hand, to give it a task or group of their own.
 */
using Moments;

namespace Tests.Game.Quests;

public class QuestListTests : QuestTest
{
    /// <summary>
    /// Looked up in `Game` at each use and not kept in a field, because `ComeBack` puts a new game
    /// in its place and a module of the old one would still show the old state.
    /// </summary>
    DailyQuestsModule Daily => Game.Get<DailyQuestsModule>();
    WeeklyQuestModule Weekly => Game.Get<WeeklyQuestModule>();
    AchievementsModule Badges => Game.Get<AchievementsModule>();

    [Fact]
    public void A_claim_pays_points_and_a_chest_pays_goods_once_each()
    {
        // Before anything is done a claim pays 0 points and the chest at 20 stays shut.
        Assert.Equal((0, false), (Daily.Claim("DailyCheer_Task"), Daily.TryGetRewards(20)));
        Do(Dock.DoMostOfADay);
        Assert.Equal((20, 0), (Daily.Claim("DailyCheer_Task"), Daily.Claim("DailyCheer_Task")));
        // The claim has paid no coins, only points, and the same 20 went to the season's pass.
        Assert.Equal((0, 20), (Ledger.Count(Coins), Game.Get<QuestBattlePassModule>().Points));
        // `[5..^5]` cuts "Daily" and "_Task" off, so "DailyCheer_Task" reads "Cheer". It stands
        // last because it is the one already claimed.
        Assert.Equal(
            ["Days", "Merges", "Trams", "Parcels", "Stages", "Upgrades", "Energy", "Cheer"],
            Daily.GetAllQuests().Select(row => row.Id[5..^5]));

        // 20 points open the chest at 20 once. The one at 40 is still out of reach, as opening a
        // chest adds no points.
        Do(() => Assert.Equal((true, false, false), (Daily.TryGetRewards(20), Daily.TryGetRewards(20), Daily.TryGetRewards(40))));
        // Neither a restart nor a clock that goes two days back and forth may count as a new day,
        // or the same task and chest would pay twice. The 300 coins are those of the one chest.
        ComeBack(0);
        SkipDays(-2);
        SkipDays(2);    // a clock set back and forth again
        Assert.Equal((0, false, 300), (Daily.Claim("DailyCheer_Task"), Daily.TryGetRewards(20), Ledger.Count(Coins)));
    }

    [Fact]
    public void The_day_and_the_week_begin_anew_each_in_its_time()
    {
        Do(Dock.DoMostOfADay);
        Daily.Claim("DailyDays_Task");
        SkipDays(1);
        // Monday's kills are gone from the daily row, which shows these 7 alone, while the weekly
        // row adds them to Monday's 340 and shows 347.
        Dock.Repeat<EnemyKilledEvent>(7);
        Assert.Equal(((7, 200), 0), (Row(Daily.GetAllQuests(), "DailyCheer_Task").Progress, Daily.TotalProgress.Points));
        Assert.Equal(20, Daily.Claim("DailyDays_Task"));
        Assert.Equal(((347, 3000), (2, 4)), WeeklyProgress());
        // From Tuesday noon to the next Monday noon. The weekly kills fall back to 0, and the days
        // to 1, since being there on the new Monday counts already.
        SkipDays(6);
        Assert.Equal(((0, 3000), (1, 4)), WeeklyProgress());

        ((int, int), (int, int)) WeeklyProgress() =>
            (Row(Weekly.GetAllQuests(), "WeeklyCheer_Task").Progress, Row(Weekly.GetAllQuests(), "WeeklyDays_Task").Progress);
    }

    [Fact]
    public void What_is_done_at_midnight_comes_by_letter_and_fills_the_season_once_the_notes_can_be_opened()
    {
        // The first midnight passes with the notes still shut, so the day's unclaimed rewards give
        // neither a letter nor season points. The same day played again with the notes open gives
        // both.
        Do(Dock.DoMostOfADay);
        SkipDays(1);
        Assert.Equal((0, 0), (Letters.Length, Game.Get<QuestBattlePassModule>().Points));
        Dock.OpenDoors("Notes");
        Do(Dock.DoMostOfADay);
        SkipDays(1);
        Assert.Equal((1, 100), (Letters.Length, Game.Get<QuestBattlePassModule>().Points));
        // Nothing is done on this day, but the login task alone is worth 20 points, enough for the
        // first chest and its 300 coins. `[1..]` leaves out the letter of the day before.
        SkipDays(1);
        Assert.Equal(["300 Coins"], Letters[1..]);      // for coming by
    }

    [Fact]
    public void A_task_for_members_waits_for_those_who_are_in_the_club_or_were_when_its_time_was_over()
    {
        var task = new LoginTask { neededCount = 1, shouldBeLockedByMonthlyCard = true, Reward = Reward(Coins, 7) };
        // The list reads this variable through the lambda each time it asks, so the test can move
        // the end of the list's time after the list is built.
        var over = TimeSpan.Zero;
        // The task starts with its count at 1 of 1 and nothing claimed, so that only the
        // membership can hold it back.
        var list = new TaskList(Game.Get<TaskServices>(), [task], new() { [task.Id] = 1 }, [], RewardSource.Quests)
        {
            TimeSinceEnd = () => over,
        };
        Assert.Equal((false, 0, 0), (list.HasClaimable, list.Claim(task), list.TakeUnclaimed().Count));
        Do(() => Game.Get<ShopModule>().Process(Game.Get<VIPCardConfig>()));
        Assert.True(list.HasClaimable);
        // By now the membership bought above has run out, and the finished task is locked again.
        SkipDays(32);
        Assert.False(list.HasClaimable);
        // Puts the end three days back, to day 29 after the purchase, when the membership still
        // ran. What counts for leftovers is that moment and not today.
        over = TimeSpan.FromDays(3);
        Assert.Equal("7 Coins", Describe(list.TakeUnclaimed()));
    }

    /// <summary>
    /// Each row is the inside of one definition with a single flaw, and a word that the reader's
    /// message about it must hold.
    /// </summary>
    [Theory]
    [InlineData("AutoResetAchievement", """ "task": { "Kind": "LoginTask", "neededCount": 1 } """, "maxClaimsPerDay")]
    [InlineData("SeasonTasksConfig", """ "tasks": [], "rewards": [{ "points": 1, "rewards": [] }] """, "no bar")]
    public void Check_tells_of_what_could_be_claimed_without_end_or_never(string kind, string json, string fault)
    {
        var folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        // With `$$` only double braces are filled in and single ones stay as JSON. The first row
        // becomes { "A_AutoResetAchievement": { "task": … } } in AutoResetAchievement.json.
        File.WriteAllText(Path.Combine(folder, kind + ".json"), $$"""{ "A_{{kind}}": { {{json}} } }""");
        var faults = DefinitionReader.Read(folder, typeof(IronwakeGame).Assembly).Faults;
        // Deleted before the assertion, so that a failing test leaves no folder behind.
        Directory.Delete(folder, true);
        Assert.Contains(faults, found => found.ToString().Contains(fault));
    }

    [Fact]
    public void What_the_content_no_longer_has_is_dropped()
    {
        var state = Game.Get<DailyQuestModuleState>();
        // One progress and one claim have an id without a definition. The known id beside them
        // shows that the restart drops just the strangers and keeps the 50.
        state.progresses["Gone_Task"] = 3;
        state.progresses["DailyCheer_Task"] = 50;
        state.claimedTasks.Add("Gone_Task");
        ComeBack(0);
        // Fetched again, as the restart has made a new game with a state object of its own.
        state = Game.Get<DailyQuestModuleState>();
        Assert.Equal(
            (false, 50, 0), (state.progresses.ContainsKey("Gone_Task"), state.progresses["DailyCheer_Task"], state.claimedTasks.Count));
    }

    [Fact]
    public void Steps_of_a_badge_are_claimed_one_by_one_the_lowest_first()
    {
        Dock.Repeat<EnemyKilledEvent>(7000);
        Assert.True(Badges.CanGetRewards("Cheer_Badge"));
        List<(int, int)> shown = [];
        for (int claim = 0; claim < 3; claim++)
        {
            // The row is asked for anew each round, since a claim moves the badge on to its next
            // step. 7000 kills show as 1000 of 1000, then 6000 of 6000, then 7000 of 20,000.
            var row = Row(Badges.GetAllAchievements(), "Cheer_Badge");
            shown.Add(row.Progress);
            // The third call finds its step unfinished and pays nothing, so the crystals stay at
            // 10 + 20.
            Do(row.OnClaim!);
        }
        Assert.Equal([(1000, 1000), (6000, 6000), (7000, 20_000)], shown);
        Assert.Equal((10 + 20, false), (Ledger.Count(Crystals), Badges.CanGetRewards("Cheer_Badge")));
    }

    [Fact]
    public void A_group_shows_its_first_member_that_is_not_done_with()
    {
        var all = Game.Get<DefinitionsProvider>();
        var group = new AchievementsGroup { achievements = [all.Get<Achievement>("Cheer_Badge"), all.Get<Achievement>("Merges_Badge")] };
        // A module with a state and config of its own, apart from the game's. It is disposed at
        // the end of the test.
        using var list = new AchievementsModule(
            new(), new() { achievements = [group] }, Game.Get<TaskServices>(), Game.Get<Meta.RewardSave.RewardSaveModule>());
        Assert.Equal((true, false), (list.TryGenerateTasks(), list.TryGenerateTasks()));
        Do(Dock.DoMostOfADay);
        Assert.False(list.HasCompletedAchievements);        // the second's merges wait their turn
        Dock.Repeat<EnemyKilledEvent>(70_000);
        // Four claims use up the steps of the first badge. Only then does the group show the
        // second, whose merges were counted all along and are ready at once.
        for (int step = 0; step < 4; step++) Do(Row(list.GetAllAchievements(), "Cheer_Badge").OnClaim!);
        Assert.Equal(("Merges_Badge", true), (Assert.Single(list.GetAllAchievements()).Id, list.HasCompletedAchievements));
    }

    [Fact]
    public void The_fridge_opens_on_the_first_list_with_a_badge()
    {
        var helper = Game.Get<QuestsAndAchievementsHelper>();
        // Enough to finish something in all three lists: 200 kills for the day, 3000 for the week,
        // 1000 for the badge's first step. The window then depends on the order of the lists
        // alone, and emptying one leads to the next.
        Dock.Repeat<EnemyKilledEvent>(3000);
        Do(() => Assert.IsType<DailyQuestsWindow>(helper.OpenQuestsWindow()));
        Do(() => Empty(Daily));
        Do(() => Assert.IsType<WeeklyQuestsWindow>(helper.OpenQuestsWindow()));
        Do(() => Empty(Weekly));
        Do(() => Assert.IsType<AchievementsWindow>(helper.OpenQuestsWindow()));
        Do(() => Badges.GetRewards("Cheer_Badge"));
        SkipDays(0);
        Assert.False(helper.ShouldShowPoi(QuestType.Season));

        Dock.OpenDoors("SeasonTicket");
        SkipDays(0);
        Assert.True(helper.ShouldShowPoi(QuestType.Season));
        // Opening the season's list is what takes its mark away, with nothing claimed.
        Do(() => helper.OpenQuestsWindow(QuestType.Season));
        Assert.False(helper.ShouldShowPoi(QuestType.Season));

        // Claims the rows before the chests, because the chests open only on the points that the
        // rows pay.
        static void Empty(IDailyWeeklyQuestModule list)
        {
            foreach (var row in list.GetAllQuests()) row.OnClaim!();
            foreach (var chest in list.Config.rewards) list.TryGetRewards(chest.points);
        }
    }

    [Fact]
    public void The_thank_you_box_opens_once_a_day_and_a_surplus_completes_it_again()
    {
        var module = Game.Get<AutoResetAchievementsModule>();
        var box = Game.Get<DefinitionsProvider>().Get<AutoResetAchievement>("ThankYouBox_Shop");
        Dock.Repeat<AdWatchEvent>(9);
        Assert.False(module.GetRewards(box));
        // Written straight into the state to get a surplus. The next ad makes it 23, and one box
        // takes 10 and leaves 13 of 10: complete again, yet not to be opened until tomorrow.
        Game.Get<AutoResetAchievementsModuleState>().progresses[box.Id] = 22;
        Dock.Repeat<AdWatchEvent>(1);
        Do(() => Assert.Equal((true, false), (module.GetRewards(box), module.GetRewards(box))));
        Assert.Equal(((13, 10), true, false), (module.GetProgress(box), module.IsCompleted(box.Id), module.CanGetAnyRewards));
        SkipDays(1);
        // Ten ads make 10 and not 23, so the surplus of 13 did not outlive midnight.
        Dock.Repeat<AdWatchEvent>(10);
        Assert.Equal(((10, 10), true), (module.GetProgress(box), module.CanGetAnyRewards));
    }

    [Fact]
    public void The_fair_begins_anew_only_after_its_whole_bar_was_collected()
    {
        var fair = Game.Get<AdsFestivalModule>();
        Dock.Repeat<AdWatchEvent>(8);
        // Each of the five steps (3, 6, 10, 15, 20) fills a fifth of the bar. 8 ads pass two steps
        // and half the way from 6 to 10: 2.5 / 5 = 0.5.
        Assert.Equal((0.5f, true, false), (fair.GetProgress(), fair.CanClaimRewards, fair.ShouldShowPoi));
        Dock.Repeat<AdWatchEvent>(14);
        Do(() => Assert.All([3, 6, 10, 15], count => Assert.True(fair.TryClaimProgressReward(count))));
        // The step at 20 is reached but not collected, so the 22 points and the collected marks
        // live through this midnight. Once it is taken, the next midnight clears both.
        SkipDays(1);
        Do(() => Assert.Equal((22, false, true), (fair.Points, fair.TryClaimProgressReward(3), fair.TryClaimProgressReward(20))));
        SkipDays(1);
        Assert.Equal((0, false), (fair.Points, fair.IsCollected(3)));
    }

    [Fact]
    public void Asking_for_badges_and_counting_a_kill_allocate_nothing_and_asking_changes_nothing()
    {
        Dock.OpenDoors("SeasonTicket", "Week");
        Game.Get<SevenDaysEventQuestModule>().TryInitEvent();
        SkipDays(0);
        var helper = Game.Get<QuestsAndAchievementsHelper>();
        var week = Game.Get<SevenDaysEventQuestStarter>();
        var pass = Game.Get<QuestBattlePassModule>();
        var fair = Game.Get<AdsFestivalModule>();
        var boxes = Game.Get<AutoResetAchievementsModule>();
        // Taken once, like the modules and the enum's values, so that looking them up is not
        // measured as part of asking.
        var dock = Dock;
        var types = Enum.GetValues<QuestType>();
        string Saved() => string.Concat(Game.Get<IReadOnlyList<IStateWrapper>>().Select(state => state.SerializedState));
        void Ask()
        {
            foreach (var type in types) helper.ShouldShowPoi(type);
            // `|` and not `||`: each property must be read even when an earlier one is true.
            _ = week.ShouldShowPoiForAllEvents | week.CanShow | pass.HasRewardsToClaim | fair.ShouldShowPoi | boxes.CanGetAnyRewards;
        }

        string before = Saved();
        // This first round also warms the code up, so that what is set up on first use does not
        // count as an allocation below.
        Ask();
        Assert.Equal(before, Saved());

        dock.Repeat<EnemyKilledEvent>(1300);        // a badge's step waits from here on
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        // From 1300 to 1400 kills no step is crossed, as the badge's lie at 1000 and 6000. This
        // measures plain counting and not a completion.
        dock.Repeat<EnemyKilledEvent>(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }
}

/*
 * Checks when temporary events begin, rest, give way and are passed over, using small schedules
 * built by hand. The helpers make events and schedules, Of wraps them in a TemporaryEventsModule
 * over the shared state field, and On sets the clock before a starter or StartNextEvent moves a
 * schedule on. Visit and Follow turn a run of days into a short string to compare. Days are dates
 * in March 2024, and the last test instead reads definitions from a temporary folder.
 */
using Tests.Game.Economy;
using Lock = Data.Locks.Lock;

namespace Tests.Game.Events;

public class ScheduleTests : EconomyTest
{
    /// <summary>
    /// Kinds are told apart by class: IsOn&lt;Fair&gt; and NextStartOf&lt;Fair&gt; look for this
    /// one, and Sale serves as the other kind.
    /// </summary>
    sealed class Fair : TemporaryEventConfigBase
    {
        public override TemporaryEventType TemporaryEventType => TemporaryEventType.Farm;
    }

    sealed class Sale : TemporaryEventConfigBase
    {
        public override TemporaryEventType TemporaryEventType => TemporaryEventType.ResourceSpend;
    }

    sealed class FairStarter(TemporaryEventsModule schedules, SavesManager saves) : ScheduleStarter<Fair>(schedules, saves);

    /// <summary>
    /// Every module from Of works on this one state, so a helper that starts another run within the
    /// same test has to clear it first.
    /// </summary>
    readonly TemporaryEventsState state = new();

    static DateTime March(int day) => new(2024, 3, day, 0, 0, 0, DateTimeKind.Utc);         // the 3rd is a Sunday

    /// <summary>
    /// The length is the days on, and the rest is added before the next event may begin. Without a
    /// lock the event is open.
    /// </summary>
    static Fair Lasting(int days, int rest = 0, Lock? opens = null) =>
        new() { EventDuration = TimeSpan.FromDays(days), EventCooldown = TimeSpan.FromDays(rest), OpenLock = opens };

    static TemporarySchedule InTurn(params TemporaryEventConfigBase[] events) =>
        new() { ScheduleDays = [.. events.Select(one => new ScheduleDay { TemporaryEventConfig = one })] };

    /// <summary>
    /// Days count from Monday as 1, so the 4th is day 1, the 10th is day 7, and day 8 is the Monday
    /// of a second week. A schedule naming day 8 or later repeats only after two weeks.
    /// </summary>
    static TemporarySchedule Weekly(Fair? first, params (int Day, Fair Event)[] days) => new()
    {
        ShouldConsiderDaysOfWeek = true,
        StartTemporaryEventConfig = first,
        ScheduleDays = [.. days.Select(day => new ScheduleDay { DayOfWeek = day.Day, TemporaryEventConfig = day.Event })],
    };

    TemporaryEventsModule Of(params TemporarySchedule[] schedules) =>
        new(state, new() { TemporarySchedules = schedules }, Game.Get<LocksResolver>(), Game.Get<ITimeProvider>(), Game.Get<MainLoop>());

    /// <summary>
    /// Ten in the morning, while events are dated from midnight: a one-day event is still on at
    /// that hour, and one of an hour has passed.
    /// </summary>
    void On(int day) => Game.Get<ITimeProvider>().SyncTime(SystemTimer.GetTicks(), March(day).AddHours(10));

    /// <summary>
    /// A player comes on those days. For each: the day on which the current event began, the one on which the next is due, and a * while
    /// one is on.
    /// </summary>
    string Visit(TemporarySchedule schedule, params int[] days)
    {
        state.temporaryEvents.Clear();
        var schedules = Of(schedule);
        // Select is lazy and Join draws from it in order, so each day is played to its end before
        // the clock moves to the next.
        return string.Join(' ', days.Select(day =>
        {
            On(day);
            new FairStarter(schedules, Game.Get<SavesManager>()).Start();
            if (!schedules.TryGetStartDate(0, out var start) || !schedules.TryGetNextStartOfPeriod(0, out var next)) return "none";
            return $"{start.Day}-{next.Day}{(schedules.IsOn<Fair>() ? "*" : "")}";
        }));
    }

    [Fact]
    public void Events_begin_and_rest_on_their_days()
    {
        // The first event runs on the 6th and 7th and rests on the 8th, so the next is due on 6 +
        // 2 + 1 = 9. That one is over by the 12th and the following is due on the 13th, but the
        // player comes only on the 15th, and it begins then.
        Assert.Equal("6-9* 6-9 9-13* 9-13 15-18*", Visit(InTurn(Lasting(2, 1), Lasting(3, 1)), 6, 8, 9, 12, 15));
        Assert.Equal("4-7 7-11* 7-11 11-14*", Visit(Weekly(null, (1, Lasting(2)), (4, Lasting(3))), 6, 7, 10, 11));
        // The opening event holds the schedule until the next Monday, the 11th, so the Thursday
        // event of the 7th is left out.
        Assert.Equal("6-11* 6-11 11-14*", Visit(Weekly(Lasting(1), (1, Lasting(2)), (4, Lasting(3))), 6, 7, 11));
        // One who comes on Friday the 8th joins the Thursday event in progress, dated from the 7th
        // and not from the visit. Compare the schedules in turn, where a late visit moves the
        // start.
        Assert.Equal("7-11*", Visit(Weekly(null, (1, Lasting(2)), (4, Lasting(3))), 8));
        Assert.Equal("10-17*", Visit(Weekly(null, (7, Lasting(2))), 10));
        Assert.Equal("8-15* 15-22*", Visit(Weekly(null, (5, Lasting(3)), (12, Lasting(3))), 10, 17));         // on their last day, a Sunday
        Assert.Equal("4-11* 11-18*", Visit(Weekly(null, (1, Lasting(2)), (8, Lasting(2))), 4, 11));
        Assert.Equal("6-9* 6-9", Visit(InTurn(Lasting(2, 1)), 6, 2));         // a clock set back starts nothing
    }

    [Fact]
    public void A_weekly_event_may_last_an_hour()
    {
        var hour = new Fair { EventDuration = TimeSpan.FromHours(1) };
        Assert.Equal("6-13 6-13 13-20", Visit(Weekly(null, (3, hour)), 6, 8, 13));          // at ten it is over already
    }

    [Fact]
    public void An_event_that_is_announced_is_left_to_its_window_also_between_silent_ones()
    {
        var rush = Game.Get<DefinitionsProvider>().Get<TemporaryEventConfigBase>("SoupRun_Event");
        ScheduleDay[] days = [new() { TemporaryEventConfig = Lasting(1) }, new() { TemporaryEventConfig = rush }];
        var schedule = new TemporarySchedule { ScheduleDays = days };
        var schedules = Of(schedule);
        var starter = new FairStarter(schedules, Game.Get<SavesManager>());
        On(6);
        starter.Start();
        On(7);
        starter.Start();
        // The event is due, but the starter refuses it because it is an announced one, so the test
        // begins it by hand as its window would.
        Assert.Equal((false, true), (starter.CanStart, schedules.ShouldEventStart(0)));
        Assert.Same(rush, schedules.StartNextEvent(0));
        // Once the announced event has run its full length the list wraps round to the fair, and
        // the starter may act again.
        On(7 + rush.FullLength.Days);
        starter.Start();
        Assert.True(schedules.IsOn<Fair>());
    }

    /// <summary>
    /// In turn: sales from the 6th and the 8th put the fair on the 10th; after it come sales on the
    /// 11th and 13th, so the next is on the 15th. By weekdays the fair is on day 8, the 11th, and
    /// returns two weeks later on the 25th. The locked fair between the sales never counts.
    /// </summary>
    [Theory, InlineData(false, 10, 15), InlineData(true, 11, 25)]
    public void A_kind_is_awaited_through_the_others_before_it(bool weekly, int first, int second)
    {
        var sale = new Sale { EventDuration = TimeSpan.FromDays(2) };
        ScheduleDay[] days =
        [
            new() { DayOfWeek = 3, TemporaryEventConfig = sale },
            new() { DayOfWeek = 4, TemporaryEventConfig = Lasting(1, 0, Closed) },
            new() { DayOfWeek = 5, TemporaryEventConfig = sale },
            new() { DayOfWeek = 8, TemporaryEventConfig = Lasting(1) },
        ];
        var schedules = Of(new TemporarySchedule { ShouldConsiderDaysOfWeek = weekly, ScheduleDays = days });
        On(6);
        schedules.StartNextEvent(0);
        Assert.Equal(March(first), schedules.NextStartOf<Fair>());
        On(8);
        schedules.StartNextEvent(0);
        On(first);
        schedules.StartNextEvent(0);
        Assert.Equal(March(second), schedules.NextStartOf<Fair>());
    }

    [Fact]
    public void A_kind_is_awaited_in_all_its_schedules_and_in_none_that_has_not_begun()
    {
        var days = InTurn(Lasting(1), Lasting(1)).ScheduleDays;
        var first = new TemporarySchedule { StartTemporaryEventConfig = Lasting(3), ScheduleDays = days };
        var schedules = Of(first, Weekly(null, (5, Lasting(1))));
        On(6);
        // Neither schedule has been started, so there is no date to reckon from and the answer is
        // null.
        Assert.Null(schedules.NextStartOf<Fair>());
        schedules.StartNextEvent(1);
        Assert.Equal(March(8), schedules.NextStartOf<Fair>());          // it is the current one, and still to begin
        On(8);
        schedules.StartNextEvent(0);
        // The nearest date wins: the opening event of schedule 0 ends on the 11th, while the
        // weekly fair returns only on the 15th.
        Assert.Equal(March(11), schedules.NextStartOf<Fair>());
    }

    [Fact]
    public void A_locked_event_is_passed_over_without_delay()
    {
        // The locked events take up no days: the third follows straight on the 8th, and on the
        // 11th the list passes the locked last one and wraps to its first.
        Assert.Equal("6-8* 8-11* 11-13*", Visit(InTurn(Lasting(2), Lasting(5, 0, Closed), Lasting(3), Lasting(4, 0, Closed)), 6, 8, 11));
        Assert.Equal("6-8*", Visit(InTurn(Lasting(5, 0, Closed), Lasting(2)), 6));
        Assert.Equal("none", Visit(InTurn(Lasting(1, 0, Closed), Lasting(1, 0, Closed), Lasting(1)), 6));
    }

    [Fact]
    public void Only_the_due_schedule_moves_on_and_its_old_event_is_current_while_it_is_cleared()
    {
        var brief = Lasting(1);
        var next = Lasting(1);
        var lasting = Lasting(9);
        var schedules = Of(InTurn(lasting), InTurn(brief, next));
        var starter = new FairStarter(schedules, Game.Get<SavesManager>());
        On(6);
        starter.Start();
        List<(string, int, TemporaryEventConfigBase)> heard = [];
        // Listening begins after the first start, so only the change on the 7th is heard. Each
        // handler reads the current event at the moment of the call, which shows that clearing
        // comes before the switch; schedule 0, busy for nine days, stays silent.
        Game.Get<EventBroker>().Listen<WasPastEventCleared>(
            e => heard.Add(("cleared", e.ScheduleIndex, schedules.GetAllCurrentEvents()[1])));
        Game.Get<EventBroker>().Listen<WasEventChanged>(e => heard.Add(("changed", e.ScheduleIndex, schedules.GetAllCurrentEvents()[1])));
        On(7);
        starter.Start();
        Assert.Equal([("cleared", 1, brief), ("changed", 1, next)], heard);
    }

    [Fact]
    public void What_was_reached_ends_with_the_event_that_is_played_whichever_schedule_that_has()
    {
        var sale = new Sale { EventDuration = TimeSpan.FromDays(3) };
        // The fair of schedule 0 is the one played from the 4th to the 8th, so the daily changes
        // of schedule 1 on the 5th, 6th and 7th go unreported. From the 8th schedule 0 has a sale
        // and schedule 1 takes over, until the fair returns on the 11th.
        Assert.Equal(("4:0 8:0 8:1 9:1 10:1 11:0", "4:0 8:0 8:1 9:1 10:1 11:0"), Follow(InTurn(Lasting(4), sale), InTurn(Lasting(1))));
        // Here no other fair follows the one that ends on day 8.
        Assert.Equal(("4:0 8:1 10:0", "4:0 4:1 8:1 10:0 11:1"), Follow(InTurn(sale, Lasting(1, 0, Closed)), InTurn(Lasting(4), sale)));

        (string Ended, string Changed) Follow(params TemporarySchedule[] all)
        {
            state.temporaryEvents.Clear();
            var schedules = Of(all);
            // Both listeners capture this variable, so they label what they hear with the day that
            // the loop has reached.
            int day = 4;
            List<string> ended = [], changed = [];
            // The broker belongs to the game and outlives this call, so the listeners are
            // disposed; otherwise those of the first Follow would still answer during the second.
            using var clearing = Game.Get<EventBroker>().Listen<WasPastEventCleared>(e =>
            {
                if (schedules.EndsPlayed<Fair>(e.ScheduleIndex)) ended.Add($"{day}:{e.ScheduleIndex}");
            });
            using var changing = Game.Get<EventBroker>().Listen<WasEventChanged>(e =>
            {
                if (schedules.ChangesPlayed<Fair>(e)) changed.Add($"{day}:{e.ScheduleIndex}");
            });
            for (; day < 14; day++)
            {
                On(day);
                new FairStarter(schedules, Game.Get<SavesManager>()).Start();
            }
            return (string.Join(' ', ended), string.Join(' ', changed));
        }
    }

    [Fact]
    public void A_soup_run_keeps_its_progress_while_another_schedule_begins_one()
    {
        var run = Game.Get<DefinitionsProvider>().GetAllOf<SupplyRunTemporaryEventConfig>()[0];
        var schedules = Of(InTurn(run), InTurn(run));
        var progress = new LevelScenarioProgressModule(new(), Game.Get<GlobalChestViewSettings>());
        IStart tries = new SupplyRunsModule(
            new(), Game.Host.Scenes.Scope, Game.Get<SupplyRunsGlobalConfig>(), schedules, Ledger, progress, Game.Get<SavesManager>());
        tries.Start();
        schedules.StartNextEvent(0);
        progress.TryUpdateMaxProgress(run.EpisodeConfig, 0.5f);
        // The same run begins in the second schedule while the first still plays it, and the
        // progress must survive. Only a new start in schedule 0 resets it to zero.
        schedules.StartNextEvent(1);
        Assert.Equal(0.5f, progress.GetMaxProgress(run.EpisodeConfig));
        schedules.StartNextEvent(0);
        Assert.Equal(0, progress.GetMaxProgress(run.EpisodeConfig));
    }

    [Fact]
    public void A_shortened_schedule_begins_again()
    {
        // The saved index 5 points past a schedule that now has two events. It has to count as due
        // and start again from the first, not fail on the index.
        state.temporaryEvents.Add(new() { eventIndex = 5, startSchedulePeriodTime = March(1), wasStartConfigPassed = true });
        var first = Lasting(2);
        var schedules = Of(InTurn(first, Lasting(2)));
        On(6);
        Assert.True(schedules.ShouldEventStart(0));
        Assert.Same(first, schedules.StartNextEvent(0));
        Assert.True(schedules.IsOn<Fair>());
    }

    [Theory]
    [InlineData("", "never plays Hidden_Event")]
    [InlineData("\"OpenLock\": { \"Kind\": \"CompositeLock\", \"type\": \"OR\" }, ", null)]          // how an event is retired
    public void The_content_check_finds_an_event_that_is_always_behind_another_of_its_kind(string opens, string? fault)
    {
        var folder = Directory.CreateTempSubdirectory("ironwake");
        // With two dollar signs only the doubled braces are filled in, so the single ones stay
        // plain JSON. Both events are of one kind and last a day (86400 seconds), so in parallel
        // schedules the second is always hidden unless the first is locked.
        File.WriteAllText(Path.Combine(folder.FullName, "BossRushTemporaryEventConfig.json"), $$"""
            {
              "Played_Event": { {{opens}}"EventDuration": 86400, "BossConfigsWithDelay": [] },
              "Hidden_Event": { "EventDuration": 86400, "BossConfigsWithDelay": [] }
            }
            """);
        File.WriteAllText(Path.Combine(folder.FullName, "GlobalTemporaryEventConfig.json"), """
            { "GlobalTemporaryEventConfig": { "TemporarySchedules": [
                { "ScheduleDays": [{ "TemporaryEventConfig": "Played_Event" }] },
                { "ScheduleDays": [{ "TemporaryEventConfig": "Hidden_Event" }] }
            ] } }
            """);
        var faults = DefinitionReader.Read(folder.FullName, typeof(GlobalTemporaryEventConfig).Assembly).Faults;
        // Deleted before the assertions, so that a failing one does not leave the folder behind.
        folder.Delete(recursive: true);
        // Only messages about schedules matter here, so other faults found in this tiny folder
        // cannot upset the result.
        var told = faults.Select(one => one.Message).Where(message => message.Contains("schedule"));
        if (fault == null) Assert.Empty(told);
        else Assert.Contains(fault, Assert.Single(told));
    }
}

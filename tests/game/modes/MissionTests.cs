/*
 * Checks the daily missions: MissionsModule holds the display of four, the stage, the tickets and
 * the refreshes, while MissionMode starts or sweeps a mission taken from that display. The tests
 * compare stock and module state before and after a win, a time-out, a sweep, a kill of the game
 * or a change of day. The last one needs no battle and gives hand-built configs to
 * MissionsValidator.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Modes;

public sealed class MissionTests : ModeTest
{
    MissionsModule Missions => Get<MissionsModule>();

    [Fact]
    public void A_win_pays_what_the_card_showed_even_if_the_game_is_killed_before_the_exit()
    {
        var mission = Missions.GetMissionsForDisplay()[0];
        // The totals must be worked out before the run, while the stock is untouched. ToDictionary
        // throws on a repeated key, so the rewards of one mission must have different ids.
        var expected = Missions.GetRewards(mission).ToDictionary(reward => reward.Id, reward => Count(reward.Id) + reward.Count);
        Enter(() => Get<MissionMode>().TryStart(mission));
        Tester.Do(Get<Level>().LevelScenario.ForceFinish);
        // Waits for the save to end, since the game made by AfterKill can know only what was
        // stored by then.
        Tester.Do(() => Get<SavesManager>().Save().Wait());

        using var next = Game.AfterKill();
        Assert.All(expected, pair => Assert.Equal(pair.Value, next.Get<GameResourcesModule>().Count(pair.Key)));
        var missions = next.Get<MissionsModule>();
        // One win moves the stage from 0 to 1, takes one of the four tickets and leaves a full
        // display for the next stage.
        Assert.Equal(
            (1, 3, 4), (missions.GetCurrentStage(), missions.GetMissionTicketRemainCount(), missions.GetMissionsForDisplay().Count));
    }

    [Fact]
    public void A_time_out_costs_the_ticket_and_leaves_the_display_as_it_was()
    {
        var display = Missions.GetMissionsForDisplay();
        Enter(() => Get<MissionMode>().TryStart(display[0]));
        // Only the clock is shortened, so the loss comes from the time-out itself and not from
        // giving up.
        Get<BattleRunData>().timeUntilFinish = TimeSpan.FromSeconds(1);
        Tester.WaitUntil(Windows.IsActive<LoseScreen>);
        Tester.Do(Windows.Get<LoseScreen>()!.SwitchToSecondState);
        Tester.GoHome();

        Assert.True(Windows.IsActive<MissionHUBWindow>());
        Assert.Equal(display, Missions.GetMissionsForDisplay());
        Assert.Equal((0, 3), (Missions.GetCurrentStage(), Missions.GetMissionTicketRemainCount()));
    }

    [Fact]
    public void A_double_click_on_a_card_only_unfolds_it()
    {
        Tester.Do(() => Windows.Show<MissionHUBWindow>());
        Tester.Wait(1);
        var card = Windows.Get<MissionHUBWindow>()!.Cards[1];
        Game.Host.Input.Pointer = card.CanvasPosition;
        // Down goes true, false, true, false: two full clicks on the same spot within 0.4 seconds.
        for (int i = 0; i < 4; i++)
        {
            Game.Host.Input.Down = i % 2 == 0;
            Tester.Wait(0.1f);
        }
        Assert.True(card.IsSelected);
        Assert.False(Get<BattleEntry>().IsEntering);
    }

    [Fact]
    public void A_members_day_has_a_stage_more_and_begins_anew_without_its_leftovers()
    {
        var mode = Get<MissionMode>();
        Assert.False(mode.TrySweep(Missions.GetMissionsForDisplay()[0]));
        // The day begins with four tickets, and the fifth point is the one tied to the monthly
        // card.
        Assert.Equal((4, false, true), (Count("Parcel_Res"), Missions.IsMonthlyCardPoint(4), Missions.IsMonthlyCardPoint(5)));
        JoinClub();
        for (int refresh = 0; refresh < 4; refresh++)
        {
            Missions.RefreshMissions();
            // Three refreshes are allowed a day, so the fourth turn of the loop must be refused.
            Assert.Equal(refresh < 3, Missions.TryUpdateMissionsForDisplay());
        }
        for (int stage = 0; stage < 5; stage++)
        {
            var display = Missions.GetMissionsForDisplay();
            Assert.Equal(4, display.DistinctBy(shown => shown.Mission.Tag).Count());
            // Stage 0 may show no Epic, and stages 3 and 4 no Common. The display is random, so
            // the rule is checked at each stage and not against fixed missions.
            Assert.DoesNotContain(display, shown => (stage, shown.Grade) is (0, Epic) or (3 or 4, Common));
            // The same mission is swept twice before the display is renewed, so the second try
            // must fail without taking a ticket.
            Tester.Do(() => Assert.Equal((true, false), (mode.TrySweep(display[0]), mode.TrySweep(display[0]))));
            mode.UpdateDisplay();
        }
        // Five sweeps have used the four tickets of the morning and the one that came with the
        // club.
        Assert.Equal((true, true, 0), (Missions.WasMissionLimitReached, Missions.WasMissionsEmpty, Count("Parcel_Res")));
        Tester.Do(() => Assert.Equal((true, false), (Missions.TryClaimProgressReward(2), Missions.TryClaimProgressReward(2))));

        Game.Later(TimeSpan.FromDays(1));
        // After midnight the stage, the refreshes and the claimed progress reward start afresh,
        // and a member now gets all five tickets at once.
        Assert.Equal((0, 5, 3, false),
            (Missions.GetCurrentStage(), Count("Parcel_Res"), Missions.GetRefreshCountRemains(), Missions.IsCollected(2)));
        Assert.Equal(4, Missions.GetMissionsForDisplay().Count);
    }

    [Fact]
    public void A_config_that_cannot_fill_the_display_is_refused()
    {
        MissionRandomSettings four = new(Rare, Weight: 1, MaxDropDownCount: 4);
        (int Number, MissionRandomSettings[] Grades, string?[] Tags, string? Fault)[] cases =
        [
            (0, [four], [null, null, "", ""], null),
            (1, [four], [], "MissionsConfig doesn't contain stage with number 0"),
            (0, [four, four], [], "Stage with number 0 has many Rare grades, grades must be unique in stage!"),
            (0, [new(Rare, 1, 3), new(Epic, 0, 3)], [],
                "sum dropCount 3 of grades in stage with number 0 is less than max mission for display 4"),
            (0, [four], ["a", "a", "b", "c"],
                "Current grade Rare count in missions is less than max mission for display 4. Available missionTags: a;b;c;"),
        ];
        Assert.All(cases, row => Assert.Equal(row.Fault, MissionsValidator.FindFault(new()
        {
            StartPrice = null!,
            MissionStages = [new() { NumberOfStage = row.Number, MissionRandomSettings = row.Grades }],
            Missions = [.. row.Tags.Select(
                tag => new Mission { EpisodeConfig = null!, Tag = tag, MissionSettingsList = [new() { Grade = Rare }] })],
        })));
    }
}

/*
 * A door is a part of the game that opens at some point and is then introduced once in a window.
 * VisualTutorialsModule keeps which doors were introduced and which are open, and LocksResolver
 * answers whether one can be used. Most tests bring an account to a certain state with Reach,
 * KnowDoors or OpenDoors, let time pass and check which introduction comes and that the HUD is on
 * top again afterwards. Others look after saves from before a door was moved or added, and after
 * the hand and the coach that guide the player.
 */
using Moments;

namespace Tests.Game.Tutorials;

public class VisualTutorialsTests
{
    [Fact]
    public void A_door_is_announced_once_and_only_when_its_introduction_has_closed()
    {
        var game = new TestGame();
        var module = game.Get<VisualTutorialsModule>();
        var announced = new List<string>();
        game.Tester.Game.Scenes.Scope.Listen<GameModeUnlockedEvent>(e => announced.Add(e.Id));
        game.Tester.Do(() => game.Tester.Game.Scenes.Scope.Reach(1, knowsDoors: false));
        game.Tester.WaitUntil(game.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>);
        game.Tester.Back();             // too early to have read it
        game.Tester.Wait(2);
        Assert.False(module.IsShown("IronBell"));

        game.Tester.MeetDoor("IronBell_Door_title");
        // Saved directly here, after the introduction has been met. The list must still hold a
        // single id, however often the door is marked as shown.
        game.Tester.Do(() => module.SaveShown("IronBell"));
        game.Tester.Wait(2);
        Assert.Equal(["IronBell"], announced);
        Assert.True(game.Get<UiWindowsManager>().IsHudOnTop);
    }

    [Fact]
    public void A_finger_that_comes_before_the_camera_is_back_steers_as_soon_as_it_is()
    {
        using var game = new TestGame();
        var input = game.Host.Input;
        game.Tester.Do(() => game.Host.Scenes.Scope.Reach(1, knowsDoors: false));
        game.Tester.WaitUntil(game.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>);
        // The window can't be closed right after it appears, so the button is tapped only after a
        // while.
        game.Tester.Wait(1.6f);
        game.Tester.Tap("GOT IT");
        input.Pointer = new(500, 500);
        input.Down = true;
        game.Tester.Wait(0.1f);
        // The finger went down while the camera was still on its way and is not lifted again.
        // Moving it by 80 must be enough to steer within 0.6 seconds, without a second press.
        input.Pointer = new(500, 580);
        game.Tester.WaitUntil(() => game.Get<InputProvider>().IsInputPressed, seconds: 0.6f);
    }

    [Fact]
    public void The_hand_points_to_what_fits_the_empty_slot_also_after_scrolling()
    {
        using var game = new TestGame(new InventoryMoment());
        game.Host.Scenes.Scope.GiveHoard(40, rungs: 3);
        game.Tester.Open<InventoryWindow>();
        var list = game.Tester.Find<Scroll>(scroll => scroll.Find<OwnedItemElement>() != null);
        var guide = game.Tester.Find<UI.Guide.GuideWindow>();
        game.Tester.Wait(3);
        for (int frame = 0; frame < 60; frame++)        // while the list moves, it doesn't flash up
        {
            // Sixty frames of 1/60 second make one second of steady movement, and the hand must
            // stay away in each of them.
            list.Offset += 2;
            game.Tester.Wait(1 / 60f);
            Assert.Null(guide.Target);
        }
        for (int drag = 0; drag < 4; drag++)
        {
            game.Tester.Wait(3);
            var target = guide.Target;
            // After a rest the hand points either to the slot itself or to an item that fits it.
            // No target at all fails as well, because reading Item from null throws.
            Assert.True(target is EquipmentSlot || EquipType.UltimateWeapon.CanEquip(((OwnedItemElement)target!).Item.resource));
            game.Tester.Drag(list, new(0, 260));
        }
    }

    [Fact]
    public void Two_doors_that_are_due_together_can_both_be_read_and_closed()
    {
        var game = new TestGame();
        game.Tester.Do(() => game.Tester.Game.Scenes.Scope.Reach(1, knowsDoors: false));
        game.Tester.Wait();
        // The first door has not been read yet when the second becomes due. Both must come one
        // after the other, without one covering or swallowing the other.
        game.Later(TimeSpan.FromDays(1));        // the calendar comes with its first gift
        game.Tester.MeetDoor("IronBell_Door_title");
        game.Tester.MeetDoor("hub_daily");
        Assert.True(game.Get<UiWindowsManager>().IsHudOnTop);
    }

    [Fact]
    public void The_heroes_follow_a_visit_to_the_gear_though_nobody_went_to_the_Anvil()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() =>
        {
            game.Host.Scenes.Scope.Reach(3, knowsDoors: false);
            game.Host.Scenes.Scope.KnowDoors(except: ["Anvil", "Heroes"]);
        });
        tester.MeetDoor("Anvil_Spot_title");
        // Two quiet seconds show that the heroes don't come right after the Anvil. It is the visit
        // to the inventory and the way back that brings them.
        tester.Wait(2);
        Assert.True(game.Get<UiWindowsManager>().IsHudOnTop);

        tester.Tap(tester.Find<UI.Inventory.InventoryButton>());
        tester.Back();
        tester.MeetDoor("heroes_title");
    }

    /// <summary>
    /// The second row has been introduced to the door but never had it open, and that isn't enough.
    /// In the third the list of open doors is missing, so the introduction has to count instead.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    [InlineData(false, true, true)]        // such a save tells only of introductions
    public void A_door_that_a_newer_game_opens_later_stays_open_for_who_had_it(bool wasOpen, bool isOldSave, bool hadIt)
    {
        using var game = new TestGame();
        var account = game.Host.Scenes.Scope;
        game.Tester.Do(() =>
        {
            if (wasOpen) account.OpenDoors("SportsDay");
            account.KnowDoors();
            if (isOldSave) account.Get<VisualTutorialsState>().opened = null;
        });
        // The same id with a lock at account level 40, as if a later version had moved the door.
        // What the account remembers under that id must outweigh the new lock.
        var moved = new VisualTutorialItem { id = "SportsDay", @lock = new ByAccountLvlLockCondition { lvl = 40 } };
        Assert.Equal(hadIt, game.Get<LocksResolver>().IsUnlocked(new ByDoorLock { door = moved }));
    }

    [Fact]
    public void Who_had_something_before_it_got_a_door_of_its_own_keeps_it()
    {
        using var game = new TestGame();
        var module = game.Get<VisualTutorialsModule>();
        var sportsDay = game.Get<DefinitionsProvider>().Get<VisualTutorialItem>("SportsDay_Door");
        var tooLate = NewDoor("Sack Race", sportsDay);
        var race = NewDoor("Egg and Spoon Race", sportsDay);
        var eggs = NewDoor("Egg Stall", race);

        // Settled while SportsDay is still shut, so this door inherits nothing. The second Settle
        // must not make up for it, although SportsDay is open by then.
        game.Tester.Do(() => module.Settle([tooLate]));
        game.Tester.Do(() =>
        {
            game.Host.Scenes.Scope.OpenDoors("SportsDay");
            module.SaveShown("SportsDay");
            // The egg stall stands before the race it inherits from, and the race in turn inherits
            // from SportsDay. The chain has to be followed whatever the order of the list.
            module.Settle([tooLate, eggs, race]);
        });
        var locks = game.Get<LocksResolver>();
        Assert.Equal(
            [(false, false), (true, true), (true, true)],
            new[] { tooLate, eggs, race }
                .Select(door => (module.IsShown(door.id), locks.IsUnlocked(new ByDoorLock { door = door }))));

        static VisualTutorialItem NewDoor(string id, VisualTutorialItem formerly) =>
            new() { id = id, @lock = new ByAccountLvlLockCondition { lvl = 40 }, Formerly = formerly };
    }

    [Fact]
    public void All_doors_that_a_tester_opens_stay_open_even_those_that_were_known_and_shut()
    {
        var game = new TestGame();
        game.Tester.Do(() =>
        {
            // Known but not opened: the doors have had their introduction, which must not keep
            // OpenAllDoors from opening them. The restart shows that this is saved.
            game.Host.Scenes.Scope.KnowDoors();
            game.Get<VisualTutorialsModule>().OpenAllDoors();
        });
        using var next = game.Restart();
        var doors = next.Get<DefinitionsProvider>().GetAllOf<VisualTutorialItem>();
        Assert.All(doors, door => Assert.True(next.Get<LocksResolver>().IsUnlocked(new ByDoorLock { door = door })));
    }

    [Fact]
    public void The_player_of_a_month_names_only_doors_and_stations_that_exist()
    {
        using var game = new TestGame();
        var visitor = new Visitor(game.Tester, new DoorLog(), new Gleaner(game.Tester, playBattle: () => { }));
        Habit[] habits = [.. Habits.OnArriving, .. Habits.BetweenBattles, .. Habits.WhileCoinsLast, .. Habits.OnLeaving];
        Way[] ways = [.. habits.Select(habit => habit.Way), .. Outings.Ways];
        // Assert.All fails only if a call throws, so what counts is that the door of each way can
        // be looked up, not whether it is open.
        Assert.All(ways, way => visitor.IsOpen(way));
        Assert.All(ways.Select(way => way.Spot).OfType<string>(), spot => game.Tester.Station(spot));
    }

    [Fact]
    public void Every_door_is_a_station_a_button_or_within_another()
    {
        using var game = new TestGame();
        var outer = game.Get<VisualTutorialsStarter>().Rooms.Concat(game.Get<UiWindowsManager>().Get<ResourcesHud>()!.LockedButtons);
        // A new door must turn up among the rooms, the locked buttons or the inner doors, or its
        // id remains after Except and fails the test. Ids that are found but belong to no door are
        // not noticed.
        var found = outer.Select(door => door.ConfigId).Concat(game.Get<IReadOnlyList<InnerDoor>>().Select(door => door.TutorialId))
            .Append("Errands_Door");            // opens within the choice of episodes
        Assert.Empty(game.Get<DefinitionsProvider>().GetAllOf<VisualTutorialItem>().Select(door => door.Id).Except(found));
    }

    [Fact]
    public void Who_enters_a_mode_by_the_Timetable_is_not_introduced_to_it_afterwards()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() =>
        {
            game.Host.Scenes.Scope.KnowDoors(except: ["FunPier", "SportsDay"]);
            game.Host.Scenes.Scope.OpenDoors("FunPier", "SportsDay");
        });
        tester.MeetDoor("Press_Spot_title");
        tester.WalkTo("Timetable_Spot");
        // Being open and standing at the Timetable doesn't count as an introduction yet. Only the
        // tap on the card does, which is why this is checked on both sides of it.
        Assert.False(game.Get<VisualTutorialsModule>().IsShown("SportsDay"));
        tester.Tap(tester.Find<DailyTrialCard>(card => card.Element is ArenaRushElement));
        Assert.True(game.Get<VisualTutorialsModule>().IsShown("SportsDay"));
    }

    [Fact]
    public void Who_closes_the_game_after_a_defeat_is_led_to_an_upgrade_when_he_comes_back()
    {
        var game = new TestGame(new AfterADefeatMoment());
        Assert.Empty(game.Get<UI.Guide.Coach>().Due);
        game.Tester.Do(() => game.Get<EventBroker>().Publish(new DefeatEvent(default)));
        // The defeat has to outlive the restart, or the coach would have nothing to say to a
        // player who comes back. The next run that starts clears it.
        game = game.Restart();
        Assert.NotEmpty(game.Get<UI.Guide.Coach>().Due);
        game.Tester.Do(() => game.Get<EventBroker>().Publish(new RunStartedEvent()));
        Assert.Empty(game.Get<UI.Guide.Coach>().Due);
        game.Dispose();
    }

    [Fact]
    public void Nothing_is_introduced_over_the_open_menu()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() => game.Host.Scenes.Scope.KnowDoors(except: "Anvil"));
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "hub_menu"));
        tester.Do(() => game.Host.Scenes.Scope.OpenDoors("Anvil"));
        tester.Wait(3);
        // The open menu doesn't count as a window over the HUD, so this holds although the menu is
        // there. An introduction would make it false; it has to wait until Back has closed the
        // menu.
        Assert.True(game.Get<UiWindowsManager>().IsHudOnTop);
        tester.Back();
        tester.MeetDoor("Anvil_Spot_title");
    }
}

/*
 * Plays the dock as a player would and checks its paths, doormats, signs, crates and hub buttons.
 * A test builds its own game, mostly through FullDock, moves the heroine or the clock through the
 * game's Tester, and then reads the state of stations, windows or resources. The order of steps
 * matters: a change is made inside Do, and a Wait or a walk follows before the result is read.
 * Several tests narrow the set of unopened doors first, so that the introduction they are about is
 * the one that comes.
 */
using Moments;

namespace Tests.Game.Dock;

public class DockTests
{
    /// <summary>
    /// The caller owns the game and has to dispose of it. A moment that is passed in replaces the
    /// starting state, but the arrival of the full dock is played in both cases.
    /// </summary>
    static TestGame FullDock(Moment? moment = null)
    {
        var game = new TestGame(moment ?? new FullDockMoment());
        FullDockMoment.Arrive(game.Tester);
        return game;
    }

    /// <summary>
    /// Looks the stations up in the tree at each call, so a test that needs one over a longer time
    /// keeps the station itself.
    /// </summary>
    static DockStation[] Stations(TestGame game) => [.. game.Get<Node>().Find<DockStations>()!.All];

    [Fact]
    public void The_shortest_way_to_a_spot_enters_no_other()
    {
        using var game = FullDock();
        var ground = game.Get<Ground>();
        var spots = game.Get<DefinitionsProvider>().GetAllOf<DockSpot>();
        var corners = new Vector3[16];
        // A spot on a pier is tested only if some station stands on the same pier; a spot without
        // a pier is tested in any case.
        foreach (var spot in spots.Where(spot => spot.pier == null || Stations(game).Any(station => station.Spot.pier == spot.pier)))
        {
            // FindPath fills the shared array and returns how many corners it wrote, so Take cuts
            // off what an earlier spot left there. The start is put in front, which keeps way[^1]
            // valid when no path is found; the distance check then fails for a spot away from the
            // origin.
            Vector2[] way = [default, .. corners.Take(ground.FindPath(default, new(spot.mat.X, 0, spot.mat.Y), corners))
                .Select(c => new Vector2(c.X, c.Z))];
            Assert.True(Vector2.Distance(way[^1], spot.mat) < spot.radius, $"{spot.Id} cannot be reached");
            // Each leg is sampled from its start to 99% of its length. Its end is sampled as the
            // start of the next leg, and the end of the last leg was checked just above.
            var steps = way.Zip(way.Skip(1))
                .SelectMany(leg => Enumerable.Range(0, 100).Select(i => Vector2.Lerp(leg.First, leg.Second, i / 100f)));
            // Spots are told apart by their mat and not by identity, so another spot on the same
            // mat is no obstacle.
            foreach (var other in spots.Where(other => other.mat != spot.mat))
                Assert.False(
                    steps.Any(step => Vector2.Distance(step, other.mat) < other.radius), $"the way to {spot.Id} crosses {other.Id}");
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void There_is_no_way_into_the_water(bool hasPiers)
    {
        using var game = hasPiers ? FullDock() : new TestGame();
        var ground = game.Get<Ground>();
        var corners = new Vector3[32];
        // Half steps are exact in binary, so both loops reach their upper bounds: 81 by 79 places,
        // or 6399 in all.
        for (float x = -20; x <= 20; x += 0.5f)
            for (float z = -19; z <= 20; z += 0.5f)
            {
                var place = new Vector3(x, 0, z);
                float side = MathF.Abs(x);
                // Because side is the absolute x, most areas hold for both sides at once; the last
                // one lies on the positive side alone. The place (10, 0, -5) is deck with piers,
                // since 10 is between 7.4 and 18.6, and water without them.
                bool isDeck = side < 6.6f && z is > -10.6f and < 19.1f
                    || hasPiers && (side is > 7.4f and < 18.6f && z is > -17.6f and < 2.3f
                        || side < 8 && MathF.Abs(z) < 1.8f
                        || x is > 10.5f and < 16.7f && z is > 0 and < 6.5f);
                if (isDeck || !ground.IsFree(place)) continue;
                int count = ground.FindPath(default, place, corners);
                // A path that stops short of the water is allowed. Only a last corner within 0.1
                // of the place means that she gets there.
                Assert.False(count > 0 && Vector3.Distance(corners[count - 1], place) < 0.1f, $"she can walk to {place}");
            }
    }

    [Fact]
    public void Every_doormat_opens_its_window_once_for_each_entry_and_she_waits_behind_it()
    {
        using var game = FullDock();
        var tester = game.Tester;
        var windows = game.Get<UiWindowsManager>();
        var hero = game.Get<Player>();
        // Left out are the spots that have a prompt radius and the entrance to the episodes, which
        // aren't held to opening a window on arrival.
        foreach (var station in Stations(game).Where(station => station.Spot.promptRadius == null && station.Point is not EpisodeEnter))
        {
            tester.WalkTo(station.Spot.Id);
            if (station.Spot.Id == "Soup_Spot" && windows.IsHudOnTop) continue;         // it is open only while its event runs
            Assert.False(windows.IsHudOnTop, $"{station.Spot.Id} opened nothing");
            AssertSays(windows.Top!, station.Spot);

            // The stick is pushed for 0.3 seconds while the window is open. The position must be
            // exactly equal afterwards, so even a small slide fails.
            var at = hero.Position;
            game.Host.Input.Move = new(1, 0);
            tester.Wait(0.3f);
            game.Host.Input.Move = default;
            Assert.Equal(at, hero.Position);

            // She still stands on the mat when the window closes. A station that looked only at
            // where she is, and not at whether she came anew, would open it again here.
            tester.CloseAllPopUps();
            tester.Wait();
            Assert.True(windows.IsHudOnTop, $"{station.Spot.Id} opened again");
        }

        // The anvil shows the weapon, and two events take turns at the pot, whose sign has no name.
        void AssertSays(Window window, DockSpot spot)
        {
            if (spot.Id is "Anvil_Spot" or "Soup_Spot") return;
            // A title key without a text leaves nothing to look for, so such a spot passes without
            // a check.
            if (!game.Get<ILocalizationManager>().TryLocalize(spot.TitleLocalizationKey, out string name)) return;
            var said = window.FindAll<Text>().Where(text => text.ActiveInTree).Select(text => text.Value);
            bool isNamed = said.Any(text => text.Contains(name, StringComparison.OrdinalIgnoreCase));
            Assert.True(isNamed, $"the window at {spot.Id} doesn't say \"{name}\"");
        }
    }

    [Fact]
    public void What_a_tab_marks_has_only_a_dot_at_its_station()
    {
        using var game = FullDock();
        game.Tester.Wait(1);
        var hud = game.Get<UiWindowsManager>().Get<ResourcesHud>()!;
        var marked = game.Host.Canvas.FindAll<StationSign>()
            .Where(sign => sign.Parameters.station is { HasPoi: true, HasOnlyAds: false }).ToArray();
        // Distinct leaves at most one true and one false, so this demands signs of both kinds.
        // Without it the next check could pass on one kind alone.
        Assert.Equal([true, false], marked.Select(sign => hud.HasMarkedTab(sign.Parameters.station.DoorId)).Distinct().OrderDescending());
        // Two booleans that differ mean that exactly one is true: a marked tab goes with a sign
        // without "!", and an unmarked tab with a sign that has it.
        Assert.All(marked, sign => Assert.NotEqual(hud.HasMarkedTab(sign.Parameters.station.DoorId), IsLoud(sign)));

        static bool IsLoud(StationSign sign) => sign.FindAll<Text>().Any(text => text is { Value: "!", ActiveInTree: true });
    }

    [Fact]
    public void What_floats_over_a_station_is_gone_under_the_HUD_and_only_there()
    {
        using var game = FullDock();
        var ferry = Stations(game).Single(station => station.Spot.Id == "Ferry_Spot");
        var sign = game.Tester.Find<UI.Episodes.HubBattleButton>();
        // The ferry has to be on screen at all four places, so the button at (0, 8) can't be
        // hidden merely because its station is out of view. The two places after it prove that the
        // button comes back.
        foreach (var (x, z, isSeen) in new[] { (0, 3, true), (0, 8, false), (0, 0, true), (6, 0, true) })
        {
            game.Tester.WalkTo(x, z);
            game.Tester.Wait(1);
            Assert.Equal((true, isSeen ? 1 : 0, isSeen), (ferry.IsOnScreen, sign.Alpha, sign.Touchable));
        }
    }

    [Fact]
    public void Every_station_that_is_introduced_has_a_name()
    {
        using var game = new TestGame();
        var spots = game.Get<DefinitionsProvider>();
        var texts = game.Get<ILocalizationManager>();
        var introduced = game.Get<IReadOnlyList<HubStation>>().Where(station => station.TutorialId != null);
        // A text equal to its own key counts as missing.
        Assert.All(introduced.Select(station => spots.Get<DockSpot>(station.SpotId).TitleLocalizationKey),
            key => Assert.NotEqual(key, texts.Localize(key)));
    }

    [Fact]
    public void A_locked_station_says_what_is_inside_and_what_opens_it()
    {
        var moment = new NewcomersDockMoment();
        using var game = new TestGame(moment);
        moment.Play(game.Tester);       // walks up to the fridge's crate
        var texts = game.Get<ILocalizationManager>();
        var sign = Assert.Single(game.Host.Canvas.FindAll<StationSign>(), sign => sign.Find<Text>() is { ActiveInTree: true });
        var door = game.Get<DefinitionsProvider>().Get<VisualTutorialItem>("Notes_Door");
        // The same sign is read in both languages without being opened anew, so its text has to
        // follow the change. The expected text is put together from the pattern, the name and what
        // opens the door.
        foreach (var (language, name) in new[] { (LanguageType.en, "Notes"), (LanguageType.de, "Zettel") })
        {
            texts.ChangeLanguage(language);
            game.Tester.Wait(0.2f);
            Assert.Equal(string.Format(texts.Localize("locked_says"), name, texts.Localize(door.OpensKey)), sign.Find<Text>()!.Value);
        }
    }

    [Fact]
    public void A_crate_that_waits_for_its_turn_is_unpacked_by_walking_up_to_it()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() =>
        {
            // With all other doors known, two crates are left to unpack. The one at the cellar is
            // met first, which leaves the anvil's waiting for its turn.
            game.Host.Scenes.Scope.KnowDoors(except: ["Anvil", "Practice"]);
            game.Host.Scenes.Scope.OpenDoors("Anvil", "Practice");
        });
        tester.MeetDoor("Cellar_Spot_title");
        tester.Wait(2);
        Assert.True(tester.Station("Cellar_Spot").IsOpen);
        // This is the state of waiting: the lock is open, but the crate is neither unpacked nor
        // seen.
        Assert.True(tester.Station("Anvil_Spot") is { IsOpen: false, IsNew: true, IsLocked: false });

        tester.WalkTo("Anvil_Spot");
        tester.MeetDoor("Anvil_Spot_title");
        Assert.True(game.Get<VisualTutorialsModule>().IsShown("Anvil"));
        tester.Find<WeaponUpgradeWindow>();
    }

    [Fact]
    public void A_crate_whose_lock_opens_while_she_stands_there_is_unpacked()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() =>
        {
            game.Host.Scenes.Scope.KnowDoors(except: ["Anvil", "Practice"]);
            // Only one of the two unknown doors is opened, so the anvil is still locked when she
            // walks up to it.
            game.Host.Scenes.Scope.OpenDoors("Practice");
        });
        tester.MeetDoor("Cellar_Spot_title");
        tester.WalkTo("Anvil_Spot");
        tester.Open<MetaShopWindow>();
        // The lock opens while a window covers the dock, and she takes no step afterwards. The
        // unpacking therefore can't depend on a new entry to the doormat.
        tester.Do(() => game.Host.Scenes.Scope.OpenDoors("Anvil"));
        tester.Wait();
        tester.Back();
        tester.MeetDoor("Anvil_Spot_title");
        tester.Find<WeaponUpgradeWindow>();
    }

    /// <summary>
    /// The shop must not open before its introduction has ended. It pauses the dock, so the introduction would never end, and no touch
    /// would be taken any more.
    /// </summary>
    [Fact]
    public void A_shop_that_is_unpacked_from_its_doormat_does_not_lock_the_player_in()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        tester.Do(() => game.Host.Scenes.Scope.KnowDoors(except: "FunPier"));
        tester.CloseAllPopUps();
        // The door opens only after the pop-ups are closed, so that her walk to the doormat is
        // what brings on the introduction.
        tester.Do(() => game.Host.Scenes.Scope.OpenDoors("FunPier"));
        tester.WalkTo("Sandwiches_Spot");
        tester.MeetDoor("Sandwiches_Spot_title");
        tester.Find<ShopWindow>();
    }

    [Fact]
    public void The_kiosk_says_NEW_until_it_was_entered_and_marks_what_is_back_in_stock()
    {
        using var game = FullDock();
        var tester = game.Tester;
        var cart = game.Tester.Station("Sandwiches_Spot");
        Assert.True(cart.IsNew);
        tester.WalkTo("Sandwiches_Spot");
        // The button is looked up anew for each tap, since a tap can change which one is the last
        // active.
        for (int i = 0; i < 3; i++) tester.Tap(tester.Find<ShopViewElement>().FindAll<Button>().Last(button => button.ActiveInTree));
        tester.CloseAllPopUps();
        Assert.False(cart.IsNew || cart.HasPoi);

        game.Later(TimeSpan.FromHours(8.1));
        tester.CloseAllPopUps();
        Assert.True(cart.HasPoi);
        tester.WalkTo("Sandwiches_Spot");
        tester.CloseAllPopUps();
        Assert.False(cart.HasPoi);
    }

    [Fact]
    public void Target_Practice_begins_only_after_the_whole_wait_pays_nothing_and_leads_home()
    {
        using var game = FullDock();
        var tester = game.Tester;
        game.Host.Scenes.Scope.Reach(10);
        tester.CloseAllPopUps();
        var resources = game.Get<GameResourcesModule>();
        var before = (resources.Count("Coins_Res"), resources.Count("Energy_Res"));
        // Arriving, even three times over, must not start the battle; it takes the stay that
        // follows below.
        for (int i = 0; i < 3; i++) tester.WalkTo("Cellar_Spot");
        Assert.IsType<HubScene>(game.Host.Scenes.Scene);

        tester.WalkTo("Cellar_Spot");
        tester.WaitUntil(() => game.Host.Scenes.Scene is BattleScene);
        tester.WaitForScene();
        Assert.False(game.Get<UiWindowsManager>().IsActive<ExtraItemTurretChooseWindow>());
        var pilot = new Pilot(tester);
        // The pilot plays in steps of one second, at most 100, and stops once the hub is back. If
        // time runs out, the check of the scene below fails.
        for (int second = 0; second < 100 && game.Host.Scenes.Scene is not HubScene; second++) pilot.PlayFor(1);
        Assert.IsType<HubScene>(game.Host.Scenes.Scene);
        Assert.Equal(before, (resources.Count("Coins_Res"), resources.Count("Energy_Res")));
    }

    [Fact]
    public void Buttons_come_and_go_while_the_hub_stands_and_a_full_dropdown_lets_the_rest_wait()
    {
        using var game = FullDock();
        var entries = game.Get<HubEntries>();
        var panel = game.Tester.Find<ResourcesHud>().Find<DropdownPanel>()!;
        var buttons = Enumerable.Range(0, 17).Select(_ => new DailyRewardsButton()).ToArray();
        game.Tester.Do(() =>
        {
            // The buttons are added last to first, so the order checked below must come from the
            // number i - 100 and not from the order of adding. Each factory hands out the button
            // made above, which lets the test compare instances.
            foreach (var (i, button) in buttons.Index().Reverse()) entries.Add($"{i}", new(HubSide.Dropdown, i - 100, () => button));
        });
        game.Tester.Wait();
        // Seventeen buttons meet sixteen places, so the one with index 16 has to wait until the
        // removal of "3" frees a place.
        Assert.Equal(buttons[..16], panel.Entries.Children.Where(button => button.Active));

        game.Tester.Do(() => entries.Remove("3"));
        game.Tester.Wait();
        Assert.True(buttons[16].Active);
    }

    /// <summary>The icon flies to the button itself on the main screen, or to the menu's own button if it lies in the menu.</summary>
    [Theory]
    [InlineData(HubSide.Left, true), InlineData(HubSide.Menu, false)]
    public void A_button_that_is_still_to_be_introduced_keeps_only_the_place_that_its_icon_flies_to(HubSide side, bool keeps)
    {
        using var game = new TestGame();
        var button = new MonthlyCardsButton();
        game.Tester.Do(() => game.Get<HubEntries>().Add("late", new(side, 1, () => button)));
        game.Tester.Wait();
        // Before the doors open the button is not introduced on either side, but on the left it is
        // already active and so holds its place.
        Assert.Equal((false, keeps), (button.IsIntroduced, button.Active));

        game.Get<VisualTutorialsModule>().OpenAllDoors();
        game.Tester.Wait();
        Assert.Equal((true, true), (button.IsIntroduced, button.Active));
    }

    [Fact]
    public void A_sign_used_again_names_its_new_station()
    {
        using var game = FullDock();
        game.Tester.WalkTo(0, 12);
        for (int arranged = 0; arranged < 3; arranged++)
        {
            game.Get<EventBroker>().Publish(new GameModeUnlockedEvent("Shop_Door"));
            game.Tester.Wait(1);
        }
        var named = game.Host.Canvas.FindAll<StationSign>().Where(sign => sign.Find<Text>() is { ActiveInTree: true }).ToArray();
        // Fewer than two named signs would make the comparison below say little, and none at all
        // would let it pass.
        Assert.True(named.Length > 1);
        Assert.All(named, sign => Assert.Equal(sign.Parameters.station.Spot.TitleLocalizationKey, sign.Find<Text>()!.Key));
    }
}

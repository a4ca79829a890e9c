/*
 * Sends the hero about the fully opened dock by taps, pointers, keys and direct orders to the
 * walk, and checks which way she takes and where she ends. Each test gets its own game, which the
 * constructor brings to the dock and Dispose ends. Orders and moves go through the tester, and
 * conditions are then polled while the game runs, so an assertion inside a condition is checked
 * all along the way.
 */
using Moments;

namespace Tests.Game.Dock;

/// <summary>How a player who only taps gets about the dock.</summary>
public sealed class WayTests : IDisposable
{
    readonly TestGame game = new(new FullDockMoment());

    public WayTests() => FullDockMoment.Arrive(Tester);

    Tester Tester => game.Tester;
    DockWalk Walk => game.Get<DockWalk>();
    UiWindowsManager Windows => game.Get<UiWindowsManager>();
    DockStation[] Stations => [.. game.Get<Node>().Find<DockStations>()!.All];

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_tap_on_a_station_walks_her_there_also_from_its_own_doormat_and_a_drag_does_not()
    {
        var station = Tester.Station("Classes_Spot");
        var stick = Tester.Find<Joystick>();
        // The drag starts on the stick and ends over the station, so it would count as a tap there
        // if only its end mattered.
        Tester.Drag(stick, game.Get<View>().ToCanvas(station.Place) - stick.CanvasPosition, seconds: 0.1f);
        Assert.False(Walk.IsWalking);

        // Going back closes the window but leaves her where she is, so the second visit starts on
        // the station's own doormat.
        for (int visit = 0; visit < 2; visit++)
        {
            Tester.Wait();
            Tester.TapAt(station.Place + Vector3.UnitY);
            Tester.WaitUntil(() => !Windows.IsHudOnTop);
            Assert.True(station.IsUnderfoot);
            Tester.Wait();
            Tester.Back();
        }
    }

    [Theory]
    [InlineData("Ferry_Spot", -3.4f, 1), InlineData("Ferry_Spot", 0, 3.5f)]
    [InlineData("NightTrain_Spot", 2.5f, 1), InlineData("Shop_Spot", 0, 3)]
    public void A_tap_on_the_rim_of_a_large_station_means_it_too(string spot, float right, float up)
    {
        var station = Tester.Station(spot);
        Tester.Do(() => game.Get<Player>().Position = station.Position + 2 * Vector3.UnitZ);
        Tester.Wait(1);
        // Projected only after she has been moved and the wait is over, so that the canvas place
        // fits the view from there.
        var place = game.Get<View>().ToCanvas(station.Place + new Vector3(right, up, 0));
        Assert.Same(station, game.Get<Node>().Find<DockStations>()!.StationAt(place));
    }

    [Fact]
    public void A_key_takes_over_and_Enter_leads_to_the_ferry_from_anywhere()
    {
        Tester.Do(() => Walk.To(Tester.Station("NightTrain_Spot"), Stations));
        Tester.Wait();
        // The key is held briefly and let go. Had the walk outlived it, input could still be
        // pressed at the check below.
        game.Host.Input.Move = Vector2.UnitX;
        Tester.Wait(0.1f);
        game.Host.Input.Move = default;
        Tester.Wait();
        Assert.False(game.Get<InputProvider>().IsInputPressed);

        game.Host.Input.Enter = true;
        Tester.Wait();
        Assert.True(Windows.IsActive<EpisodeSelectWindow>());
    }

    [Fact]
    public void From_station_to_station_she_steps_on_no_other_doormat()
    {
        DockStation[] round = [.. Stations.Where(station => station.Point is not EpisodeEnter)];
        // The fixed seed gives the same order in each run, so a failure can be repeated.
        new Random(1).Shuffle(round);
        // There and back: A, B, C becomes A, B, C, B, A. Each leg is walked both ways, and
        // skipping one keeps C from being its own next goal.
        foreach (var goal in round.Concat(round.Reverse().Skip(1)))
        {
            // Found before she sets off, since she may still stand on this mat during her first
            // steps. It is null if she stands on none.
            var left = Array.Find(Stations, station => station.IsUnderfoot);
            if (!goal.Alive) continue;
            Tester.Do(() => Walk.To(goal, Stations));
            Tester.WaitUntil(seconds: 12, what: goal.Spot.Id, condition: () =>
            {
                Assert.DoesNotContain(Stations, other => other != goal && other != left && other.IsUnderfoot);
                // A goal may also vanish on the way, which ends the wait just as arriving does.
                return !goal.Alive || goal.IsUnderfoot;
            });
            Tester.Wait(2);
            Tester.CloseAllPopUps();
        }
    }

    [Fact]
    public void She_cuts_the_corner_on_her_way_to_a_pier()
    {
        Tester.WalkTo("LostProperty_Spot");
        Tester.CloseAllPopUps();
        float start = game.Get<Player>().Position.X;
        Tester.Do(() => Walk.To(Tester.Station("PostVan_Spot"), Stations));
        Tester.WaitUntil(() =>
        {
            // She must not swing to the right first: X may exceed its start by no more than 0.1
            // until she is past -8.
            Assert.True(game.Get<Player>().Position.X < start + 0.1f);
            return game.Get<Player>().Position.X < -8;
        });
    }

    [Fact]
    public void From_beside_a_doormat_she_sets_off_straight_to_the_next_one()
    {
        var (chest, goal) = (Tester.Station("Chest_Spot"), Tester.Station("LostProperty_Spot"));
        Tester.Do(() =>
        {
            // Just outside the chest's mat, by 0.4.
            game.Get<Player>().Position = chest.Position + (chest.Spot.radius + 0.4f) * Vector3.UnitZ;
            Walk.To(goal, Stations);
        });
        // So short a limit leaves no time for a detour.
        Tester.WaitUntil(() => goal.IsUnderfoot, seconds: 0.4f);
    }

    [Fact]
    public void Out_of_the_corner_behind_a_doormat_she_walks_across_it_to_where_she_was_sent()
    {
        Tester.WalkTo("Telly_Spot");
        Tester.Back();
        Tester.Wait(1);
        Tester.WalkTo(8.7f, -4);
        Tester.Do(() => Walk.To(Tester.Station("Fridge_Spot"), Stations));
        // Coming this near to the middle shows that her way leads across the mat and not around
        // it.
        Tester.WaitUntil(() => Tester.Station("Telly_Spot").HeroDistance < 0.5f);
        game.Host.Input.Move = Vector2.UnitX;               // an impatient player stops her right there
        Tester.Wait(0.1f);
        game.Host.Input.Move = default;
        Tester.Wait();
        // She stands on a mat she was only crossing, and its window must stay shut.
        Assert.True(Windows.IsHudOnTop);
        Tester.Do(() => Walk.To(Tester.Station("Fridge_Spot"), Stations));
        Tester.WaitUntil(() => !Windows.IsHudOnTop, seconds: 12);
        Assert.True(Tester.Station("Fridge_Spot").IsUnderfoot);
    }

    [Fact]
    public void The_pointers_lead_once_to_all_that_waits_out_of_sight_and_then_to_the_ferry()
    {
        List<string> visited = [];
        // Pointers are looked up anew each round, because a visit changes which of them are shown.
        // The loop ends when none leads to an unvisited station worth a walk.
        while (Pointers()
            .FirstOrDefault(pointer => pointer.Station.IsWorthAWalk && !pointer.Station.WasVisited) is { Station: var goal } pointer)
        {
            // Also keeps the loop from going round forever if a visit does not count.
            Assert.DoesNotContain(goal.Spot.Id, visited);
            visited.Add(goal.Spot.Id);
            Tester.Tap(pointer);
            Tester.WaitUntil(() => goal.IsUnderfoot, seconds: 12);
            Tester.Wait();
            Tester.CloseAllPopUps();
            Tester.Wait(1);
        }
        Assert.Contains("PostVan_Spot", visited);
        Assert.Contains("Sandwiches_Spot", visited);

        // These had no pointer, perhaps being in sight. The filter runs as the loop goes on, so a
        // station visited meanwhile is skipped.
        foreach (var station in Stations.Where(station => station.IsWorthAWalk && !station.WasVisited))
        {
            Tester.WalkTo(station.Spot.Id);
            Tester.CloseAllPopUps();
        }
        Tester.WalkTo("Toastie_Spot");
        Tester.CloseAllPopUps();
        Tester.Wait(1);
        Assert.Equal("Ferry_Spot", Assert.Single(Pointers()).Station.Spot.Id);
    }

    [Fact]
    public void While_she_crosses_a_bridge_no_pointer_flies_to_the_other_side()
    {
        Tester.WalkTo(5, 0);
        Tester.Wait(1);
        // Without this the check below could pass with no pointer to look at, as Assert.All
        // accepts an empty list.
        Assert.Contains(Pointers(), IsForTheWest);
        game.Host.Input.Move = Vector2.UnitX;
        Tester.WaitUntil(() =>
        {
            Assert.All(Pointers().Where(IsForTheWest), pointer => Assert.True(pointer.CanvasPosition.X < 200, $"{pointer.CanvasPosition}"));
            return game.Get<Player>().Position.X > 12;
        });

        static bool IsForTheWest(StationPointer pointer) => pointer.Station.Position.X < -7;
    }

    IEnumerable<StationPointer> Pointers() =>
        game.Host.Canvas.FindAll<StationPointer>().Where(one => one is { ActiveInTree: true, Touchable: true });
}

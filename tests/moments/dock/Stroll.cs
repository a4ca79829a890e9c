/*
 * Steers the hero about the dock by setting the game's move input, and opens windows from the
 * inventory. A walk to a spot id finds the station, follows the lanes corner by corner, and leaves
 * each leg to the walk to a point. That one asks the ground for a new path at every check, until
 * the hero is near enough.
 */
namespace Moments;

/// <summary>A made-up player's ways about the dock.</summary>
public static class Stroll
{
    public static DockStation Station(this Tester tester, string spotId) =>
        tester.Get<Node>().Find<DockStations>()?.All.FirstOrDefault(station => station.Spot.Id == spotId)
            ?? throw new InvalidOperationException($"nothing stands on {spotId}");

    /// <summary>Walks the hero along the lanes to that station's doormat, and gives the station time to answer.</summary>
    public static void WalkTo(this Tester tester, string spotId)
    {
        var station = tester.Station(spotId);
        // The last corner is left out, because the next walk replaces it with a looser goal: just
        // inside the station's reach.
        foreach (var corner in DockLanes.Between(tester.Get<Player>().Position, station.Position)[..^1]) tester.WalkTo(corner);
        tester.WalkTo(station.Position, within: station.Spot.radius + DockStation.Reach - 0.02f);
        tester.Wait();
    }

    public static void WalkTo(this Tester tester, float x, float z) => tester.WalkTo(new Vector3(x, 0, z));

    /// <summary>Takes the shortest way.</summary>
    public static void WalkTo(this Tester tester, Vector3 goal, float within = 0.2f)
    {
        var hero = tester.Get<Player>();
        var ground = tester.Get<Ground>();
        var windows = tester.Get<UiWindowsManager>();
        var corners = new Vector3[16];
        float Distance(Vector3 place) => ((place - hero.Position) with { Y = 0 }).Length();

        tester.WaitUntil(seconds: 20, what: $"the hero to reach {goal}", condition: () =>
        {
            int count = ground.FindPath(hero.Position, goal, corners);
            // Corners within 0.15 count as passed, or the hero would hang about them; when none is
            // left, he heads for the goal itself.
            var way = corners.Take(count).FirstOrDefault(corner => Distance(corner) > 0.15f, goal) - hero.Position;
            // A window may open just before the goal: with `within` at 0.2, a hero 0.28 away has
            // then arrived, but one 0.35 away makes the walk throw.
            bool isThere = Distance(goal) < within || !windows.IsHudOnTop && Distance(goal) < within + 0.1f;
            if (!isThere && !windows.IsHudOnTop)
                throw new InvalidOperationException($"{windows.Top} opened at {hero.Position}, on the way to {goal}");
            // The input's second axis runs against world Z. On arrival it is cleared, or the hero
            // would walk on.
            tester.Game.Input.Move = isThere ? default : Vector2.Normalize(new(way.X, -way.Z));
            return isThere;
        });
    }

    public static void OpenGlueBench(this Tester tester)
    {
        tester.Tap(tester.Find<InventoryButton>());
        tester.Tap(tester.Find<InventoryWindow>().MergeButton);
    }

    public static void OpenHeroes(this Tester tester)
    {
        tester.Tap(tester.Find<InventoryButton>());
        tester.Tap(tester.Find<InventoryWindow>().HeroesButton);
    }
}

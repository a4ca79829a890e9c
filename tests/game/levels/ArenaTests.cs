/*
 * Walks through the levels of the episodes and checks that their places can be played: enemies fit
 * their spawn points, the exit is free, pick-ups are not hidden by buttons and the hero cannot
 * hide from a bite. Stage.Play loads a place, and only then are its ground, points and objects
 * fetched. The tests for repeated places and for hideouts collect their findings and report them
 * together, while the first one stops at the first fault.
 */
namespace Tests.Game.Stages;

public sealed class ArenaTests
{
    [Fact]
    public void Every_level_of_an_episode_has_open_spawn_points_for_all_its_enemies_an_exit_and_no_pick_up_under_a_button()
    {
        using var stage = new Stage();
        foreach (var entry in stage.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>().SelectMany(episode => episode.levels))
        {
            // A level's own data goes before that of its scene. If it is no battle, the list of
            // templates is empty and the checks for enemies are skipped.
            var data = entry.overrideLevelData ?? stage.Def<SceneData>(entry.sceneName).levelData;
            stage.Play([data], scene: entry.sceneName);
            var points = stage.Get<SpawnPointManager>().Points;
            var ground = stage.Get<Ground>();
            foreach (var template in (data as BattleLevelData)?.EnemyTemplates ?? [])
            {
                var own = points.Where(point => point.tags.Contains(template.Tag)).ToArray();
                Assert.True(own.Length > 0, $"{entry.sceneName} has no point for {template}");
                // Nearest gives the closest spot with room for the enemy's radius. A point less
                // than 1 away from it is accepted.
                foreach (var point in own)
                    Assert.True(point.DistanceTo(ground.Nearest(point.Position, template.radius)) < 1,
                        $"{template} does not fit at {point.Position} in {entry.sceneName}");
            }
            // Where the hero comes in, nothing may be for sale. A notice to read may be there.
            Assert.DoesNotContain(stage.Level.FindAll<InteractionPointBase>(), point => point is { IsActive: true } and not Notice);

            var exit = stage.Level.Find<ExitPoint>()!;
            Assert.True(exit.DistanceTo(ground.Nearest(exit.Position, 0.5f)) < 0.5f, $"the exit of {entry.sceneName} is blocked");

            foreach (var pickUp in stage.Level.FindAll<LocationObject>())
                foreach (var button in stage.Get<UiWindowsManager>().Get<HudScreen>()!.FindAll<WeaponButton>())
                    Assert.False(IsUnder(button, stage.Get<View>().ToCanvas(pickUp.Position)), $"{pickUp.Position} in {entry.sceneName}");
        }
    }

    /// <summary>On either side: for left hands the buttons lie on the left.</summary>
    static bool IsUnder(WeaponButton button, Vector2 at)
    {
        // The button counts as a circle. On a canvas 1000 wide, a button at 900 is also tested at
        // 100.
        var right = button.CanvasPosition;
        float radius = button.Size.X / 2;
        var left = right with { X = Canvas.Whole.X - right.X };
        return Vector2.Distance(at, right) < radius || Vector2.Distance(at, left) < radius;
    }

    /// <summary>
    /// Grouped within an episode, so two episodes may use the same place.
    /// </summary>
    [Fact]
    public void No_two_stages_of_an_episode_share_a_place_but_for_the_tea_break()
    {
        using var stage = new Stage();
        var shared = stage.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>()
            .SelectMany(episode => episode.levels.Select(entry => entry.sceneName)
                .Where(scene => stage.Def<SceneData>(scene).levelData is not PitStopLevelData)
                .GroupBy(scene => scene).Where(stages => stages.Count() > 1).Select(stages => $"{episode} plays {stages.Key} twice"));
        shared.AssertNone();
    }

    [Fact]
    public void Teeth_reach_the_hero_wherever_she_can_go()
    {
        using var stage = new Stage();
        float bite = stage.Foe("Snapper").weaponData!.AttackDistance;
        var corners = new Vector3[24];
        var hideouts = new List<string>();
        foreach (var entry in stage.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>()
            .SelectMany(episode => episode.levels).DistinctBy(entry => entry.sceneName))
        {
            stage.Play([stage.Battle(Stage.After("99", new()))], scene: entry.sceneName);
            var ground = stage.Get<Ground>();
            // Kept before the walk, since PlacesToGo moves the hero.
            var start = stage.Hero.Position;
            foreach (var place in PlacesToGo(stage.Hero))
                if (Vector3.Distance(corners[ground.FindPath(start, place, corners) - 1], place) > bite + stage.Hero.Size)
                    hideouts.Add($"{entry.sceneName} {place:0.0}");
        }
        hideouts.AssertNone();
    }

    /// <summary>
    /// Spreads out from the hero's position in steps of 0.125 in four directions. Reach gives how
    /// far her collider gets from where she stands, so she must be moved to a place before its
    /// neighbours are worked out.
    /// </summary>
    static IEnumerable<Vector3> PlacesToGo(Player hero)
    {
        const float Step = 0.125f;
        Vector3[] ways = [new(Step, 0, 0), new(-Step, 0, 0), new(0, 0, Step), new(0, 0, -Step)];
        var seen = new HashSet<(float, float)>();
        var open = new Queue<Vector3>([hero.Position]);
        while (open.TryDequeue(out var place))
        {
            yield return hero.Position = place;
            // Positions are rounded to the grid, so 0.25 and 0.26 are both cell 2 and count as one
            // place. A cell is queued only once, which ends the walk in a closed arena.
            foreach (var next in ways.Select(way => place + hero.HitPoint.Collider.Reach(way)))
                if (seen.Add((MathF.Round(next.X / Step), MathF.Round(next.Z / Step)))) open.Enqueue(next);
        }
    }
}

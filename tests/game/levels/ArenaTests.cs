using Data.Episodes;
using Data.LevelData;
using Engine.Navigation;
using Levels;

namespace Tests.Game.Stages;

public sealed class ArenaTests
{
    [Fact]
    public void Every_level_of_an_episode_has_open_spawn_points_for_all_its_enemies_and_an_exit()
    {
        using var stage = new Stage();
        foreach (var entry in stage.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>().SelectMany(episode => episode.levels))
        {
            var data = entry.overrideLevelData ?? stage.Def<SceneData>(entry.sceneName).levelData;
            stage.Play([data], scene: entry.sceneName);
            var (points, ground) = (stage.Get<SpawnPointManager>().Points, stage.Get<Ground>());
            foreach (var template in (data as BattleLevelData)?.EnemyTemplates ?? [])
            {
                var own = points.Where(point => point.tags.Contains(template.Tag)).ToArray();
                Assert.True(own.Length > 0, $"{entry.sceneName} has no point for {template}");
                foreach (var point in own)
                    Assert.True(point.DistanceTo(ground.Nearest(point.Position, template.radius)) < 1,
                        $"{template} does not fit at {point.Position} in {entry.sceneName}");
            }
            var exit = stage.Level.Find<ExitPoint>()!;
            Assert.True(exit.DistanceTo(ground.Nearest(exit.Position, 0.5f)) < 0.5f, $"the exit of {entry.sceneName} is blocked");
        }
    }
}

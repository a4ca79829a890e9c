namespace Core;

public static class FreshRun
{
    /// <summary>Ends the run and begins one at that level. Episodes share scenes, so the run is told which one is meant.</summary>
    public static void LoadInFreshRun(
        this SceneLoader loader, EpisodeConfig episode, int levelIndex, EpisodeType type, int starsCount = 0) =>
        loader.LoadSceneAfterBattle(new BattleScene(episode.levels[levelIndex].sceneName), scope =>
        {
            var run = scope.Get<BattleRunData>();
            run.Begin(new(type, episode) { starsCount = starsCount });
            run.currentLevelDataIndex = levelIndex;
        });

    /// <summary>Ends the run and begins its stage again.</summary>
    public static void RestartStage(this SceneLoader loader, string sceneName, BattleRunData run) =>
        loader.LoadSceneAfterBattle(new BattleScene(sceneName), fresh => fresh.Get<BattleRunData>().BeginAgain(run));
}

namespace Core;

public static class FreshRun
{
    /// <summary>Ends the run and begins one at that level. Episodes share scenes, so the run is told which one is meant.</summary>
    public static void LoadInFreshRun(this SceneLoader loader, EpisodeConfig episode, int levelIndex, EpisodeType type, int starsCount = 0) =>
        loader.LoadSceneAfterBattle(new BattleScene(episode.levels[levelIndex].sceneName), scope =>
        {
            var data = scope.Get<BattleRunData>();
            (data.levelsOrderConfig, data.currentLevelDataIndex, data.episodeType, data.starsCount) = (episode, levelIndex, type, starsCount);
        });
}

/*
 * Carries the choices of a run's entry into the fresh run of a restarted stage. RememberEntry
 * keeps them in asEntered, and RestartStage has the old run fill the new one through
 * PrepareRestart while the scene loads. Without a snapshot, the run is copied as it stands.
 */
namespace Levels;

// A stage that is begun again gets a fresh run, with all that the entry had chosen and nothing that was won or taken since.
partial class BattleRunData
{
    BattleRunData? asEntered;

    public void PrepareRestart(BattleRunData fresh)
    {
        (asEntered ?? this).CopyChoicesTo(fresh);
        // Taken from the run itself, because CopyChoicesTo leaves the stage index out.
        fresh.currentLevelDataIndex = currentLevelDataIndex;
    }

    void RememberEntry()
    {
        // Copied only the first time, so that boosters taken later stay out of the snapshot; the
        // countdown alone is renewed on each call.
        if (asEntered == null) CopyChoicesTo(asEntered = new(modes));
        asEntered.timeUntilFinish = timeUntilFinish;
    }

    void CopyChoicesTo(BattleRunData other)
    {
        (other.levelsOrderConfig, other.episodeType, other.starsCount, other.mightType) = (levelsOrderConfig, episodeType, starsCount, mightType);
        (other.finishScenarioData, other.timeUntilFinish) = (finishScenarioData, timeUntilFinish);
        (other.waveCapacityMultiplier, other.rewardsMultipliers) = (waveCapacityMultiplier, rewardsMultipliers);
        (other.idForAnalytics, other.trainIndex, other.extraData) = (idForAnalytics, trainIndex, extraData);
        (other.bossId, other.leastMight) = (bossId, leastMight);
        other.shouldDisableEpisodePowerRequirement = shouldDisableEpisodePowerRequirement;
        other.playerBoosters = [.. playerBoosters];
        // Each tag gets a new list, since AddEnemyBoosters appends in place and would otherwise
        // change both runs.
        other.enemyBoostersByTag = enemyBoostersByTag.ToDictionary(pair => pair.Key, pair => pair.Value.ToList());
        other.forAllEnemyBoosters.AddRange(forAllEnemyBoosters);
    }
}

public static class Restarts
{
    public static void RestartStage(this SceneLoader loader, string sceneName, BattleRunData run) =>
        loader.LoadSceneAfterBattle(new BattleScene(sceneName), fresh => run.PrepareRestart(fresh.Get<BattleRunData>()));
}

/*
 * Runs the opening steps of a stage in order: HUD, level, analytics, then events. The named events
 * are left out when the level data has no save name, and stage ends are reported only for a
 * SetScenario.
 */
namespace Levels;

/// <summary>Starts a stage once all its services exist: shows the HUD, starts the level and publishes that the stage has begun.</summary>
sealed class BattleStarter(Level level, BattleRunData run, UiWindowsManager windows, StageAnalytics analytics, EventBroker events, Log log)
    : IStart
{
    public void Start()
    {
        log.Info($"waveCapacityMult - {run.Entry.waveCapacityMultiplier}");
        windows.Show<HudScreen>();
        level.Initialize();
        analytics.Begin();
        // No index counts as stage 0, so the run and episode events go out then too.
        int stageNumber = run.currentLevelDataIndex ?? 0;
        if (stageNumber == 0) events.Publish(new RunStartedEvent());
        if (run.CurrentLevelData?.GetSaveName() is not { } name) return;
        // The index is read when the event fires, so each end carries the scenario's index of that
        // moment.
        if (level.LevelScenario is SetScenario set) set.OnLocalFinished += () => TrackLevelEnd(name, set.CurrentIndex);

        if (stageNumber == 0) events.Publish(new EpisodeStartedEvent(name, run.episodeType, run.starsCount));
        log.Info($"Start stage {stageNumber}-{name}:");
        events.Publish(new StageStartedEvent(name, run.episodeType, run.starsCount, stageNumber));
    }

    void TrackLevelEnd(string name, int index)
    {
        log.Info($"End stage {index}-{name}:");
        events.Publish(new StageEndedEvent(name, run.episodeType, run.starsCount, index));
    }
}

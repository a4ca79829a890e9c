/*
 * Sends a start event for the stage and a progress report that repeats until the scenario has
 * finished. `Begin` is the way in: it hooks the scenario's end, starts the loop and sends the
 * start event, which a `SetScenario` repeats at each local start. The field `finished` carries the
 * scenario's end into the loop.
 */
namespace Levels;

/// <summary>Reports with what the hero begins a stage, and every ten seconds how it goes.</summary>
sealed class StageAnalytics(
    Scope scope, Level level, Player player, IAnalyticsProvider analytics, BattleDataCollector collector, EnemiesContainer enemies,
    ExperienceController experience, PreferencesProvider preferences, LoadoutReport loadout)
{
    const string SecondEpisodeKey = "af_start_E2_key";
    const float ProgressInterval = 10;

    bool finished;

    public void Begin()
    {
        // The loop reads this flag only after a wait, so it can sleep on for up to ten game
        // seconds after the end, but then reports nothing more.
        level.LevelScenario.OnFinished += () => finished = true;
        // Not awaited: it runs up to its first wait, so the first progress report goes out before
        // the start event below.
        StartAnalyticsTracking();
        TrackLevelStartAnalytics();
        if (level.LevelScenario is SetScenario set) set.OnLocalStarted += TrackLevelStartAnalytics;
    }

    void TrackLevelStartAnalytics()
    {
        string name = level.GetCurrentLevel();
        analytics.TrackEvent("LevelStart",
            [("Level", name), ("CurrentHp", player.Health?.CurrentValue), ("BattleNumber", level.BattleNumber), .. loadout.Describe()]);
        // The key is written before the event is sent, so later starts of this stage find 1 and
        // return here.
        if (!name.Equals("E-2_L-0_D-0", StringComparison.OrdinalIgnoreCase) || preferences.Read(SecondEpisodeKey, 0) != 0) return;
        preferences.Write(SecondEpisodeKey, 1);
        analytics.TrackEvent("af_start_E2");
    }

    async void StartAnalyticsTracking()
    {
        scope.Loop.Log.Info("Start AnalyticsTracking player progress");
        while (!finished)
        {
            List<(string, object?)> report = [("BattleNumber", level.BattleNumber), ("level", level.GetCurrentLevel())];
            if (level.LevelScenario is BattleLevelScenario battle) report.Add(("currentProgress", battle.Progress));
            if (level.LevelScenario is EndlessBattleLevelScenario endless) report.Add(("remainingTime", endless.RemainingSeconds));
            analytics.TrackEvent("levelProgress",
            [
                .. report, ("currentHP", player.Health?.CurrentValue), ("quickBuffsLevel", experience.CurrentLevel),
                ("numberOfHealingBoosters", GetHealBoosterCount()),
                ("numberOfAliveEnemies", enemies.GetAvailableEnemies.Count(e => e.ActiveInTree && e.IsAlive)),
                .. collector.SpecialWeaponUseCounters.Select(pair => (pair.Key, (object?)pair.Value)),
            ]);
            await scope.WaitGame(ProgressInterval);
        }
    }

    /// <summary>
    /// A booster with several healing effects counts once, and a level without boosters gives 0.
    /// </summary>
    int GetHealBoosterCount() => level.Boosters?.FindAll<Booster>()
        .Count(b => b.IsShown && b.boosterEffects.Any(e => e is InstantHealthChangeBoosterData or InstantHealthChangePctBoosterData)) ?? 0;
}

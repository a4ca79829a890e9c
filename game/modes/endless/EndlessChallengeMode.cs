/*
 * Turns the drawn endless challenge into a battle and reports the properties it is fought with.
 * TryStart builds the run entry from the stage, adds the active properties, and leaves a callback
 * that stores the list in EndlessChallengeModule. The win's pay and ChallengePropertiesReport read
 * that stored list, not the current draw, which a daily reset may have emptied during the battle.
 */
namespace Modes;

/// <summary>A campaign episode, played again under the properties that were drawn.</summary>
public sealed class EndlessChallengeMode(EndlessChallengeModule challenge, EndlessChallengeConfig config, BattleEntry battles)
    : BattleMode(EpisodeType.EndlessChallenge, RewardSource.EndlessChallenge)
{
    public override bool ShowsTrackInSetScenario => false;

    public override bool PaysExperience(BattleRunData run) => false;
    public override bool ShowsTrack(BattleRunData run) => false;
    public override string Label(BattleRunData run, Level level) => $"{EpisodeLabel(run)}_L-{run.currentLevelDataIndex ?? 0}_Endless";
    public override void OnRunWon(BattleRunData run) => challenge.MarkPassedChallenge();
    public override Task Reopen(UiWindowsManager windows) => windows.Show<EndlessChallengeWindow>().DisplayTask;

    /// <summary>False while no challenge is drawn.</summary>
    public bool TryStart()
    {
        var (episode, drawn) = challenge.GetCurrentChallengeData();
        // Copied because the module returns its live list, which ClearChallenge empties; the
        // callback below needs the properties as they are now.
        ChallengePropertyData[] properties = [.. drawn];
        var stage = challenge.Stage;
        if (episode == null) return false;
        var entry = new RunEntry(Type, episode)
        {
            mightType = config.MightType,
            shouldDisableEpisodePowerRequirement = config.DisablePowerRequirementsInEpisodeConfig,
            waveCapacityMultiplier = stage.WaveCapacityMultiplier,
            enemyBoosters = stage.EnemyBoosters,
        };
        // AddTo multiplies the wave capacity: a stage at 1.5 and a property at 1.2 give 1.8. The !
        // holds because the module's Start drops a saved challenge whose property no longer
        // exists.
        foreach (var data in properties)
            if (data.isActive) entry = challenge.GetChallengeProperty(data.propertyId)!.AddTo(entry);
        // Storing is left to OnBegun, so preparing an entry does not replace the last battle's
        // list. Switched-off properties are stored too, since the report names them.
        return battles.TryStart(new(entry) { OnBegun = () => challenge.SaveChallengeDataForCore(properties) });
    }
}

/// <summary>Reports the properties at the start of each stage of an endless challenge.</summary>
sealed class ChallengePropertiesReport(
    BattleRunData run, Level level, EndlessChallengeModule challenge, IAnalyticsProvider analytics) : IStart
{
    public void Start()
    {
        // The stored list outlives its battle, so without this check a battle of another mode
        // would report old properties.
        if (run.Mode is not EndlessChallengeMode) return;
        var properties = challenge.ChallengePropertiesInCore;
        analytics.TrackEvent("ChallengeProperties",
        [
            ("BattleNumber", level.BattleNumber),
            .. properties.Select((data, index) => ($"Property{index + 1}", (object?)NameOf(data))),
            ("Deactivated", properties.FirstOrDefault(data => !data.isActive) is { } off ? NameOf(off) : "None"),
        ]);
    }

    /// <summary>
    /// Cuts the type name out of the id: "ChallengePropertyFog" would be reported as "Fog".
    /// </summary>
    static string NameOf(ChallengePropertyData data) => data.propertyId.Replace(nameof(ChallengeProperty), "");
}

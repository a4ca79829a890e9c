/*
 * Counts minutes of play and reports them, together with the first start and pauses.
 * SessionReports waits for the services, then repeats TrackMinute, which drives PlayTime through
 * BeginMinute and EndMinute; other code can read the same PlayTime meanwhile.
 */
namespace Core;

/// <summary>Minutes played. One that has begun counts.</summary>
public sealed class PlayTime(PreferencesProvider preferences)
{
    const string Key = "CumulativeTotalTime";

    /// <summary>
    /// Stays at the total of earlier runs, so saving does not count minutes twice: 120 stored and 3
    /// played give 123 each time it is asked.
    /// </summary>
    readonly int lastTime = preferences.Read(Key, 0);

    public int Minutes { get; private set; }
    public int CumulativeMinutes => lastTime + Minutes;

    public void BeginMinute() => Minutes++;
    /// <summary>
    /// Saved only here, so a minute cut short by leaving the game is not carried into the next run.
    /// </summary>
    public void EndMinute() => preferences.Write(Key, CumulativeMinutes);
}

/// <summary>Reports the first start, each minute of play, and when the player leaves and comes back.</summary>
sealed class SessionReports(
    Scope application, ServicesManager services, IAnalyticsProvider analytics, PlayTime playTime, IapAbTestingManager abTests,
    StaticAbGroup localGroup, PreferencesProvider preferences, Log log) : IStart
{
    const string FirstOpenKey = "FirstTimeOpen";
    const float Minute = 60;

    public async void Start()
    {
        await services.WhenInitialized;         // what is sent before that is dropped
        // Only the key's presence counts. It is written after the event, so a crash between the
        // two repeats the report and does not lose it.
        if (!preferences.Exists(FirstOpenKey))
        {
            analytics.TrackEvent("First_open");
            preferences.Write(FirstOpenKey, "true");
        }
        await application.WaitGame(1);
        application.Listen<GameAside>(e => analytics.TrackEvent("GamePause", ("IsPause", e.Aside ? 1 : 0)));
        log.Info("Start TimeTracker");
        while (true) await TrackMinute();
    }

    async Task TrackMinute()
    {
        playTime.BeginMinute();
        // The difference in frame numbers gives the average rate: 3600 frames in the minute are 60
        // per second.
        int firstFrame = application.Loop.FrameNumber;
        await application.WaitReal(Minute);
        log.Info($"Send PlayTime {playTime.Minutes}");
        playTime.EndMinute();
        analytics.TrackEvent("PlayTime",
            ("Minutes", playTime.Minutes), ("Fps", (application.Loop.FrameNumber - firstFrame) / Minute),
            ("CumulativeMinutes", playTime.CumulativeMinutes),
            ("AB_GROUP", abTests.GroupName), ("AB_GROUP_LOCAL", localGroup.UserGroup.ToString()));
    }
}

namespace Core;

/// <summary>Reports how smoothly a scene ran. Time with the game put aside does not count.</summary>
public sealed class FrameRateReport(MainLoop loop, Scope account, SceneNames names, IAnalyticsProvider analytics) : IStart, ITick
{
    long frames;
    double sceneTime, inPauseTime;
    bool aside;

    void IStart.Start()
    {
        account.Listen<SceneLoaded>(_ => (frames, sceneTime, inPauseTime) = (0, 0, 0));
        account.Listen<GameAside>(e => aside = e.Aside);
    }

    void ITick.Tick(float dt)
    {
        if (aside) inPauseTime += loop.RealDelta;
        else (frames, sceneTime) = (frames + 1, sceneTime + loop.RealDelta);
    }

    public void TrackSceneFps()
    {
        if (sceneTime <= 0) return;
        analytics.TrackEvent("frame_rate_data",
            ("FPS", Math.Round(frames / sceneTime, 2)), ("level", names.CurrentSceneName), ("InPauseTime", Math.Round(inPauseTime, 2)));
    }
}

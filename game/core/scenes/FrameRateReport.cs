namespace Core;

/// <summary>A service of a scene that knows a better name for it in reports.</summary>
public interface IReportedLevel
{
    string GetCurrentLevel();
}

/// <summary>Reports how smoothly a scene ran. Time with the game put aside does not count.</summary>
public sealed class FrameRateReport(
    MainLoop loop, Scope account, Scenes scenes, SceneNames names, IAnalyticsProvider analytics) : IStart, ITick
{
    long frames;
    double sceneTime, inPauseTime;
    bool isAside;

    void IStart.Start()
    {
        account.Listen<SceneLoaded>(_ =>
        {
            frames = 0;
            sceneTime = 0;
            inPauseTime = 0;
        });
        account.Listen<GameAside>(e => isAside = e.Aside);
    }

    void ITick.Tick(float dt)
    {
        if (isAside) inPauseTime += loop.RealDelta;
        else
        {
            frames++;
            sceneTime += loop.RealDelta;
        }
    }

    public void TrackSceneFps()
    {
        if (sceneTime <= 0) return;
        var battle = scenes.Scene is null or IHomeScene ? null : scenes.Scope.TryGet<IReportedLevel>();
        analytics.TrackEvent("frame_rate_data",
            ("FPS", Math.Round(frames / sceneTime, 2)), ("level", battle?.GetCurrentLevel() ?? names.CurrentSceneName),
            ("InPauseTime", Math.Round(inPauseTime, 2)));
    }
}

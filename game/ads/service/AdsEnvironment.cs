using System.Threading;

namespace Services.Advertisements.Common;

/// <summary>
/// The clock and the log of everything below the service. All times are the loop's real time: they run on while the world stands still.
/// </summary>
public sealed class AdsEnvironment(Scope application, BuildMode build, GameEngineEventListener frames)
{
    public double Time => application.Loop.RealTime;
    public bool IsDevelopment => build.IsDevelopment;

    public AdsLogHelper LogAs(string prefix) => new(application.Loop.Log, prefix, build.IsDevelopment);

    public ValueTask NextTurn() => application.NextFrame();
    public Task Delay(float seconds) => application.Delay(seconds * 1000);

    /// <summary>Runs on the game's thread, in its next frame. May be called from any thread.</summary>
    public void Post(Action action) => frames.SingleOnNextUpdate(action);

    public async void After(float seconds, Action action)
    {
        await Delay(seconds);
        action();
    }

    /// <summary>A token that is cancelled after so many seconds; with 0 or less, never.</summary>
    public CancellationToken TimeOut(float seconds)
    {
        if (seconds <= 0) return default;
        var source = new CancellationTokenSource();
        After(seconds, () =>
        {
            source.Cancel();
            source.Dispose();
        });
        return source.Token;
    }
}

/// <summary>Writes the lines of one layer, behind its prefix.</summary>
public sealed class AdsLogHelper(Log log, string prefix, bool colored)
{
    public string SResponse => colored ? "<color=green>OK</color>" : "OK";
    public string EResponse => colored ? "<color=red>FAIL</color>" : "FAIL";

    public void Info(string message) => log.Info($"{prefix} {message}");
    public void Warn(string message) => log.Warn($"{prefix} {message}");
    public void Error(string message) => log.Error($"{prefix} {message}");
    public void Error(Exception error) => log.Error(prefix, error);
}

namespace Util;

/// <summary>
/// Reports game time as it passes, in every frame or in steps of `refreshInterval`. It stands still in a pause and ends with its owner.
/// </summary>
public sealed class TaskTimer(Owner owner, TimeSpan refreshInterval = default, Action? onFinish = null, Action<TimeSpan>? onTick = null)
{
    double currentTime;
    int run;                // odd while it runs; a loop goes on only in the run that started it

    public void AddCallBack(Action? finish = null, Action<TimeSpan>? tick = null)
    {
        onFinish += finish;
        onTick += tick;
    }

    public async void Invoke()
    {
        if (run % 2 == 1) return;
        int thisRun = ++run;
        while (true)
        {
            await (refreshInterval == default ? owner.NextFrame() : owner.WaitGame((float)refreshInterval.TotalSeconds));
            if (run != thisRun) return;
            var step = refreshInterval == default ? TimeSpan.FromSeconds(owner.Loop.Delta) : refreshInterval;
            currentTime += step.TotalSeconds;
            onTick?.Invoke(step);
        }
    }

    /// <summary>Gives the whole seconds that have passed in all its runs.</summary>
    public double Stop()
    {
        run += run % 2;
        onFinish?.Invoke();
        return Math.Truncate(currentTime);
    }
}

namespace Core;

/// <summary>A wrong clock can be put right while the game runs: what it has written by then is put right as at the next start.</summary>
sealed class ClockWatch(MetaCore core, StatesSerializer serializer, ITimeProvider clock, Log log) : ITick
{
    DateTime latest;

    void ITick.Tick(float dt)
    {
        var now = clock.GetTime();
        if (latest - now > TimeRepair.Tolerance)
        {
            log.Info($"The clock was set back from {latest:u} to {now:u}");
            serializer.CompareClocks(latest);
            latest = now;           // before anything can fail, or it would fail in each frame
            foreach (var wrapper in core.States) serializer.RepairTimes(wrapper.State);
        }
        if (now > latest) latest = now;
    }
}

namespace Core;

/// <summary>A wrong clock can be put right while the game runs: what it has written by then is put right as at the next start.</summary>
sealed class ClockWatch(MetaCore core, StatesSerializer serializer, ITimeProvider clock, Log log) : ITick
{
    DateTime latest;

    void ITick.Tick(float dt)
    {
        var now = clock.GetTime();
        if (latest != default && (latest - now).Duration() > ClockJump.Tolerance)
        {
            log.Info($"The clock went from {latest:u} to {now:u}");
            serializer.CompareClocks(latest, core.SavesCounterState.SetBacks);
            latest = now;           // before anything can fail, or it would fail in each frame
            foreach (var wrapper in core.States) serializer.RepairTimes(wrapper.State);
            serializer.ForgetJump();
        }
        if (now > latest) latest = now;
    }
}

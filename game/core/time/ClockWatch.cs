namespace Core;

/// <summary>Notices a jump of the clock while the game runs, and repairs the dates in all states, as the next start would.</summary>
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

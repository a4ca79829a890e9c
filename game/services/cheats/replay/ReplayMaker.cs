namespace Cheats;

/// <summary>
/// Steps in before each frame of a battle: notes what the player does, or puts what was noted in its place. Only with `--dev`.
/// </summary>
sealed class ReplayMaker(ReplayManager manager, BuildMode build, MainLoop loop, Input input, UiWindowsManager windows) : IStart, IDisposable
{
    int tick;
    ReplayAction pastReplayAction;

    Dictionary<int, ReplayFrame> Frames => manager.ReplayState.input;

    public void Start()
    {
        if (build.IsDevelopment) loop.SteerFrames(BeforeFrame);
    }

    public void Dispose()
    {
        loop.SteerFrames(null);
        manager.ReplayAction = ReplayAction.None;
    }

    float BeforeFrame(float seconds)
    {
        if (windows.Get<DebugConsole>() != null) return seconds;        // the world stands still, and this is no part of the battle
        tick++;
        var action = manager.ReplayAction;
        if (action != pastReplayAction) Enter(action);
        if (action == ReplayAction.Record) Frames[tick] = ReplayFrame.Of(input, seconds);
        return action == ReplayAction.Replay ? Play(seconds) : seconds;
    }

    void Enter(ReplayAction action)
    {
        pastReplayAction = action;
        if (action == ReplayAction.Record) Frames.Clear();
        // only made transparent, so that its stick and buttons still take the recorded touches
        windows.Get<HudScreen>()?.Alpha = action == ReplayAction.Replay ? 0 : 1;
    }

    /// <summary>Beyond the recording the hero stands still, and the tester may use the windows again.</summary>
    float Play(float seconds)
    {
        if (Frames.TryGetValue(tick, out var frame))
        {
            frame.WriteInto(input);
            return frame.Seconds;
        }
        input.Move = default;
        input.Down &= !windows.IsHudOnTop;
        return seconds;
    }
}

namespace Meta.RateUs;

public sealed class RateUsState : StateBase
{
    public bool isRated { get; set; }
    [Within(0)] public int lastRate { get; set; }
    public TimeMark lastTimeShowed { get; set; }
}

/// <summary>When the player was last asked what he thinks of the game, and what he said.</summary>
public sealed class RateUsModule(RateUsState state, ITimeProvider time) : MetaModuleBase<RateUsState>(state)
{
    public bool IsRated => State.isRated;
    public TimeMark LastTimeShowed => State.lastTimeShowed;

    public void Rate(int rating)
    {
        State.lastRate = rating;
        State.SetChanged();
    }

    public void SetRated()
    {
        State.isRated = true;
        State.SetChanged();
    }

    public void RegisterShow()
    {
        State.lastTimeShowed = time.GetTime();
        State.SetChanged();
    }
}

/// <summary>Asks after a win, at most once in the interval, and never again once the player has answered.</summary>
public sealed class RateUsController(
    RateUsModule module, RateUsConfig config, LocksResolver locks, ITimeProvider time, Current<UiWindowsManager> windows)
{
    bool IsDue => !module.IsRated && locks.IsUnlocked(config.@lock)
        && module.LastTimeShowed.Since(time).TotalDays > config.minShowIntervalDays;

    /// <summary>False: nothing is shown, and `afterShow` is not called.</summary>
    public bool TryShow(Action? afterShow)
    {
        if (!IsDue) return false;
        Show(afterShow);
        return true;
    }

    /// <summary>Done when the player has answered, or at once when nothing is due.</summary>
    public Task AskIfDue()
    {
        var answered = new TaskCompletionSource();
        return TryShow(answered.SetResult) ? answered.Task : Task.CompletedTask;
    }

    public void Show(Action? afterShow) => windows.Value.Show<RateUsWindow>(w => w.SetParameters(afterShow));
    public void ShowWithOffer(Action? afterShow) => windows.Value.Show<RateUsWindowWithOffer>(w => w.SetParameters(afterShow));
}

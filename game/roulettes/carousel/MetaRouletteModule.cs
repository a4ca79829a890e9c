namespace Roulettes;

/// <summary>A period has ended, and the next has begun with a new board.</summary>
public readonly record struct OnRouletteUpdated;

/// <summary>The roll for an advertisement was used, or can be had again.</summary>
public readonly record struct OnAdsStateUpdated;

/// <summary>The carousel at the dock: one board a period, some free rolls, and then one for an advertisement now and again.</summary>
public sealed class MetaRouletteModule(MetaRouletteState state, SpinServices services, ITimeProvider time, GlobalMetaRouletteConfig config)
    : RouletteModuleBase<MetaRouletteState>(state, services), IStart, ITick
{
    bool canUseAds;

    public bool IsRouletteNotReady => HasPeriod && GetRemainingCount(GetCurrentRoulette()) == 0;
    public bool HasFreeRoll => !HasPeriod || (GetFreeRollsRemainCount() > 0 && !IsRouletteNotReady);
    public TimeSpan TimeLeft => TryGetTimeLeft(out var left) ? left : TimeSpan.Zero;

    bool HasPeriod => State.startPeriodTime.IsSet;

    public MetaPaidRoulette GetCurrentRoulette() => State.isFirstTime ? config.firstRoulette : config.defaultRoulette;
    public int GetFreeRollsRemainCount() => GetCurrentRoulette().FreeSpinCount - State.freeCountRolled;

    public void TryFillStartPeriodTime()
    {
        if (HasPeriod) return;
        State.isFirstTime = true;
        State.startPeriodTime = time.GetTime();
        State.SetChanged();
    }

    public bool TryGetTimeLeft(out TimeSpan timeLeft) =>
        IsRunning(State.startPeriodTime, TimeSpan.FromDays(GetCurrentRoulette().PeriodInDays), out timeLeft);

    public bool TryGetAdsCooldownTimeLeft(out TimeSpan timeLeft) =>
        IsRunning(State.lastAdsWatchedDate, config.delayBetweenAds, out timeLeft);

    /// <summary>False when none is left.</summary>
    public bool MarkFreeRoll()
    {
        if (GetFreeRollsRemainCount() <= 0) return false;
        State.freeCountRolled++;
        State.SetChanged();
        return true;
    }

    /// <summary>False while the last one is too recent.</summary>
    public bool MarkUseAds()
    {
        if (TryGetAdsCooldownTimeLeft(out _)) return false;
        State.lastAdsWatchedDate = time.GetTime();
        canUseAds = false;
        State.SetChanged();
        Services.Events.Publish(new OnAdsStateUpdated());
        return true;
    }

    public void Reset()
    {
        ClearRoulette(GetCurrentRoulette());
        State.startPeriodTime = time.GetTime();
        State.freeCountRolled = 0;
        State.isFirstTime = false;
        Services.Events.Publish(new OnRouletteUpdated());
    }

    void IStart.Start() => canUseAds = !TryGetAdsCooldownTimeLeft(out _);

    void ITick.Tick(float dt)
    {
        if (HasPeriod && !TryGetTimeLeft(out _)) Reset();
        if (canUseAds || TryGetAdsCooldownTimeLeft(out _)) return;
        canUseAds = true;
        Services.Events.Publish(new OnAdsStateUpdated());
    }

    bool IsRunning(TimeMark since, TimeSpan length, out TimeSpan left)
    {
        left = since.Left(length, time);
        return left > TimeSpan.Zero;
    }
}

/*
 * Counts a run's time down second by second and decides what happens at zero. TryStartTimer,
 * called from a derived Begin, takes the rule and starts Timer, whose ticks go through OnTickTimer
 * to ShowTime and, at the end, to OnTimeOut. The time left is kept in
 * battleRunData.timeUntilFinish, so it outlives this scenario. After a time-out AddTimeAfterRevive
 * puts the state back and starts a fresh timer.
 */
namespace Levels;

/// <summary>
/// A scenario that is played against the run's countdown, if the run has one. The time left carries over from level to level.
/// </summary>
public abstract class LevelScenarioWithTimer : LevelScenarioBase
{
    static readonly TimeSpan second = TimeSpan.FromSeconds(1);

    TaskTimer? timer;
    TimeSpan sinceLastSecond;
    int timerEndedCount;
    bool isCritical;

    public event Action? OnTimerPreStarted;
    public event Action<TaskTimer>? OnTimerStarted;

    public virtual bool ShouldActivateSpecialPointsWhenTimeOut => false;
    public bool FirstWaveSpawned { get; protected set; }

    public override bool UpdateBulletTimer => battleRunData.Mode.ShowsBulletTimer;
    public override bool AllowRevive => timerEndedCount < battleRunData.Mode.TimeOutLimit;

    /// <summary>The run's rule; an entry of a set has none.</summary>
    protected FinishByTimerData? TimerRule { get; private set; }

    /// <summary>Called at a revive from a time-out: sets the time that is left, and starts the countdown again.</summary>
    public void AddTimeAfterRevive()
    {
        if (TimerRule is not { } rule) return;
        battleRunData.timeUntilFinish = TimeSpan.FromSeconds(rule.CriticalTime.Seconds * rule.MultiplierOnCritTimeAfterRevive);
        // Finish waits while the run is timed out, and OnTimeOut changes only a Running state, so
        // the state has to go back here.
        if (State is StageState.TimedOut or StageState.Overtime) State = StageState.Running;
        Timer(rule);
    }

    protected void TryStartTimer()
    {
        if (IsSubScenario || battleRunData.Entry.finishScenarioData is not FinishByTimerData rule) return;
        TimerRule = rule;
        if (battleRunData.levelsOrderConfig == null) return;
        if (battleRunData.currentLevelDataIndex == 0) battleRunData.timeUntilFinish = rule.LevelDurationSec;
        Timer(rule);
    }

    /// <summary>The time ran out, and the rule says that this wins.</summary>
    protected virtual void WinByTimeOut() => ForceFinish();

    async void Timer(FinishByTimerData rule)
    {
        if (rule.StartCondition == StartCondition.WhenFirstWaveSpawned && !FirstWaveSpawned) await Owner.Until(() => FirstWaveSpawned);
        sinceLastSecond = default;
        timer?.Stop();
        OnTimerPreStarted?.Invoke();
        timer = new(Owner, onTick: elapsed => OnTickTimer(rule, elapsed));
        timer.Invoke();
        OnTimerStarted?.Invoke(timer);
        ShowTime(rule);
    }

    void OnTickTimer(FinishByTimerData rule, TimeSpan elapsed)
    {
        // The rest is kept: ticks of 0.4 seconds add up to 1.2 at the third, which takes one
        // second off and leaves 0.2. Time that passes while the hero is down is not added at all.
        if (!IsHeroAlive || (sinceLastSecond += elapsed) < second) return;
        sinceLastSecond -= second;
        ref var left = ref battleRunData.timeUntilFinish;
        left = left > second ? left - second : default;
        if (left == default)
        {
            ShowTime(rule);
            timer!.Stop();
            OnTimeOut(rule);
        }
        else if (IsGoalReached && !rule.ShouldStartFromCriticalTimeWhenWon) timer!.Stop();
        else
        {
            // Once the last stage is won, a long countdown is cut to the critical time, and only
            // once: 45 seconds left become 10 if that is the critical time.
            if (IsGoalReached && Level.IsLastScenario && !isCritical && left > (TimeSpan)rule.CriticalTime)
            {
                left = rule.CriticalTime;
                isCritical = true;
            }
            ShowTime(rule);
        }
    }

    void OnTimeOut(FinishByTimerData rule)
    {
        if (!AllowRevive || Level.IsLastScenario && IsGoalReached) return;
        timerEndedCount++;
        // This comes before the state is set, as Finish would wait for a revive if the run were
        // TimedOut already. The state is thus Won when the check for Running below is reached, and
        // that check leaves it alone.
        if (rule.WhenTimerOutShould == TimeOutCondition.Win) WinByTimeOut();
        bool endsFight = rule.WhenTimerOutShould != TimeOutCondition.None;
        if (State == StageState.Running) State = endsFight ? StageState.TimedOut : StageState.Overtime;
        Level.Publish(new TimeOutEvent(rule.WhenTimerOutShould));
    }

    void ShowTime(FinishByTimerData rule)
    {
        var left = battleRunData.timeUntilFinish;
        bool critical = left <= (TimeSpan)rule.CriticalTime && !Level.LevelScenario.UpdateBulletTimer;
        ShowProgress(critical ? ClockText(left).Colorize(rule.CriticalTextColor) : ClockText(left));
    }
}

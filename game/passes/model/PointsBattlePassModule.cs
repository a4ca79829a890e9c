namespace Meta.BattlePass;

/// <summary>A pass whose levels are opened by points. Its steps are PointsBattlePassSteps.</summary>
public abstract class PointsBattlePassModule<TState>(TState state, PassServices services) : BattlePassModuleBase<TState>(state, services)
    where TState : BattlePassState
{
    public abstract int Points { get; }

    public override (int Current, int Span) GetLevelPointBorders(int level)
    {
        if (IndexOf(level) is not (>= 0 and var index)) return (0, 0);
        var levels = GetActiveSteps();
        int lower = index == 0 ? 0 : PointsOf(levels[index - 1].Step);
        return (Points - lower, PointsOf(levels[index].Step) - lower);
    }

    protected sealed override bool IsLevelUnlocked(BattlePassStep step) => Points >= PointsOf(step);

    static int PointsOf(BattlePassStep step) => ((PointsBattlePassStep)step).pointsToUnlock;
}

/// <summary>
/// A pass that keeps its own points for a season, and offers both its lanes together once in each. Seasons follow each other without a gap.
/// </summary>
public abstract class SeasonalBattlePassModule<TState>(TState state, PassServices services, ITimeProvider time)
    : PointsBattlePassModule<TState>(state, services) where TState : SeasonalBattlePassState
{
    public override int Points => State.points;
    public override bool CanShowDoubleOffer => State.wasDoubleOfferShown && OwnsNoLane;

    public override bool ShouldShowDoubleOffer =>
        HasClock && OwnsNoLane && !State.wasDoubleOfferShown && State.startDate.IsDue(TimeSpan.FromDays(OfferShowAfterDayCount), time);

    /// <summary>The length of the running season.</summary>
    protected abstract int PeriodInDays { get; }
    protected abstract int OfferShowAfterDayCount { get; }
    protected abstract int IndexOfNextSeason { get; }
    protected DateTime Now => time.GetTime();
    protected bool HasClock => State.startDate.IsSet;
    protected bool IsSeasonOver => HasClock && Now > GetNextResetDate();

    bool OwnsNoLane => !State.isBattlePassPurchased && !State.isSuperBattlePassPurchased;

    public DateTime GetNextResetDate() => State.startDate.Time.AddDays(PeriodInDays);
    public TimeSpan GetTimeUntilReset() => GetNextResetDate() - Now;

    public virtual void AddPoints(int count)
    {
        State.points = int.CreateSaturating((long)State.points + count);
        UpdateStepsUnlockState();
    }

    public override void MarkDoubleOfferShown()
    {
        State.wasDoubleOfferShown = true;
        State.SetChanged();
    }

    public override void ClearBattlePass()
    {
        State.points = 0;
        State.wasDoubleOfferShown = false;
        base.ClearBattlePass();
    }

    /// <summary>What is left of the season goes into a letter. Seasons that were missed are stepped over, each by its own length.</summary>
    protected void EndSeason(LocalMailModule mailbox, LocalMailItem letter)
    {
        mailbox.Post(letter, TakeUnclaimed());
        ClearBattlePass();
        while (IsSeasonOver)
        {
            State.startDate = GetNextResetDate();
            State.indexOfCurrentBP = IndexOfNextSeason;
        }
    }
}

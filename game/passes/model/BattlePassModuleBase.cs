namespace Meta.BattlePass;

/// <summary>What all passes work with.</summary>
public sealed record PassServices(RewardsApplier Applier, RewardSaveModule Rolls, SavesManager Saves, EventBroker Events);

/// <summary>
/// A ladder of levels with three lanes. A kind says which config it has now and what opens a level; it sets the steps up when it knows the
/// config, and updates them when its measure has grown. This file keeps the levels.
/// </summary>
public abstract partial class BattlePassModuleBase<TState>(TState state, PassServices services)
    : MetaModuleBase<TState>(state), IBattlePassModule where TState : BattlePassState
{
    BattlePassLevel[] levels = [];

    public abstract BattlePassPlaceType Place { get; }
    public abstract RewardSource RewardSource { get; }
    public abstract BattlePassConfig? BattlePassConfig { get; }
    public virtual bool ShouldShowDoubleOffer => false;
    public virtual bool CanShowDoubleOffer => false;
    protected PassServices Services { get; } = services;

    /// <summary>The pass goes on, so a lane is still worth its price.</summary>
    protected virtual bool IsRunning => levels.Length > 0;

    public abstract BattlePassGoods GetBPShopData();
    public virtual void MarkDoubleOfferShown() { }
    public virtual (int Current, int Span) GetLevelPointBorders(int level) => (0, 0);
    public IReadOnlyList<BattlePassLevel> GetActiveSteps() => levels;
    public BattlePassStep? GetBattlePassStep(int level) => IndexOf(level) is >= 0 and var index ? levels[index].Step : null;
    public int GetFirstLockedLevel() => GetIndexOfLastOpenedLevel() + 1 is var next && next < levels.Length ? levels[next].Step.level : -1;

    public int GetIndexOfLastOpenedLevel()
    {
        int open = 0;
        while (open < levels.Length && levels[open].Record.isLevelUnlocked) open++;
        return open - 1;
    }

    public float GetCurrentProgress()
    {
        if (GetFirstLockedLevel() is not (>= 0 and var level)) return 1;
        var (current, span) = GetLevelPointBorders(level);
        return span > 0 ? (float)current / span : 0;
    }

    /// <summary>Forgets levels, claims and lanes. There are no steps until the next set-up.</summary>
    public virtual void ClearBattlePass()
    {
        if (BattlePassConfig is { } config) Services.Rolls.RemoveAllRewards(config);
        State.progress.Clear();
        State.isBattlePassPurchased = State.isSuperBattlePassPurchased = false;
        levels = [];
        Updated();
    }

    protected abstract bool IsLevelUnlocked(BattlePassStep step);

    /// <summary>Asks anew for every level whether it is open. Only here can an open one close again.</summary>
    protected void SetupBattlePassSteps()
    {
        var steps = BattlePassConfig?.Steps.DistinctBy(step => step.level) ?? [];
        levels = [.. steps.Select(step => new BattlePassLevel(step, State.progress.GetValueOrDefault(step.level) ?? new()))];
        foreach (var (step, record) in levels)
        {
            State.progress[step.level] = record;
            record.isLevelUnlocked = IsLevelUnlocked(step);
        }
        Updated();
    }

    protected void UpdateStepsUnlockState()
    {
        foreach (var (step, record) in levels)
            if (IsLevelUnlocked(step)) record.isLevelUnlocked = true;
        Updated();
    }

    protected void Updated()
    {
        State.SetChanged();
        Services.Events.Publish(new BattlePassUpdatedEvent(this));
    }

    protected int IndexOf(int level)
    {
        for (int i = 0; i < levels.Length; i++)
            if (levels[i].Step.level == level) return i;
        return -1;
    }
}

using IronwakeServerShared.Services;

namespace Meta.BattlePass;

/// <summary>
/// `WasSeasonChanged`: a new season has just begun. Otherwise one was resumed, or has something to claim, or was claimed from.
/// </summary>
public readonly record struct SeasonDataChangedEvent(bool WasSeasonChanged);

/// <summary>The season's time is over, and it is about to be settled. Points that are added now still count in it.</summary>
public readonly record struct SeasonEndsEvent;

public sealed class QuestBattlePassState : SeasonalBattlePassState, IWithVersionState
{
    public int Version => 1;

    /// <summary>Each start of a season adds one, so the first is number 2.</summary>
    public int seasonNumber { get; set; } = 1;
}

/// <summary>The season ticket: claimed quests fill it.</summary>
public sealed class QuestBattlePassModule(
    QuestBattlePassState state, PassServices services, ITimeProvider time, QuestBattlePassConfigSet configSet, LocksResolver locks,
    GameResourcesModule resources, Core.ResettableModule resets, LocalMailModule mailbox, Scope account)
    : SeasonalBattlePassModule<QuestBattlePassState>(state, services, time), IStart, ITick, IUnclaimedRewardsToMailModule
{
    public override BattlePassPlaceType Place => BattlePassPlaceType.Quest;
    public override RewardSource RewardSource => RewardSource.QuestBattlePass;
    public override BattlePassConfig BattlePassConfig => Config;
    public bool IsEmptyBattlePass => State.indexOfCurrentBP == -1;
    /// <summary>The saved number starts at 1 and grows with each season that begins, the first included.</summary>
    public int SeasonNumber => State.seasonNumber - 1;
    public bool CanBuyLvl => Config.canBuyLvl;
    public QuestBattlePassConfig Config => configSet.configs[HasKnownConfig ? State.indexOfCurrentBP : configSet.mainConfigIndex];

    protected override int PeriodInDays => Config.periodInDays;
    protected override int OfferShowAfterDayCount => configSet.offerShowAfterDayCount;
    protected override int IndexOfNextSeason => configSet.mainConfigIndex;

    bool HasKnownConfig => State.indexOfCurrentBP >= 0 && State.indexOfCurrentBP < configSet.configs.Count;

    public override BattlePassGoods GetBPShopData() =>
        new(configSet.BattlePassShopData, configSet.SuperBattlePassShopData, configSet.DoubleBattlePassShopData);

    /// <summary>
    /// Sets the levels up before the first tick, so that a season that ended while the game was closed is settled from its own levels.
    /// </summary>
    void IStart.Start()
    {
        account.Listen<QuestOrAchievementClaimedEvent>(e => { if (e is { shouldAddedToQBP: true, diff: > 0 }) AddPoints(e.diff); });
        if (IsEmptyBattlePass) return;
        if (!HasClock) State.startDate = Now.AddDays(-PeriodInDays) + resets.GetTimeUntilWeekReset();
        if (!HasKnownConfig)
        {
            ClearBattlePass();
            State.indexOfCurrentBP = IndexOfNextSeason;
        }
        SetupBattlePass(wasSeasonChanged: false);
    }

    void ITick.Tick(float dt)
    {
        if (!IsSeasonOver) return;
        using var step = Services.Saves.InOneStep();
        Services.Events.Publish(new SeasonEndsEvent());
        EndSeason(mailbox, configSet.LocalMailItemTemplate);
        SetupBattlePass(wasSeasonChanged: true);
    }

    /// <summary>Begins the first season once its lock is open. Points that were earned before count in it.</summary>
    public bool TryInitEmptyBattlePass()
    {
        if (!IsEmptyBattlePass || !locks.IsUnlocked(configSet.displayLock)) return false;
        State.startDate = Now;
        State.indexOfCurrentBP = configSet.mainConfigIndex;
        SetupBattlePass(wasSeasonChanged: true);
        return true;
    }

    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        if (IsSeasonOver) Services.Events.Publish(new SeasonEndsEvent());
        return configSet.LocalMailItemTemplate.TryWrite(IsSeasonOver ? TakeUnclaimed() : [], Now, out mailItems);
    }

    public override void AddPoints(int count)
    {
        base.AddPoints(count);
        if (HasRewardsToClaim) Services.Events.Publish(new SeasonDataChangedEvent(false));
    }

    public override void Claim(int level, BattlePassType lane)
    {
        base.Claim(level, lane);
        Services.Events.Publish(new SeasonDataChangedEvent(false));
    }

    /// <summary>Adds the whole width of the next level, so the points within it carry over into the one after.</summary>
    public bool TryBuyLevel(int level, IPriceElement price)
    {
        using var step = Services.Saves.InOneStep();
        if (!CanBuyLvl || level != GetFirstLockedLevel() || !resources.TrySpend(price, "ConfirmBuyUnlockWindow")) return false;
        AddPoints(GetLevelPointBorders(level).Span);
        return true;
    }

    void SetupBattlePass(bool wasSeasonChanged)
    {
        if (wasSeasonChanged) State.seasonNumber++;
        SetupBattlePassSteps();
        Services.Events.Publish(new SeasonDataChangedEvent(wasSeasonChanged));
    }
}

/// <summary>The first season begins at the dock, never in a battle.</summary>
sealed class QuestBattlePassStarter(QuestBattlePassModule pass) : IStart, ITick
{
    public void Start() => pass.TryInitEmptyBattlePass();
    public void Tick(float dt) => pass.TryInitEmptyBattlePass();
}

namespace Meta.BattlePass;

/// <summary>The first season has the index -1.</summary>
public sealed class ExtraItemBattlePassState : SeasonalBattlePassState;

/// <summary>
/// The Cleaning Rota, a pass that is filled by spending elbow grease. Points count from when the challenge opens, but the first season's
/// clock starts only when all its tasks have been claimed.
/// </summary>
public sealed partial class ExtraItemBattlePassModule(
    ExtraItemBattlePassState state, PassServices services, ITimeProvider time, ExtraItemQuestConfig challenge, ExtraItemQuestModule quests,
    LocksResolver locks, LocalMailModule mailbox, Scope account)
    : SeasonalBattlePassModule<ExtraItemBattlePassState>(state, services, time), IStart, ITick
{
    public override BattlePassPlaceType Place => BattlePassPlaceType.ExtraItemChallenge;
    public override RewardSource RewardSource => RewardSource.ExtraItemBattlePass;
    public override BattlePassConfig BattlePassConfig => Config;
    public QuestBattlePassConfig Config => Seasons.ElementAtOrDefault(State.indexOfCurrentBP) ?? challenge.StartQuestBattlePassConfig;

    protected override int PeriodInDays => Config.periodInDays;
    protected override int OfferShowAfterDayCount => IsStartSeason ? 0 : challenge.RegularOfferShowAfterDayCount;

    protected override int IndexOfNextSeason => (State.indexOfCurrentBP + 1) % Seasons.Count;

    IReadOnlyList<QuestBattlePassConfig> Seasons => challenge.RegularQuestBattlePassConfig;
    bool IsStartSeason => State.indexOfCurrentBP < 0;
    bool IsSetUp => GetActiveSteps().Count > 0;

    public override BattlePassGoods GetBPShopData() => IsStartSeason
        ? new(challenge.StartBattlePassShopData, challenge.StartSuperBattlePassShopData, challenge.StartDoubleBattlePassShopData)
        : new(challenge.BattlePassShopData, challenge.SuperBattlePassShopData, challenge.DoubleBattlePassShopData);

    /// <summary>The points that the next level needs, or the last one if all are open.</summary>
    public int GetCurrentPointsToUnlock() => Config.steps[Math.Min(GetIndexOfLastOpenedLevel() + 1, Config.steps.Count - 1)].pointsToUnlock;

    /// <summary>False until the first season's clock runs.</summary>
    public bool TryGetTimeUntilReset(out TimeSpan left)
    {
        left = HasClock ? GetTimeUntilReset() : TimeSpan.Zero;
        return HasClock;
    }

    /// <summary>Sets the running season up, after settling one that is over. False while the challenge is locked.</summary>
    public bool TryInitBattlePass()
    {
        if (!locks.IsUnlocked(challenge.OpenLock)) return false;
        using var step = Services.Saves.InOneStep();
        if (State.indexOfCurrentBP >= Seasons.Count)
        {
            State.indexOfCurrentBP = 0;
            ClearBattlePass();
        }
        if (!IsSetUp) SetupBattlePassSteps();
        if (!IsSeasonOver) return true;
        EndSeason(mailbox, challenge.LocalMailItemTemplate);
        SetupBattlePassSteps();
        return true;
    }

    void IStart.Start()
    {
        account.Listen<WasExtraItemQuestChanged>(_ => TrySetStartTimeToStartBPConfig());
        account.Listen<GameResourceCountChanged>(e =>
        {
            if (e.Diff < 0 && e.Resource == challenge.ChallengeResource && TryInitBattlePass()) AddPoints(-e.Diff);
        });
        TrySetStartTimeToStartBPConfig();
    }

    void ITick.Tick(float dt)
    {
        if (IsSeasonOver) TryInitBattlePass();
    }

    void TrySetStartTimeToStartBPConfig()
    {
        if (HasClock || !quests.WasClaimedAndCompletedAllQuests) return;
        State.startDate = Now;
        Updated();
    }
}

/// <summary>Starts the tasks and the pass at each arrival at the dock, because the challenge may have opened meanwhile.</summary>
sealed class ExtraItemsStarter(ExtraItemQuestModule quests, ExtraItemBattlePassModule pass) : IStart
{
    public void Start()
    {
        quests.CreateTasks();
        pass.TryInitBattlePass();
    }
}

namespace Meta.BossShop;

public sealed class BossRushState : StateBase
{
    /// <summary>By the boss's id.</summary>
    public Dictionary<string, BossData> bossDataList { get; set; } = [];
}

public sealed class BossData
{
    public int recordPoints { get; set; }
    /// <summary>The scores whose rewards were taken.</summary>
    public List<int> receivedRewards { get; set; } = [];
}

/// <summary>The schedule of the boss rushes has another event, and all that was won in the last one is forgotten.</summary>
public readonly record struct WasBossRushUpdated;

/// <summary>
/// The Staff Meeting: the record against each boss, and the rewards along it. The bar is that of the boss who was chosen last.
/// </summary>
public sealed partial class BossRushModule(
    BossRushState state, Scope account, TemporaryEventsModule schedules, MightModule might, RewardsApplier applier, RewardSaveModule rolls,
    BossShopConfig shop, LocalMailModule mailbox, SavesManager saves, ITimeProvider clock)
    : ProgressRewardsModule<BossRushState>(state, applier, rolls, saves), IPurchaseHandler<BossShopData>, IStart
{
    readonly RewardSaveModule rolls = rolls;

    public BossRushTemporaryEventConfig? BossRushTemporaryEventConfig => schedules.Current<BossRushTemporaryEventConfig>();
    public TimeSpan TimeLeft => schedules.TimeLeftOf<BossRushTemporaryEventConfig>();

    /// <summary>The meeting is over, and its rewards can still be taken.</summary>
    public bool IsResting => TimeLeft == TimeSpan.Zero;
    public TimeSpan TimeToNext => schedules.NextStartOf<BossRushTemporaryEventConfig>() - clock.GetTime() ?? TimeSpan.Zero;
    public BossConfig? CurrentBossConfig { get; private set; }

    public override RewardSource ProgressRewardSource => RewardSource.BossRush;
    public override IWithRewards? Config => CurrentBossConfig;
    public override int Points => CurrentBossConfig is { } boss ? GetRecord(boss) : 0;
    protected override IReadOnlyList<ProgressReward> Milestones => CurrentBossConfig?.ProgressRewards ?? [];
    /// <summary>A boss without a record has nothing to collect, so nothing is ever added to the empty list.</summary>
    protected override List<int> Collected => Find(CurrentBossConfig)?.receivedRewards ?? [];

    /// <summary>Memos are not sold once the meeting is over, because the next event takes them away.</summary>
    public bool CanSell(BossShopData item) => !IsResting;
    public void Handle(BossShopData item, Purchase purchase) => purchase.IsInVain |= IsResting;

    public MightType GetMightType() => BossRushTemporaryEventConfig?.MightType ?? MightType.None;

    public int GetRecord(BossConfig boss) => Find(boss)?.recordPoints ?? 0;

    public bool HasRewardsWaiting(BossConfig boss)
    {
        if (Find(boss) is not { } data) return false;
        for (int i = 0; i < boss.ProgressRewards.Count; i++)
            if (boss.ProgressRewards[i].requiredCount is var score && data.recordPoints >= score && !data.receivedRewards.Contains(score))
                return true;
        return false;
    }

    /// <summary>True while the boss has yet to arrive.</summary>
    public bool TryGetLockedTimeLeft(BossConfigWithDelay boss, out TimeSpan timeLeft)
    {
        bool hasBegun = schedules.TryGetStartDate(schedules.CurrentScheduleOf<BossRushTemporaryEventConfig>(), out var start);
        timeLeft = hasBegun ? start + boss.DelayOpenTime - clock.GetTime() : TimeSpan.Zero;
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>Here the first reward sits at the very start of the bar.</summary>
    public override float GetProgress()
    {
        if (CurrentBossConfig is not { ProgressRewards: var ladder }) return 0;
        int reached = ladder.Count(step => Points >= step.requiredCount);
        if (reached == ladder.Count) return 1;
        if (reached == 0) return 0;
        int from = ladder[reached - 1].requiredCount, to = ladder[reached].requiredCount;
        return (reached - 1 + (float)(Points - from) / (to - from)) / (ladder.Count - 1);
    }

    void IStart.Start()
    {
        account.Listen<WasPastEventCleared>(MailUnclaimed);
        account.Listen<WasEventChanged>(ClearFullProgress);
        account.Listen<BossSpawnedEvent>(Handle);
    }

    /// <summary>Mails the player the rewards that he has not taken, except memos: they go with the event.</summary>
    void MailUnclaimed(WasPastEventCleared e)
    {
        if (!schedules.EndsPlayed<BossRushTemporaryEventConfig>(e.ScheduleIndex)) return;
        List<ResourceRewardData> unclaimed = [];
        foreach (var entry in BossRushTemporaryEventConfig?.BossConfigsWithDelay ?? [])
        {
            CurrentBossConfig = entry.BossConfig;
            unclaimed.AddRange(TakeUnclaimed(entry.BossConfig, entry.BossConfig.ProgressRewards));
        }
        mailbox.PostUnclaimed(unclaimed.Where(reward => reward.Resource != shop.Resource));
        might.ClearBossMight();
    }

    void ClearFullProgress(WasEventChanged e)
    {
        if (!schedules.ChangesPlayed<BossRushTemporaryEventConfig>(e)) return;
        foreach (var entry in BossRushTemporaryEventConfig?.BossConfigsWithDelay ?? []) rolls.RemoveAllRewards(entry.BossConfig);
        State.bossDataList.Clear();
        State.SetChanged();
        ClearCoreStatistic();
        account.Publish(new WasBossRushUpdated());
    }

    BossData? Find(BossConfig? boss) => boss == null ? null : State.bossDataList.GetValueOrDefault(boss.Id);
}

namespace Meta.DailyWeeklyQuests;

public sealed class AdsFestivalConfig : Definition, IDefinitionSingle, IWithRewards
{
    /// <summary>The last one is the main reward.</summary>
    public required IReadOnlyList<ProgressReward> PeriodRewards { get; init; }
    public Lock? OpenLock { get; init; }

    /// <summary>What an advertisement at the fair pays: to players who have paid to see none, and to all others.</summary>
    public required ResourceRewardData NoAdsReward { get; init; }
    public required ResourceRewardData GeneralReward { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= ProgressReward.Settings(PeriodRewards);

    protected override void Check(Action<string> fault) => ProgressReward.Check(PeriodRewards, fault);
}

public sealed class AdsFestivalState : StateBase
{
    [Within(0)] public int points { get; set; }
    public List<int> gettedRewards { get; set; } = [];
}

/// <summary>
/// The Sponsors' Fair: every rewarded advertisement is a point on its bar, wherever it was seen, even before the fair is open.
/// </summary>
public sealed class AdsFestivalModule(
    AdsFestivalState state, AdsFestivalConfig config, RewardsApplier applier,
    RewardSaveModule rolls, SavesManager saves, LocksResolver locks,
    NoAdsPerk noAds, Scope account) : ProgressRewardsModule<AdsFestivalState>(state, applier, rolls, saves), IStart, IDailyResettable
{
    readonly RewardsApplier applier = applier;
    readonly RewardSaveModule rolls = rolls;

    public override RewardSource ProgressRewardSource => RewardSource.AdsFestival;
    public override IWithRewards Config => config;
    public override int Points => State.points;
    public override bool ShouldFlipEvenRewards => true;

    /// <summary>Without the main reward, which has a place of its own.</summary>
    public override IEnumerable<int> RequiredPoints => base.RequiredPoints.SkipLast(1);
    public bool CanShow => locks.IsUnlocked(config.OpenLock);
    public bool ShouldShowPoi => CanClaimRewards && CanShow;

    protected override IReadOnlyList<ProgressReward> Milestones => config.PeriodRewards;
    protected override List<int> Collected => State.gettedRewards;

    public ResourceRewardData GetAdsReward() =>
        applier.PickScaledReward(noAds.IsActive ? config.NoAdsReward : config.GeneralReward, ProgressRewardSource);

    public void ClaimAdsReward() => applier.Grant([GetAdsReward()], ProgressRewardSource);

    void IStart.Start() => account.Listen<AdWatchEvent>(_ =>
    {
        State.points++;
        State.SetChanged();
    });

    /// <summary>Only a bar that was collected to its end begins anew. Points beyond that are not carried over.</summary>
    void IDailyResettable.Reset()
    {
        if (!config.PeriodRewards.All(milestone => IsCollected(milestone.requiredCount))) return;
        State.points = 0;
        State.gettedRewards.Clear();
        State.SetChanged();
        rolls.RemoveAllRewards(config);
    }
}

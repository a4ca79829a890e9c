/*
 * The period half of the module: Tick compares the current period's index with the saved one and,
 * when they differ, closes the old period and starts the next.
 */
namespace Meta.DailyOffers;

// The bar below the board. Its periods are counted from the day of the player's first start.
partial class DailyOffersModule : ProgressRewardsModule<DailyOffersState>, ITick
{
    public override RewardSource ProgressRewardSource => RewardSource.ProgressBarDailyOffers;
    public override IWithRewards Config => config;
    public override int Points => State.firstBuyCount;

    protected override IReadOnlyList<ProgressReward> Milestones => config.periodRewards;
    protected override List<int> Collected => State.receivedRewards;

    TimeSpan Elapsed => time.GetTime() - time.GetFirstStartGameTime().Date;
    int PeriodIndex => Math.Max(0, Elapsed.Days / config.periodInDays);

    /// <summary>
    /// With periods of 7 days and 9 days 6 hours elapsed, the index is 1, the period ends at day
    /// 14, and 4 days 18 hours remain.
    /// </summary>
    public TimeSpan GetTimeToRefresh() => TimeSpan.FromDays((PeriodIndex + 1) * config.periodInDays) - Elapsed;

    void ITick.Tick(float dt)
    {
        if (PeriodIndex != State.periodsCount) UpdatePeriod(PeriodIndex);
    }

    void UpdatePeriod(int index)
    {
        // Unclaimed rewards are taken first, while the points and the collected list still belong
        // to the old period.
        mailbox.PostUnclaimed(TakeUnclaimed(config, config.periodRewards));
        rolls.RemoveAllRewards(config);
        State.periodsCount = index;
        State.firstBuyCount = 0;
        State.receivedRewards.Clear();
        State.SetChanged();
        events.Publish(new OnPeriodUpdated());
    }
}

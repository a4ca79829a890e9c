/*
 * Measures the running ride from the saved time of the last claim, without any timer.
 * GetPatrolTime is the base of it all: the preview, the marks and the claim use its capped
 * seconds. ClaimRewards reads them, starts the next ride and then pays through Claim, which quick
 * rides use too.
 */
namespace Meta.PatrolSystem;

/// <summary>Tram 9 earns from one claim to the next, up to a limit. This file has that ride; times are whole seconds.</summary>
public sealed partial class PatrolModule(
    PatrolState state, PatrolConfig config, PatrolCargo cargo, PatrolPerks perks, ITimeProvider clock, GameResourcesModule resources,
    SavesManager saves, IAnalyticsProvider analytics, EventBroker events) : MetaModuleBase<PatrolState>(state), IStart
{
    public PatrolConfig Config => config;
    public int PatrolTime => config.PatrolTimeLimit + perks.PatrolIncreaseTime;
    public bool CanClaimAfterMinimalTime => GetPatrolTime() >= config.MinimalTimeToShowPoi;
    public bool CanClaimAnything => CanClaimAfterMinimalTime || CanClaimAnyQuickPatrol;

    public DateTime GetPatrolLastClaimTime() => State.lastClaimTime.Time;

    /// <summary>
    /// The cap is applied before the cast, so a very long absence can't overflow the int. With a
    /// limit of 86,400, an absence of 100,000 seconds gives 86,400.
    /// </summary>
    public int GetPatrolTime() => (int)Math.Min(State.lastClaimTime.Since(clock).TotalSeconds, PatrolTime);

    public bool IsMaxPatrolTimeReached(out int time) => (time = GetPatrolTime()) >= PatrolTime;

    public bool CanClaimRewards(out int timeUntilFirstReward)
    {
        // Starts at the limit, which then stands in when there are no rewards or only slower ones.
        // With steps of 600 and 1,800 seconds and 250 gone, 350 remain.
        int first = PatrolTime, time = GetPatrolTime();
        for (int i = 0; i < config.Rewards.Count; i++) first = Math.Min(first, config.Rewards[i].timeForOneIteration);
        timeUntilFirstReward = Math.Max(0, first - time);
        return time > first;
    }

    /// <summary>When to tell the player that it is full.</summary>
    public DateTime GetPatrolFinishTime() => config.AfterSilence(GetPatrolLastClaimTime().AddSeconds(PatrolTime));

    public List<IRewardCellData> GetPreviewRewards() => cargo.GetRewardsByTime(GetPatrolTime(), RewardSource.Patrol);

    public void ClaimRewards()
    {
        using var step = saves.InOneStep();
        // Must be read before BeginPatrol, which sets the ride back to zero.
        int seconds = GetPatrolTime();
        // The new ride begins before the claim is announced, because the notifications are
        // rescheduled on that event and compute the finish from this mark. The mark is never moved
        // backwards here.
        if (clock.GetTime() > State.lastClaimTime.Time) BeginPatrol();
        Claim(PatrolType.Default, seconds, RewardSource.Patrol);
        analytics.TrackEvent("patrolRewardCollected", ("rewardMinute", seconds / 60));
    }

    void IStart.Start()
    {
        // A mark that is already saved stays, so a restart doesn't cost the player the running
        // ride.
        if (!State.lastClaimTime.IsSet) BeginPatrol();
    }

    void BeginPatrol()
    {
        State.lastClaimTime = clock.GetTime();
        State.SetChanged();
    }

    void Claim(PatrolType type, int seconds, RewardSource source)
    {
        var rewards = cargo.ClaimRewardsByTime(seconds, source);
        events.Publish(new PatrolClaimedEvent(type, rewards));
        if (rewards.Count > 0) events.Publish(new RewardsClaimedEvent(rewards, source));
    }
}

namespace Meta.MonthlyCardSystem;

/// <summary>The card was bought or has run out, its gifts were claimed, or a new day has brought the next.</summary>
public readonly record struct VipCardUpdateEvent;

/// <summary>The Biscuit Club: thirty days of daily gifts and perks. Buying the card again begins the thirty days anew.</summary>
public sealed partial class VipCardModule(
    VipCardModuleState state, VIPCardConfig card, GlobalCurrencySettings currencies, RewardsApplier applier, ITimeProvider time,
    SavesManager saves, EventBroker events, LocalMailModule mailbox, Core.ResettableModule resets)
        : MetaModuleBase<VipCardModuleState>(state), IPurchaseHandler<VIPCardConfig>, IDailyResettable, ITick
{
    const RewardSource Source = RewardSource.MonthlyCardDailyReward;

    public static readonly TimeSpan MonthlyTimespan = TimeSpan.FromDays(30);

    bool wasActive;

    public bool IsCardActive => TryGetTimeLeft(out _);
    public int DaysLeftForCard => TryGetTimeLeft(out var left) ? left.Days : 0;
    public bool CanClaim => IsCardActive && !State.ClaimedToday;
    public bool CanClaimSupplyRunDailyReward => IsCardActive && !State.SupplyRunDailyRewardClaimedToday;
    public bool CanClaimBossRushDailyReward => IsCardActive && !State.BossRushDailyRewardClaimedToday;

    public bool TryGetTimeLeft(out TimeSpan left)
    {
        left = State.LastPurchaseTime.Left(MonthlyTimespan, time);
        return left > TimeSpan.Zero;
    }

    /// <summary>Fresh copies, scaled as they are shown and given.</summary>
    public List<ResourceRewardData> GetDailyRewards() => applier.PickScaledRewards(card.DailyRewards, Source);

    public (ResourceRewardData? Reward, bool CanClaim) GetSupplyRunDailyRewardData() =>
        (Scaled(card.SupplyRunDailyReward), CanClaimSupplyRunDailyReward);
    public (ResourceRewardData? Reward, bool CanClaim) GetBossRushDailyRewardData() =>
        (Scaled(card.BossRushDailyReward), CanClaimBossRushDailyReward);

    /// <summary>Whether the card was active that long ago: what a member had earned by then stays his.</summary>
    public bool WasActive(TimeSpan ago) => State.LastPurchaseTime.IsSet && State.LastPurchaseTime.Since(time) - ago < MonthlyTimespan;

    public void TryClaimDailyRewards()
    {
        if (!CanClaim) return;
        State.ClaimedToday = true;
        Give(GetDailyRewards());
        events.Publish(new VipCardUpdateEvent());
    }

    public bool TryClaimSupplyRunDailyRewards()
    {
        if (GetSupplyRunDailyRewardData() is not ({ } reward, true)) return false;
        State.SupplyRunDailyRewardClaimedToday = true;
        Give([reward]);
        return true;
    }

    public bool TryClaimBossRushDailyRewards()
    {
        if (GetBossRushDailyRewardData() is not ({ } reward, true)) return false;
        State.BossRushDailyRewardClaimedToday = true;
        Give([reward]);
        return true;
    }

    bool IPurchaseHandler.SellsOneAtATime => true;

    /// <summary>Begins the thirty days. A new member also gets the extra energy that he can hold from now on.</summary>
    public void Handle(VIPCardConfig item, Purchase purchase)
    {
        if (!IsCardActive && card.ExtraMaxEnergy > 0) purchase.Rewards.Add(new(currencies.energyCurrency, card.ExtraMaxEnergy));
        State.LastPurchaseTime = time.GetTime();
        State.SetChanged();
        wasActive = true;
        events.Publish(new VipCardUpdateEvent());
    }

    /// <summary>
    /// Posts the gift of the last day on which the player was there, if it was not claimed, because it has been paid for. Members' gifts in
    /// single modes are not posted.
    /// </summary>
    public void Reset()
    {
        var sinceItBegan = TimeSpan.FromDays(1) - resets.GetTimeUntilReset(this);
        if (!State.ClaimedToday && WasActive(sinceItBegan)) mailbox.PostUnclaimed(GetDailyRewards());
        State.ClaimedToday = State.SupplyRunDailyRewardClaimedToday = State.BossRushDailyRewardClaimedToday = false;
        State.SetChanged();
        events.Publish(new VipCardUpdateEvent());
    }

    void ITick.Tick(float dt)
    {
        bool hasRunOut = wasActive && !IsCardActive;
        wasActive = IsCardActive;
        if (hasRunOut) events.Publish(new VipCardUpdateEvent());
    }

    ResourceRewardData? Scaled(ResourceRewardData? reward) => reward is null ? null : applier.PickScaledReward(reward, Source);

    void Give(List<ResourceRewardData> rewards)
    {
        using var step = saves.InOneStep();
        State.SetChanged();
        applier.Grant(rewards, Source);
    }
}

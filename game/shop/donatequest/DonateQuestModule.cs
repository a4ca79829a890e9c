using IronwakeServerShared.Services;

namespace Meta.DonateQuest;

/// <summary>The Tip Jar has begun or ended, a purchase was counted, or a level was claimed.</summary>
public readonly record struct DonateQuestUpdatedEvent;

public sealed class DonateQuestModuleState : StateBase
{
    /// <summary>US dollars for one unit of the currency that AccumulatedValue is in; 0 until the store has said.</summary>
    [Within(0)] public float LastToUSDKoefficient { get; set; }
    [Within(0)] public float AccumulatedValue { get; set; }
    public TimeMark StartDate { get; set; }
    public HashSet<int> ClaimedRewards { get; set; } = [];
}

/// <summary>The Tip Jar. It runs once. Levels are saved by their index; rewards that are unclaimed at its end come as a letter.</summary>
public sealed class DonateQuestModule(
    DonateQuestModuleState state, DonateQuestConfig config, IStoreManager store,
    LocksResolver locks, RewardSaveModule rolls, RewardsApplier applier,
    ITimeProvider time, SavesManager saves, Scope account)
        : MetaModuleBase<DonateQuestModuleState>(state), IUnclaimedRewardsToMailModule, IStart, ITick
{
    bool isActiveTime, hasExchangeRate;

    public int LevelCount => config.Rewards.Count;
    public bool IsUnlocked => locks.IsUnlocked(config.StartLock);
    public bool IsRunning => TryGetTimeLeft(out _);
    public bool WasFinished => State.StartDate.IsSet && !IsRunning;

    /// <summary>The first level that is reached and not claimed.</summary>
    public int? FirstClaimable
    {
        get
        {
            for (int level = 0; level < LevelCount; level++)
                if (CanClaimReward(level)) return level;
            return null;
        }
    }

    public void TryStartDonateQuest()
    {
        if (State.StartDate.IsSet || !IsUnlocked) return;
        State.StartDate = time.GetTime();
        Changed();
    }

    public bool TryGetTimeLeft(out TimeSpan left)
    {
        left = State.StartDate.Left(config.ActiveTime, time);
        return left > TimeSpan.Zero;
    }

    /// <summary>From 50 cents on, the sum is rounded up to the next dollar, because most prices end in 99 cents.</summary>
    public bool IsRewardUnlocked(int level)
    {
        float dollars = State.AccumulatedValue * State.LastToUSDKoefficient;
        return MathF.Max(dollars, MathF.Round(dollars)) >= config.Rewards[level].RequiredCount;
    }

    public bool WasRewardClaimed(int level) => State.ClaimedRewards.Contains(level);
    public bool CanClaimReward(int level) => level >= 0 && level < LevelCount && IsRewardUnlocked(level) && !WasRewardClaimed(level);

    /// <summary>-1 while the first is not reached.</summary>
    public int GetIndexOfLastUnlockedReward() => Enumerable.Range(0, LevelCount).TakeWhile(IsRewardUnlocked).Count() - 1;

    /// <summary>In the store's currency.</summary>
    public (float Spent, float Threshold) GetLevelPointBorders(int level) =>
        (MathF.Round(State.AccumulatedValue, 2), MathF.Round(Threshold(level), 2));

    /// <summary>The rewards of that level, as cells show them.</summary>
    public List<IRewardCellData> GetRewards(int level) => rolls.Preview(config, config.Rewards[level].Rewards, RewardSource.DonateQuest);

    public bool Claim(int level)
    {
        if (!CanClaimReward(level)) return false;
        using var step = saves.InOneStep();
        applier.Grant(Take(level), RewardSource.DonateQuest);
        Changed();
        return true;
    }

    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        List<ResourceRewardData> left = WasFinished ? [.. Enumerable.Range(0, LevelCount).Where(CanClaimReward).SelectMany(Take)] : [];
        if (left.Count > 0) rolls.RemoveAllRewards(config);
        return config.LocalMailItemTemplate.TryWrite(left, time.GetTime(), out mailItems);
    }

    /// <summary>What was spent keeps its worth in dollars when the store's currency changes.</summary>
    public void SetExchangeRate(float toUsd)
    {
        if (toUsd <= 0 || toUsd == State.LastToUSDKoefficient) return;
        if (State.LastToUSDKoefficient != 0) State.AccumulatedValue = State.AccumulatedValue * State.LastToUSDKoefficient / toUsd;
        State.LastToUSDKoefficient = toUsd;
        Changed();
    }

    void IStart.Start() => account.Listen<BuyForRealEvent>(AddSpending);

    void ITick.Tick(float dt)
    {
        if (!hasExchangeRate && (hasExchangeRate = store.IsInitialized)) SetExchangeRate(store.ToUSDLocalPriceModifier);
        bool hasEnded = isActiveTime && !IsRunning;
        isActiveTime = IsRunning;
        if (hasEnded) account.Publish(new DonateQuestUpdatedEvent());
    }

    /// <summary>Infinite, or not a number, until the store has told its factor.</summary>
    float Threshold(int level) => config.Rewards[level].RequiredCount / State.LastToUSDKoefficient;

    void AddSpending(BuyForRealEvent purchase)
    {
        if (!IsRunning) return;
        State.AccumulatedValue += purchase.LocalizedPrice;
        Changed();
    }

    List<ResourceRewardData> Take(int level)
    {
        State.ClaimedRewards.Add(level);
        State.SetChanged();
        return rolls.GetRewards(config, config.Rewards[level].Rewards, RewardSource.DonateQuest);
    }

    void Changed()
    {
        State.SetChanged();
        account.Publish(new DonateQuestUpdatedEvent());
    }
}

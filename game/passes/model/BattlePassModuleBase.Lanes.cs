namespace Meta.BattlePass;

// Buying lanes, and claiming from them.
partial class BattlePassModuleBase<TState> : IPurchaseHandler<BattlePassShopData>
{
    public bool CanPurchaseAnyPass => !State.isBattlePassPurchased || !State.isSuperBattlePassPurchased;

    public bool HasRewardsToClaim
    {
        get
        {
            foreach (var (_, record) in OpenLevels)
                foreach (var lane in BattlePassStep.Lanes)
                    if (IsWaiting(record, lane)) return true;
            return false;
        }
    }

    ReadOnlySpan<BattlePassLevel> OpenLevels => levels.AsSpan(0, GetIndexOfLastOpenedLevel() + 1);

    public bool IsPurchased(BattlePassType lane) => lane switch
    {
        BattlePassType.Free => true,
        BattlePassType.BattlePass => State.isBattlePassPurchased,
        BattlePassType.SuperBattlePass => State.isSuperBattlePassPurchased,
        _ => throw new ArgumentOutOfRangeException(nameof(lane), lane, null),
    };

    /// <summary>The lane is owned and not yet claimed there. Whether the level is open is not asked.</summary>
    public bool CanClaim(int level, BattlePassType lane) => IndexOf(level) is >= 0 and var index && IsWaiting(levels[index].Record, lane);

    public virtual void Claim(int level, BattlePassType lane) => ClaimTogether(level, lane);

    /// <summary>A reward that stands for the setting. While all that it can give is locked, this is its first one.</summary>
    public IRewardCellData GetPreview(RewardSetting setting) =>
        Services.Rolls.Preview(BattlePassConfig!, setting, RewardSource).FirstOrDefault() ?? setting.GetFirstReward();

    /// <summary>The shop tells every pass; each heeds only what is its own.</summary>
    public void MarkBattlePassBought(BattlePassShopData item)
    {
        if (item.battlePassPlaceType != Place) return;
        State.isBattlePassPurchased |= item.battlePassTypes.Contains(BattlePassType.BattlePass);
        State.isSuperBattlePassPurchased |= item.battlePassTypes.Contains(BattlePassType.SuperBattlePass);
        Updated();
        Services.Events.Publish(new BattlePassPurchasedEvent(this));
    }

    bool IPurchaseHandler.SellsOneAtATime => true;

    /// <summary>Nobody pays for a lane twice, nor for a pass that is not running.</summary>
    public bool CanSell(BattlePassShopData item)
    {
        if (item.battlePassPlaceType != Place) return true;
        for (int i = 0; i < item.battlePassTypes.Count; i++)
            if (item.battlePassTypes[i] is not BattlePassType.Free and var lane && IsPurchased(lane)) return false;
        return IsRunning;
    }

    public void Handle(BattlePassShopData item, Purchase purchase)
    {
        if (CanSell(item)) MarkBattlePassBought(item);
        else purchase.IsInVain = true;
    }

    /// <summary>Gives what waits in these lanes of an open level, in one rewards window.</summary>
    protected void ClaimTogether(int level, params BattlePassType[] lanes)
    {
        if (IndexOf(level) is not (>= 0 and var index) || !levels[index].Record.isLevelUnlocked) return;
        using var step = Services.Saves.InOneStep();
        List<ResourceRewardData> rewards = [];
        foreach (var lane in lanes) rewards.AddRewards(Take(levels[index], lane));
        Services.Applier.Grant(rewards, RewardSource);
        Updated();
    }

    /// <summary>For the letter at a season's end: all that could be claimed counts as claimed, and is returned, not given.</summary>
    protected List<ResourceRewardData> TakeUnclaimed() =>
        [.. OpenLevels.ToArray().SelectMany(level => BattlePassStep.Lanes.SelectMany(lane => Take(level, lane)))];

    List<ResourceRewardData> Take(BattlePassLevel level, BattlePassType lane)
    {
        if (!IsWaiting(level.Record, lane)) return [];
        level.Record.Claim(lane);
        State.SetChanged();
        return Services.Rolls.GetRewards(BattlePassConfig!, level.Step.GetRewards(lane), RewardSource);
    }

    bool IsWaiting(BattlePassLevelRewardData record, BattlePassType lane) => IsPurchased(lane) && !record.IsClaimed(lane);
}

/*
 * Counts, pays out and finally mails the rewards earned by the points in State.snowCount, which
 * ClearSnowChain adds to. ClaimableRewards derives the number of full targets, on which the marks,
 * the amounts and the claim rest. A claim subtracts only the points it pays for, while
 * TakeUnclaimed empties the whole count. ClearData and TryGiveUnclaimedRewardsAfterFinishedEvent
 * both go through TakeUnclaimed, so the second to run finds nothing left to mail.
 */
using IronwakeServerShared.Services;

namespace Meta.NewYearEvents;

// The points of each kind, what they buy, and what becomes of them at the festival's end.
partial class MatchTwoModule : IUnclaimedRewardsToMailModule
{
    public IReadOnlyList<Snow> Snows => config.Snows;
    /// <summary>
    /// A claimable reward lights the mark even after it was seen; a possible move or refill does so
    /// only until then.
    /// </summary>
    public bool ShouldShowPoi => CanClaimAnyRewards || !State.wasPoiShown && (CanGenerateSnowField || HasPair);

    public bool CanClaimAnyRewards
    {
        get
        {
            for (int i = 0; i < Snows.Count; i++)
                if (ClaimableRewards(Snows[i]) > 0) return true;
            return false;
        }
    }

    public Snow? GetSnowData(SnowType kind) => Snows.FirstOrDefault(snow => snow.SnowType == kind);
    public int GetSnowCount(SnowType kind) => Math.Max(0, State.snowCount.GetValueOrDefault(kind));
    public (int Count, int Required) GetSnowProgressCount(SnowType kind) =>
        (GetSnowCount(kind), GetSnowData(kind)?.RequiredCountToBuy ?? 0);
    public bool CanClaimReward(SnowType kind) => GetSnowData(kind) is { } snow && ClaimableRewards(snow) > 0;

    /// <summary>The amount that a claim would give now.</summary>
    public int GetRewardCount(SnowType kind) => GetSnowData(kind) is { } snow ? (RewardOf(snow) * ClaimableRewards(snow)).Count : 0;

    /// <summary>The reward for one full target.</summary>
    public ResourceRewardData RewardOf(Snow snow) => applier.PickScaledReward(snow.RewardForBuy, RewardSource.MatchTwo);

    /// <summary>Exchanges all full targets of a kind; the rest of its points stays.</summary>
    public int ClaimAndGetClaimedRewardCount(SnowType kind, bool withRewardWindowShowing)
    {
        if (GetSnowData(kind) is not { } snow || ClaimableRewards(snow) is not (> 0 and var times)) return 0;
        using var step = saves.InOneStep();
        // With 25 points and a target of 10, times is 2 and 5 points stay.
        State.snowCount[kind] -= snow.RequiredCountToBuy * times;
        State.SetChanged();
        List<ResourceRewardData> rewards = [];
        rewards.AddRewards(Enumerable.Range(0, times).Select(_ => RewardOf(snow)));
        if (withRewardWindowShowing) applier.Grant(rewards, RewardSource.MatchTwo);
        else applier.ApplyRewards(rewards);
        return times;
    }

    public void MarkPoiShown() => NotePoiShown(true);

    /// <summary>
    /// While the festival is active, TakeUnclaimed is not called, so the points stay claimable.
    /// </summary>
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems) =>
        config.LocalMailItemTemplate.TryWrite(christmas.IsChristmasActive ? [] : TakeUnclaimed(), time.GetTime(), out mailItems);

    /// <summary>
    /// Integer division drops the started target; Check keeps the divisor at 1 or more.
    /// </summary>
    int ClaimableRewards(Snow snow) => GetSnowCount(snow.SnowType) / snow.RequiredCountToBuy;

    void Handle(GameResourceCountChanged change)
    {
        if (change.Resource.Id != config.PriceForRefill.Res.Id) return;
        NotifyMatchTwoUpdated();
        // Once a new field is affordable, the mark may light again.
        if (CanGenerateSnowField) NotePoiShown(false);
    }

    void NotePoiShown(bool shown)
    {
        State.wasPoiShown = shown;
        State.SetChanged();
    }

    void ClearData(bool withClear)
    {
        if (!withClear) return;
        ClearField();
        resources.TakeAllSilently(config.PriceForRefill.Res);
        mailbox.Post(config.LocalMailItemTemplate, TakeUnclaimed());
        NotePoiShown(false);
    }

    List<ResourceRewardData> TakeUnclaimed()
    {
        if (State.snowCount.Count == 0) return [];
        var due = Snows.Where(snow => ClaimableRewards(snow) > 0);
        // The query in due is lazy and reads snowCount, so the list must be filled before the
        // count is cleared. Points short of a full target are lost there.
        List<ResourceRewardData> rewards = [.. due.Select(snow => RewardOf(snow) * ClaimableRewards(snow))];
        State.snowCount.Clear();
        State.SetChanged();
        return rewards;
    }
}

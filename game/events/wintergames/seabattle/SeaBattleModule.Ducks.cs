/*
 * Trades found ducks for the main reward, and mails what was earned but not claimed once the
 * festival is over. Changes of the count go through SetResourceCount, which also marks the state
 * and tells the views. Both ClearData and TryGiveUnclaimedRewardsAfterFinishedEvent collect
 * through TakeUnclaimed, which marks what it takes, so a second call does not pay the same things
 * again.
 */
using IronwakeServerShared.Services;

namespace Meta.NewYearEvents;

// The ducks, what they buy, and what becomes of them at the festival's end.
partial class SeaBattleModule : IUnclaimedRewardsToMailModule
{
    public bool CanClaimReward => State.resourceCount >= config.RequiredCountToBuy;
    public bool ShouldShowPoi => CanClaimReward;

    public (int Count, int Required) GetResourceProgressCount() => (State.resourceCount, config.RequiredCountToBuy);
    public ResourceRewardData GetRewardForTooltip() => applier.PickScaledReward(config.RewardForBuy, RewardSource.SeaBattle);

    /// <summary>One target at a time, however many the player has.</summary>
    public bool TryClaimReward()
    {
        if (!CanClaimReward) return false;
        using var step = saves.InOneStep();
        SetResourceCount(State.resourceCount - config.RequiredCountToBuy);
        applier.Grant([GetRewardForTooltip()], RewardSource.SeaBattle);
        return true;
    }

    /// <summary>
    /// While the festival runs, an empty list is passed and TakeUnclaimed is not called, because
    /// calling it would already use up the boats and ducks.
    /// </summary>
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems) =>
        config.LocalMailItemTemplate.TryWrite(christmas.IsChristmasActive ? [] : TakeUnclaimed(), time.GetTime(), out mailItems);

    void SetResourceCount(int count)
    {
        State.resourceCount = count;
        State.SetChanged();
        account.Publish(new OnResourceCountChanged());
    }

    void ClearData(bool withClear)
    {
        if (!withClear) return;
        // This must come before ClearField and SetResourceCount, which wipe the boats and ducks
        // that it pays for.
        mailbox.Post(config.LocalMailItemTemplate, TakeUnclaimed());
        rolls.RemoveAllRewards(config);
        foreach (var offer in config.BoosterOffers) rolls.RemoveAllRewards(offer);
        ClearField();
        SetResourceCount(0);
        foreach (var toy in definitions.GetAllOf<ChristmasBoosterResource>()) resources.TakeAllSilently(toy);
    }

    List<ResourceRewardData> TakeUnclaimed()
    {
        List<ResourceRewardData> left = [];
        for (int boat = 0; boat < State.figureDatalist.Count; boat++)
            if (CanClaimFigure(boat)) left.AddRewards(TakeCargo(boat));
        // With 7 ducks and a price of 3, times is 2: the reward is doubled and the odd duck is
        // lost, as the count goes to 0. Below the price nothing is changed.
        if (State.resourceCount / config.RequiredCountToBuy is > 0 and var times)
        {
            SetResourceCount(0);
            left.AddReward(GetRewardForTooltip() * times);
        }
        if (left.Count > 0) rolls.RemoveAllRewards(config);
        return left;
    }
}

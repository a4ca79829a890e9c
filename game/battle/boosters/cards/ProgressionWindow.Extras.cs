/*
 * Offers a fresh draw or all three cards at once, both paid from the same two counts. OfferExtras
 * runs with each deal and shows the one button that fits. A click leads through SpendReRoll, which
 * checks and books the cost in the run's data, and only then to a new deal or to Finish.
 */
namespace UI.Battles;

// The buttons for new cards and for all three. They cost one of the run's free re-rolls or, when none is left, an advertisement.
partial class ProgressionWindow
{
    [Inject] readonly ProgressionWindowConfig config = null!;
    [Inject] readonly AdvertisementsLockConfig adLocks = null!;
    [Inject] readonly AdsLimitModule adLimits = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly LocksResolver locks = null!;

    int AdReRollsLeft => globals.maxAdsQuickBuffsReRollsPerSession - run.adsReRollsCount;

    void WireExtras()
    {
        reRollBtn.Clicked = () => ReRoll(byAd: false);
        takeAllBtn.Clicked = () => TakeAll(byAd: false);
        adContainer.Setup("rerollQuickBuff", _ => ReRoll(byAd: true));
        takeAllAdContainer.Setup("takeAllQuickBuff", _ => TakeAll(byAd: true));
    }

    void OfferExtras(Data data)
    {
        bool takeAll = data.ShowTakeAll && locks.IsUnlocked(config.takeAllLock), free = run.freeReRollsCount > 0;
        bool adsAreOpen = locks.IsUnlocked(adLocks.progressionReRollsLock);
        // A re-rolled hand hides all extras, so it can neither be drawn again nor taken whole.
        extras.Active = !data.IsReRoll && (free || adsAreOpen);
        reRollBtn.Active = free && !takeAll;
        takeAllBtn.Active = free && takeAll;
        adContainer.SetActive(!free && !takeAll);
        takeAllAdContainer.SetActive(!free && takeAll);

        var adButton = takeAll ? takeAllAdContainer : adContainer;
        adButton.SetInteractable(AdReRollsLeft > 0);
        // With a maximum of 3 and one free re-roll this is 4. Using an advertisement lowers only
        // the number left, while using a free re-roll lowers both numbers.
        int most = globals.maxAdsQuickBuffsReRollsPerSession + run.freeReRollsCount;
        int adsLeft = adLimits.Left(adButton.Placement, AdReRollsLeft);
        extrasLeft.Active = !data.IsArena;
        // At the limit the button shows only a countdown, so this text says what the button is for.
        if (!free && adLimits.IsLimitReached(adButton.Placement)) extrasLeft.Say(takeAll ? "cards_take_all" : "cards_reroll");
        else if (adsAreOpen) extrasLeft.Say("ad_run_left", $"{adsLeft + run.freeReRollsCount}/{most}");
        else extrasLeft.Say("cards_free_left", run.freeReRollsCount);
        extrasLeft.Colored(free || adsLeft > 0 ? Skin.Gain : Skin.Pale);
    }

    void TakeAll(bool byAd)
    {
        if (!SpendReRoll(byAd)) return;
        buffs.ChooseAll(cards[0].Buff, cards[1].Buff, cards[2].Buff, player, applier);
        Finish(cards, "all");
    }

    void ReRoll(bool byAd)
    {
        // The flag is set on a copy, so if the draw yields fewer than three cards, Next deals the
        // stored choice as an ordinary one, or drops it.
        if (SpendReRoll(byAd) && !Deal(pendingChoices[0] with { IsReRoll = true })) Next();
    }

    bool SpendReRoll(bool byAd)
    {
        // IsReady also guards pendingChoices[0]: from Finish until the next cards lie still it is
        // false, and the list may be empty.
        if (!Alive || !IsReady || (byAd ? AdReRollsLeft : run.freeReRollsCount) < 1) return false;
        if (byAd) run.adsReRollsCount++;
        else run.freeReRollsCount--;
        // Sent for free re-rolls and for taking all as well, and before a new deal replaces the
        // buffs on the cards.
        analytics.TrackEvent("adRerollQuickBuff", ("card1", cards[0].Buff.Id), ("card2", cards[1].Buff.Id), ("card3", cards[2].Buff.Id));
        return true;
    }
}

/*
 * Turns the show events of a format into two tasks for one unit: Show ends with the display,
 * Reward with the close. The requester calls Reward first, then Show, and awaits Reward's task
 * afterwards. Each task is settled by whichever comes first, an event with the right id or a
 * timer, and later attempts do nothing thanks to TrySetResult. The timers differ in meaning:
 * silence before the display is a failure, but a lost close is a success.
 */
namespace Services.Advertisements.Mediation;

/// <summary>What the player did with an advertisement.</summary>
public sealed record AppLovinAdsShowResponse(MediationReward? Reward = null, bool IsClicked = false)
{
    /// <summary>
    /// True for a missing reward as well as for an invalid one.
    /// </summary>
    public bool Skipped => Reward is not { IsValid: true };

    public override string ToString() =>
        (Skipped ? "no reward" : $"reward {Reward?.Label} x{Reward?.Amount}") + (IsClicked ? ", clicked" : "");
}

/// <summary>
/// Makes the display and the close of one unit's advertisement something that can be awaited. Both always come to an end.
/// </summary>
sealed class AppLovinShowWrapper(IAppLovinAdsShow showHandler, AdsEnvironment environment)
{
    const int HiddenAfterRewardTimeoutMs = 5000;
    const float SilenceTimeoutSec = 60;
    const string BaseProductLabel = "IAppLovinAdsShow.IsAlwaysRewarded";

    readonly AdsLogHelper log = environment.LogAs("APLAds[Show]");

    /// <summary>Done when it is on the screen. A success carries no response.</summary>
    public async Task<Callback<AppLovinAdsShowResponse>> Show(AppLovinAdsUnitSettings adsUnit)
    {
        var display = new TaskCompletionSource<Callback>();
        showHandler.OnAdShown += HandleAdShown;
        showHandler.OnAdFailedToShow += HandleAdFailedToShow;
        try
        {
            showHandler.Show(adsUnit.Id, adsUnit.PlacementId, customData: null);
            // Cannot undo an earlier answer: if the display is reported at 2 s, the timer's
            // attempt at 60 s has no effect.
            environment.After(
                SilenceTimeoutSec, () => display.TrySetResult(Callback.Failed.WithError($"not displayed in {SilenceTimeoutSec} s")));
            return await display.Task;
        }
        finally
        {
            showHandler.OnAdShown -= HandleAdShown;
            showHandler.OnAdFailedToShow -= HandleAdFailedToShow;
        }

        void HandleAdShown(string id, MediationAdInfo _)
        {
            if (id == adsUnit.Id) display.TrySetResult(Callback.Success);
        }

        void HandleAdFailedToShow(string id, MediationError error, MediationAdInfo _)
        {
            if (id == adsUnit.Id) display.TrySetResult(Callback.Failed.WithError(error.Message));
        }
    }

    /// <summary>Done when it has closed. It only listens, and so is called before Show.</summary>
    public async Task<Callback<AppLovinAdsShowResponse>> Reward(AppLovinAdsUnitSettings adsUnit)
    {
        // Settled in one of four ways: the close, a failed display, 60 s from this call, or 5 s
        // after a reward.
        var close = new TaskCompletionSource<Callback>();
        MediationReward receivedReward = default;
        bool isClicked = false;

        showHandler.OnAdClicked += HandleAdClicked;
        showHandler.OnAdFailedToShow += HandleAdFailedToShow;
        showHandler.OnAdDismissed += HandleAdDismissed;
        showHandler.OnRewarded += HandleRewarded;
        CompleteIfHiddenLost(SilenceTimeoutSec, $"{SilenceTimeoutSec} s after show");
        var result = await close.Task;
        showHandler.OnAdClicked -= HandleAdClicked;
        showHandler.OnAdFailedToShow -= HandleAdFailedToShow;
        showHandler.OnAdDismissed -= HandleAdDismissed;
        showHandler.OnRewarded -= HandleRewarded;

        if (result.IsFailed) return result;
        // Formats that need no reward report get a reward of 1 here, so Skipped is false for them.
        // Rewarded advertisements keep what was received, and without a reward the result is a
        // success that counts as skipped.
        if (showHandler.IsAlwaysRewarded && !receivedReward.IsValid) receivedReward = new(BaseProductLabel, 1);
        return Callback.Success.With(new AppLovinAdsShowResponse(receivedReward, isClicked));

        // The |= keeps an earlier click when an event for another unit follows.
        void HandleAdClicked(string id, MediationAdInfo _) => isClicked |= id == adsUnit.Id;

        void HandleAdFailedToShow(string id, MediationError error, MediationAdInfo _)
        {
            if (id == adsUnit.Id) close.TrySetResult(Callback.Failed.WithError(error.Message));
        }

        void HandleAdDismissed(string id, MediationAdInfo _)
        {
            if (id == adsUnit.Id) close.TrySetResult(Callback.Success);
        }

        void HandleRewarded(string id, MediationReward reward, MediationAdInfo _)
        {
            if (id != adsUnit.Id) return;
            // An empty label gets the fallback name and the amount is raised to at least 1, so a
            // reported 0 becomes 1 and a 5 stays 5.
            receivedReward = new(string.IsNullOrEmpty(reward.Label) ? BaseProductLabel : reward.Label, Math.Max(1, reward.Amount));
            // A reward at 20 s without a close ends the wait at 25 s instead of 60 s. One at 58 s
            // changes nothing, as the first timer ends it at 60 s.
            CompleteIfHiddenLost(HiddenAfterRewardTimeoutMs / 1000f, $"{HiddenAfterRewardTimeoutMs} ms after reward");
        }

        void CompleteIfHiddenLost(float seconds, string when) => environment.After(seconds, () =>
        {
            // Timers are not stopped after a normal close, so this test keeps them from logging a
            // false warning.
            if (close.Task.IsCompleted) return;
            log.Warn($"OnAdHidden not received {when}: {adsUnit.Id}");
            close.TrySetResult(Callback.Success);
        });
    }
}

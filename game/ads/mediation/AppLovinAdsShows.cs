/*
 * Gives the mediation's formats one showing interface, which AppLovinShowWrapper turns into tasks.
 * Full-screen formats forward their events to the mediation and differ in the format and in
 * whether a reward must be reported. A banner raises its own shown and dismissed events from
 * inside Show, so handlers have to be attached before that call.
 */
namespace Services.Advertisements.Mediation;

/// <summary>The showing of one format. Its events are raised for all units of that format.</summary>
public interface IAppLovinAdsShow
{
    event Action<string, MediationAdInfo> OnAdShown;
    event Action<string, MediationError, MediationAdInfo> OnAdFailedToShow;
    event Action<string, MediationAdInfo> OnAdClicked;
    event Action<string, MediationAdInfo> OnAdDismissed;
    event Action<string, MediationReward, MediationAdInfo> OnRewarded;

    /// <summary>Having been shown is all it takes to count as finished.</summary>
    bool IsAlwaysRewarded { get; }

    void Show(string adUnitId, string? placementId, string? customData);
}

/// <summary>
/// Keeps no handlers itself: they are attached to the mediation's format, which serves all its
/// units, so each handler must compare the id.
/// </summary>
abstract class AppLovinAdsFullScreenShow(IMediationFormat format, bool isAlwaysRewarded) : IAppLovinAdsShow
{
    public event Action<string, MediationAdInfo> OnAdShown { add => format.Displayed += value; remove => format.Displayed -= value; }
    public event Action<string, MediationAdInfo> OnAdClicked { add => format.Clicked += value; remove => format.Clicked -= value; }
    public event Action<string, MediationAdInfo> OnAdDismissed { add => format.Hidden += value; remove => format.Hidden -= value; }

    public event Action<string, MediationError, MediationAdInfo> OnAdFailedToShow
    {
        add => format.DisplayFailed += value;
        remove => format.DisplayFailed -= value;
    }

    public event Action<string, MediationReward, MediationAdInfo> OnRewarded
    {
        add => format.ReceivedReward += value;
        remove => format.ReceivedReward -= value;
    }

    public bool IsAlwaysRewarded => isAlwaysRewarded;

    /// <summary>
    /// AppLovinAdsUnitSettings.PlacementId is an empty string when there is none, and OrNone turns
    /// that into null, so that no empty name reaches the mediation.
    /// </summary>
    public void Show(string adUnitId, string? placementId, string? customData) =>
        format.Show(adUnitId, OrNone(placementId), OrNone(customData));

    static string? OrNone(string? text) => string.IsNullOrEmpty(text) ? null : text;
}

/// <summary>
/// Rewarded is the one format that passes false: without a reported reward, its advertisement
/// counts as skipped. For the others the wrapper fills in a reward of 1.
/// </summary>
sealed class AppLovinAdsRewardedShow(IAdMediation mediation) : AppLovinAdsFullScreenShow(mediation.Rewarded, isAlwaysRewarded: false);
sealed class AppLovinAdsInterstitialShow(IAdMediation mediation)
    : AppLovinAdsFullScreenShow(mediation.Interstitial, isAlwaysRewarded: true);
sealed class AppLovinAdsAppOpenShow(IAdMediation mediation) : AppLovinAdsFullScreenShow(mediation.AppOpen, isAlwaysRewarded: true);

/// <summary>A banner reports neither its display nor its close, so both are reported here at once: nobody has to wait for them.</summary>
sealed class AppLovinAdsBannerShow(IAdMediation mediation) : IAppLovinAdsShow
{
    public event Action<string, MediationAdInfo>? OnAdShown;
    public event Action<string, MediationAdInfo>? OnAdDismissed;
    public event Action<string, MediationAdInfo> OnAdClicked
    {
        add => mediation.Banner.Clicked += value;
        remove => mediation.Banner.Clicked -= value;
    }
    /// <summary>
    /// Handlers for these two events are dropped, since a banner raises neither; its showing ends
    /// through the events raised in Show.
    /// </summary>
    public event Action<string, MediationError, MediationAdInfo> OnAdFailedToShow { add { } remove { } }
    public event Action<string, MediationReward, MediationAdInfo> OnRewarded { add { } remove { } }

    public bool IsAlwaysRewarded => true;

    public void Show(string adUnitId, string? placementId, string? customData)
    {
        // The placement is set before the banner is shown, and left alone when there is none.
        if (!string.IsNullOrEmpty(placementId)) mediation.Banner.SetPlacement(adUnitId, placementId);
        mediation.Banner.Show(adUnitId);
        // Made up here, because there is no display report to take it from: zero revenue and no
        // network name. The id must be the real one, as the wrapper filters by it.
        var ad = new MediationAdInfo(adUnitId, "BANNER", NetworkName: "", Revenue: 0, LatencyMillis: 0);
        // Shown goes before dismissed, the order of a full-screen advertisement. Both tasks of the
        // wrapper are settled by the time Show returns.
        OnAdShown?.Invoke(adUnitId, ad);
        OnAdDismissed?.Invoke(adUnitId, ad);
    }
}

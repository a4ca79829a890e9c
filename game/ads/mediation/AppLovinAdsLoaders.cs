/*
 * Gives the mediation's formats one loading interface, so that AppLovinAdsLoaderWrapper can treat
 * them nearly alike. The full-screen formats differ just in which mediation format their
 * constructor passes down. Banners stand apart, because their load needs settings that the common
 * LoadAd has no room for.
 */
namespace Services.Advertisements.Mediation;

/// <summary>The loading of one format. Its events are raised for all units of that format.</summary>
public interface IAppLovinAdsLoader
{
    event Action<string, MediationAdInfo> OnAdLoaded;
    event Action<string, MediationError> OnAdFailedToLoad;

    bool IsLoaded(string adUnitId);
    void LoadAd(string adUnitId);
}

/// <summary>
/// Stores no handlers of its own: each add and remove goes straight to the mediation's format.
/// Subscribers therefore hear about other units too and must compare the id.
/// </summary>
abstract class AppLovinAdsLoader(IMediationEvents format)
{
    public event Action<string, MediationAdInfo> OnAdLoaded { add => format.Loaded += value; remove => format.Loaded -= value; }
    public event Action<string, MediationError> OnAdFailedToLoad
    {
        add => format.LoadFailed += value;
        remove => format.LoadFailed -= value;
    }
}

abstract class AppLovinAdsFullScreenLoader : AppLovinAdsLoader, IAppLovinAdsLoader
{
    readonly IMediationFormat format;

    protected AppLovinAdsFullScreenLoader(IMediationFormat format) : base(format) => this.format = format;

    public bool IsLoaded(string adUnitId) => format.IsReady(adUnitId);
    public void LoadAd(string adUnitId) => format.Load(adUnitId);
}

sealed class AppLovinAdsRewardedLoader(IAdMediation mediation) : AppLovinAdsFullScreenLoader(mediation.Rewarded);
sealed class AppLovinAdsInterstitialLoader(IAdMediation mediation) : AppLovinAdsFullScreenLoader(mediation.Interstitial);
sealed class AppLovinAdsAppOpenLoader(IAdMediation mediation) : AppLovinAdsFullScreenLoader(mediation.AppOpen);

/// <summary>A banner is made anew for each load, and that needs its settings.</summary>
sealed class AppLovinAdsBannerLoader(IAdMediation mediation) : AppLovinAdsLoader(mediation.Banner), IAppLovinAdsLoader
{
    const float Width = 250;

    /// <summary>
    /// Never reports a banner as loaded, so AppLovinAdsOrdinaryRequester.Load does not take its
    /// shortcut and goes through Create again.
    /// </summary>
    public bool IsLoaded(string adUnitId) => false;
    public void LoadAd(string adUnitId) { }

    public void LoadAd(string adUnitId, IAppLovinBannerSettings bannerSettings)
    {
        // Create comes first, since the width is set on the banner of that id.
        mediation.Banner.Create(adUnitId, bannerSettings.Position);
        mediation.Banner.SetWidth(adUnitId, Width);
    }
}

/*
 * Starts the mediation and translates its events into the adapter's own. Inject has to come before
 * Initialize, because it creates the log and the initializer and picks the settings. Once
 * Initialize has succeeded, load changes are passed on by placement and payments as revenue data.
 */
namespace Services.Advertisements.Mediation;

// How the adapter starts, and what it passes on from then on.
partial class AppLovinAdsBehaviour
{
    public void Inject(ServicesManager servicesManager, ServiceSettings serviceSettings)
    {
        servicesManager.Scope.Inject(this);
        log = environment.LogAs("APLAds[Behaviour]");
        initializer = new(mediation, environment);
        settings = environment.GetCurrentSettings(settingsCollection);
    }

    /// <summary>Without settings for this edition it fails: nothing could be loaded or shown.</summary>
    public async Task<bool> Initialize()
    {
        // A repeated call after a success changes nothing, so no handler is attached twice.
        if (isInitialized) return true;
        DisableB2BOnLowRam();
        Callback result = settings == null
            ? Callback.Failed.WithError(AdvertisementsHelper.SettingsNotFoundMessage)
            : await initializer.Initialize(initTimeOutSec);
        if (result.IsFailed)
        {
            log.Error($"Initialization failed: {result.Error}");
            return false;
        }
        // Handlers are attached only after a success, so a failed start can be tried again without
        // doubling them.
        initializer.OnLoadChanged += LoadedChange;
        isInitialized = true;
        mediation.Interstitial.RevenuePaid += RevenueHandler;
        mediation.Rewarded.RevenuePaid += RevenueHandler;
        mediation.Banner.RevenuePaid += RevenueHandler;
        return true;
    }

    /// <summary>
    /// Before Inject there is no initializer, and the call does nothing.
    /// </summary>
    public void Dispose() => initializer?.OnLoadChanged -= LoadedChange;

    void DisableB2BOnLowRam()
    {
        int memory = Machine.MemoryMegabytes;
        // A limit below 1 turns this off. The limit itself is included: with 3072, a machine of
        // 3072 MB is affected and one of 4096 is not.
        if (disableB2BMaxRamMb < 1 || disableB2BMaxRamMb < memory || settings == null) return;
        // Distinct, since several entries may share one unit.
        string ids = string.Join(',', Relations.Values.Select(unit => unit.Id).Distinct());
        if (ids == "") return;
        mediation.SetExtraParameter("disable_b2b_ad_unit_ids", ids);
        log.Info($"B2B ads disabled: RAM {memory} MB <= {disableB2BMaxRamMb} MB");
    }

    void LoadedChange(AppLovinAdsUnitSettings unit, bool isLoaded)
    {
        // The mediation knows units, the listeners know placements: a unit that serves two
        // placements raises the event twice.
        foreach (var placement in Relations.Where(element => element.Value == unit).SelectMany(element => element.Keys))
            OnLoadedChange?.Invoke(placement, isLoaded);
    }

    /// <summary>
    /// With no listener the data is not built, so the format is not checked either.
    /// </summary>
    void RevenueHandler(string _, MediationAdInfo ad) => OnRevenue?.Invoke(new(ad.NetworkName, ad.Revenue)
    {
        SdkName = "AppLovin",
        AdFormat = GetAdFormat(ad.AdFormat),
        AdUnitIdentifier = ad.AdUnitIdentifier,
    });

    /// <summary>
    /// An unknown format throws instead of being reported as another one; a further format needs
    /// its own line here.
    /// </summary>
    static AdFormat GetAdFormat(string format) => format switch
    {
        "INTER" => AdFormat.Interstitial,
        "BANNER" => AdFormat.Banner,
        "REWARDED" => AdFormat.Reward,
        _ => throw new ArgumentException("Missmatch ad format " + format),
    };
}

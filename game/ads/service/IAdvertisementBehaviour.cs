namespace Services.Advertisements.Common;

public delegate void LoadedChange(AdPlacement placement, bool isLoaded);

/// <summary>A source of advertisements. The service has exactly one, which may be made of two.</summary>
public interface IAdvertisementBehaviour : IAdvertisementObsoleteBehaviour, IServiceReadmeProperties, IServiceAdsReadmeProperties
{
    event LoadedChange OnLoadedChange;
    event Action<AdsRevenueData> OnRevenue;

    /// <summary>Where to read about it; may be empty.</summary>
    string Link { get; }

    bool IsEnoughSettings(ServiceSettings serviceSettings, List<Exception>? exceptions = null);

    /// <summary>Once, before Initialize.</summary>
    void Inject(ServicesManager servicesManager, ServiceSettings serviceSettings);

    /// <summary>Called again until it answers true.</summary>
    Task<bool> Initialize();

    /// <summary>Shows one, and is done when that has ended.</summary>
    Task<Callback<AdsData>> Request(AdPlacement placement);
    Task<Callback<AdsData>> Cancel(AdPlacement placement);
    bool IsLoaded(AdPlacement adPlacement);
    void SetPermissionState(string key, bool isAgreement);
    void PreloadPlacements(IEnumerable<AdPlacement> preloadPlacements);
    void PreloadPlacement(AdPlacement placement);
}

public interface IAdvertisementObsoleteBehaviour
{
    event Action<OnRequestData> OnRequest;

    /// <summary>Once for each OnRequest, whatever the outcome.</summary>
    event Action OnRequestFinished;

    /// <summary>None of the present behaviours raises it.</summary>
    event Action<Callback> OnFailed;
}

public interface IServiceAdsReadmeProperties
{
    /// <summary>The behaviour's cells in a placement's row of the service's table; without a placement, their titles.</summary>
    bool TryGetTableKey(AdPlacement? placement, out IEnumerable<object?> keys);
}

public interface IAdvertisementDebugger
{
    void ShowAdvertisementDebugger();
}

/// <summary>Settings that are meant for one edition of the game.</summary>
public interface IAdvertisementsSupportedSettings
{
    bool IsSupportIdentifier(string identifier);
    bool IsSupportPlatform(RuntimePlatform platform);
}

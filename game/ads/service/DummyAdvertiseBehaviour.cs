/*
 * Stands in for a real source of advertisements by answering every call itself. Request raises
 * OnRequest, waits on the injected environment, raises OnRequestFinished and then returns success.
 * The remaining members give fixed answers or do nothing, so the environment is the only thing it
 * needs.
 */
namespace Services.Advertisements.Common;

/// <summary>
/// Reports an advertisement as watched after two seconds, without showing one. `IsLoaded` is always false, so the game's
/// buttons never ask for it.
/// </summary>
public sealed class DummyAdvertiseBehaviour : IAdvertisementBehaviour
{
    const float Seconds = 2;

    [Inject] readonly AdsEnvironment environment = null!;

    public event Action<OnRequestData>? OnRequest;
    public event Action? OnRequestFinished;
    /// <summary>
    /// The empty accessors drop subscribers, since nothing here raises these three events.
    /// </summary>
    public event LoadedChange OnLoadedChange { add { } remove { } }
    public event Action<AdsRevenueData> OnRevenue { add { } remove { } }
    public event Action<Callback> OnFailed { add { } remove { } }

    public string Link => "";

    /// <summary>
    /// Fills `environment`, so it must run before Request, which awaits a delay on it.
    /// </summary>
    public void Inject(ServicesManager servicesManager, ServiceSettings serviceSettings) => servicesManager.Scope.Inject(this);
    public Task<bool> Initialize() => Task.FromResult(true);

    public async Task<Callback<AdsData>> Request(AdPlacement placement)
    {
        OnRequest?.Invoke(new(Seconds));
        await environment.Delay(Seconds);
        // Raised before the result is returned, so listeners hear of the end before the awaiting
        // caller continues.
        OnRequestFinished?.Invoke();
        return Finished(placement);
    }

    /// <summary>
    /// Completes at once with the Finished result, and does not shorten the delay of a Request that
    /// is still waiting.
    /// </summary>
    public Task<Callback<AdsData>> Cancel(AdPlacement placement) => Finished(placement).AsTask();
    public bool IsLoaded(AdPlacement adPlacement) => false;
    public bool IsEnoughSettings(ServiceSettings serviceSettings, List<Exception>? exceptions = null) => true;
    public void SetPermissionState(string key, bool isAgreement) { }
    public void PreloadPlacements(IEnumerable<AdPlacement> preloadPlacements) { }
    public void PreloadPlacement(AdPlacement placement) { }
    public IEnumerable<(string Name, object? Value)> GetProperties() => [];

    public bool TryGetTableKey(AdPlacement? placement, out IEnumerable<object?> keys)
    {
        // Succeeds with no cells, so it adds neither titles nor values to the table.
        keys = [];
        return true;
    }

    static Callback<AdsData> Finished(AdPlacement placement) => Callback.Success.With(new AdsData(placement.Id, AdsResult.Finished));
}

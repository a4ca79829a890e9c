/*
 * Hands the controller a requester for each advertisement and keeps a pool of load wrappers per
 * format. CreateRequester picks the format by type and occupies a free place or adds one;
 * ReleaseRequester frees it for the next. The requesters of one format share its show wrapper, but
 * each has a load wrapper to itself while it holds its place.
 */
namespace Services.Advertisements.Mediation;

/// <summary>The source behind the adapter's one controller. It knows the loader and the show of each format.</summary>
sealed class AppLovinAdsOrdinaryProvider(IAdMediation mediation, AdsEnvironment environment)
    : IAndControllerProvider<AppLovinAdsUnitSettings, AppLovinAdsShowResponse>, IDisposable
{
    /// <summary>A place for one load at a time.</summary>
    sealed class RequestLoader(AppLovinAdsLoaderWrapper loader)
    {
        public AppLovinAdsLoaderWrapper Loader => loader;

        /// <summary>Null while the place is free.</summary>
        public IAdsControllerRequester<AppLovinAdsShowResponse>? Requester { get; set; }
    }

    sealed class Format(IAppLovinAdsLoader loader, IAppLovinAdsShow show, AdsEnvironment environment)
    {
        readonly AppLovinShowWrapper showHandler = new(show, environment);

        public List<RequestLoader> RequestLoaders { get; } = [];

        public IAdsControllerRequester<AppLovinAdsShowResponse> GetOrCreate(AppLovinAdsUnitSettings request)
        {
            // With two requesters alive there are two places. When the first is released, a third
            // requester takes over its place and the list stays at two; without a release it would
            // grow to three.
            var place = RequestLoaders.Find(one => one.Requester == null);
            if (place == null) RequestLoaders.Add(place = new(new(loader, environment)));
            return place.Requester = new AppLovinAdsOrdinaryRequester(request, place.Loader, showHandler, environment);
        }
    }

    readonly Dictionary<AppLovinAdsType, Format> formats = new()
    {
        [AppLovinAdsType.Interstitial] = new(
            new AppLovinAdsInterstitialLoader(mediation), new AppLovinAdsInterstitialShow(mediation), environment),
        [AppLovinAdsType.Rewarded] = new(new AppLovinAdsRewardedLoader(mediation), new AppLovinAdsRewardedShow(mediation), environment),
        [AppLovinAdsType.AppOpen] = new(new AppLovinAdsAppOpenLoader(mediation), new AppLovinAdsAppOpenShow(mediation), environment),
        [AppLovinAdsType.Banner] = new(new AppLovinAdsBannerLoader(mediation), new AppLovinAdsBannerShow(mediation), environment),
    };

    public bool CanShowMultiple => false;
    /// <summary>
    /// Matches AppLovinAdsOrdinaryRequester.Cancel, which answers with a failure whatever the
    /// state.
    /// </summary>
    public bool CanCancelAfterShow => false;

    /// <summary>
    /// A type without an entry, such as the 0 of settings without a unit, gives null from the
    /// dictionary and ends in the exception.
    /// </summary>
    public IAdsControllerRequester<AppLovinAdsShowResponse> CreateRequester(AppLovinAdsUnitSettings request) =>
        formats.GetValueOrDefault(request.Type)?.GetOrCreate(request)
            ?? throw new ArgumentOutOfRangeException(nameof(request), request.Type, null);

    /// <summary>
    /// Finds the place by reference to the requester. One that holds no place, for example because
    /// it was released before, changes nothing.
    /// </summary>
    public void ReleaseRequester(IAdsControllerRequester<AppLovinAdsShowResponse> requester) =>
        formats.Values.SelectMany(format => format.RequestLoaders).FirstOrDefault(place => place.Requester == requester)?.Requester = null;

    public void Dispose()
    {
        // Empties the pools but keeps the formats, so a later CreateRequester would start with a
        // new place.
        foreach (var format in formats.Values) format.RequestLoaders.Clear();
    }
}

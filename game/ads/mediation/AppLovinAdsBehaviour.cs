/*
 * Turns a placement into its ad unit settings and hands them to the initializer, whose controller
 * does the loading and showing. Answers to Request and Cancel travel back through Ask, which turns
 * results and exceptions alike into AdsData, so callers read a Callback instead of catching
 * controller errors. The preloads give the caller nothing to wait for and report trouble in the
 * log. The lookups need isInitialized to be true, because settings and initializer can still be
 * null before that.
 */
namespace Services.Advertisements.Mediation;

/// <summary>
/// Connects the advertisement service to the mediation: turns placements into its ad units, and its answers into results.
/// </summary>
public sealed partial class AppLovinAdsBehaviour : IAdvertisementBehaviour, IAdvertisementDebugger, IDisposable
{
    [Inject] readonly IAdMediation mediation = null!;
    [Inject] readonly AdsEnvironment environment = null!;

    AdsLogHelper log = null!;
    AppLovinAdsInitializer initializer = null!;
    AppLovinSettings? settings;
    bool isInitialized;

    public event Action<AdsRevenueData>? OnRevenue;
    public event Action<OnRequestData>? OnRequest;
    public event Action? OnRequestFinished;
    public event LoadedChange? OnLoadedChange;
    public event Action<Callback> OnFailed { add { } remove { } }

    public AppLovinSettingsCollection? settingsCollection { get; init; }

    /// <summary>Below 1, each of these three is no limit.</summary>
    public int initTimeOutSec { get; init; } = -1;
    public int requestTimeOutSec { get; init; } = 30;

    /// <summary>A machine with no more memory than this is spared advertisements that come back to back.</summary>
    public int disableB2BMaxRamMb { get; init; } = 3072;

    /// <summary>
    /// Throws when settings is null, so the methods here test isInitialized before they touch it.
    /// IsLoaded relies on the left-to-right order of its &amp;&amp; for that.
    /// </summary>
    IdRelations<AdPlacement, AppLovinAdsUnitSettings> Relations =>
        settings?.relations ?? throw new ArgumentException(AdvertisementsHelper.SettingsNotFoundMessage);

    /// <summary>
    /// A placement without a unit returns before OnRequest, so OnRequestFinished is raised just for
    /// requests that were announced. The await must stay inside the try: if the task were returned
    /// bare, the finally would announce the end while the advertisement was still loading or
    /// showing.
    /// </summary>
    public async Task<Callback<AdsData>> Request(AdPlacement placement)
    {
        var found = UnitOf(placement);
        if (found.IsFailed(out var unit)) return (Callback)found;
        OnRequest?.Invoke(new(placement.Delay, requestTimeOutSec));
        try { return await Ask(placement, () => initializer.Request(unit, placement.Delay, environment.TimeOut(requestTimeOutSec))); }
        finally { OnRequestFinished?.Invoke(); }
    }

    public async Task<Callback<AdsData>> Cancel(AdPlacement placement)
    {
        var found = UnitOf(placement);
        if (found.IsFailed(out var unit)) return (Callback)found;
        return await Ask(placement, () => initializer.Cancel(unit));
    }

    public bool IsLoaded(AdPlacement adPlacement) =>
        isInitialized && Relations.TryGetValue(adPlacement, out var unit) && initializer.IsLoaded(unit);

    public void SetPermissionState(string key, bool isAgreement) { }

    /// <summary>
    /// As async void it gives the caller no task, and an exception leaving it would surface outside
    /// the caller's reach, so the awaited work goes through RunLoggingErrors.
    /// </summary>
    public async void PreloadPlacement(AdPlacement placement)
    {
        if (!isInitialized) log.Error($"{nameof(PreloadPlacement)} {placement}: not initialized");
        else if (!Relations.TryGetValue(placement, out var unit))
            log.Error($"{nameof(PreloadPlacement)} {placement}: placement has no AppLovin ad unit");
        else await RunLoggingErrors(() => initializer.Preload(unit));
    }

    public async void PreloadPlacements(IEnumerable<AdPlacement> preloadPlacements)
    {
        if (!isInitialized)
        {
            log.Error("PreloadPlacements: not initialized");
            return;
        }
        // ToLookup walks the sequence once and gives an empty group for a missing key, so both
        // groups can be read without a test. With placements A and B, of which A alone has a unit,
        // A is preloaded and B is named in the error, which is written after A's preload has
        // ended.
        var byKnown = preloadPlacements.ToLookup(placement => Relations.Keys.Contains(placement));
        await RunLoggingErrors(() => initializer.Preload(byKnown[true].Select(placement => Relations.GetValue(placement)!)));
        if (byKnown[false].Any()) log.Error($"PreloadPlacements: placements have no AppLovin ad unit: {string.Join(", ", byKnown[false])}");
    }

    public void ShowAdvertisementDebugger()
    {
        if (!isInitialized) log.Error("ShowAdvertisementDebugger: not initialized");
        initializer.ShowMeditationDebuger();
    }

    Callback<AppLovinAdsUnitSettings> UnitOf(AdPlacement placement)
    {
        if (!isInitialized) return Callback.Failed.WithError("AppLovin behaviour is not initialized");
        if (Relations.TryGetValue(placement, out var unit)) return Callback.Success.With(unit);
        return Callback.Failed.WithError(AdvertisementsHelper.PlacementNotFoundText(placement.Id));
    }

    /// <summary>
    /// Takes a delegate instead of a task, so that an exception thrown before any task exists, such
    /// as the initializer's for an undefined unit type, also lands in the catch and becomes
    /// AdsFailedReason.Controller.
    /// </summary>
    static async Task<Callback<AdsData>> Ask(AdPlacement placement, Func<Task<Callback<AppLovinAdsShowResponse, bool>>> controller)
    {
        try
        {
            var result = await controller();
            // Success with a valid reward gives Finished, and success with an invalid or absent
            // one gives Skipped. On failure the second value picks the reason: true gives
            // Controller, false gives Internal.
            return new(result.IsSuccess, GetAdsResultData(placement.Id, result), result.Error);
        }
        catch (Exception e)
        {
            return Callback.Failed.With(e.Message, new AdsData(placement.Id, AdsResult.Failed, AdsFailedReason.Controller));
        }
    }

    /// <summary>A cancel during a load succeeds without a response: nothing was earned.</summary>
    static AdsData GetAdsResultData(string id, Callback<AppLovinAdsShowResponse, bool> result) => result.IsSuccess
        ? new(id, result.Data is { Skipped: false } ? AdsResult.Finished : AdsResult.Skipped)
        : new(id, AdsResult.Failed, result.Data1 ? AdsFailedReason.Controller : AdsFailedReason.Internal);

    async Task RunLoggingErrors(Func<Task> work)
    {
        try { await work(); }
        catch (Exception e) { log.Error(e); }
    }
}

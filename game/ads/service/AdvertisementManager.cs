/*
 * Translates placement ids into AdPlacement objects and passes the calls on to the behaviour
 * through Source. A request is first checked against the time of the placement's last showing,
 * then awaited, and a showing afterwards renews that time and may start the next load. Changes of
 * the loaded state come in through NoteLoaded and are kept for subscribers who arrive later.
 * Inject has to run before requests and subscriptions.
 */
namespace Services.ConcreteServices.Advertisements;

/// <summary>
/// The service through which all advertisements are asked for, by the id of their placement. It keeps showings apart, has the next one
/// loaded, and leaves the rest to its behaviour. The game's own rules are in Core.Advertisement.AdvertisementManager.
/// </summary>
public sealed partial class AdvertisementManager : AbstractService, IAdvertisementDebugger, IDisposable
{
    [Inject] readonly AdsEnvironment environment = null!;

    /// <summary>
    /// Loop time in seconds, taken when the behaviour has answered. Refused and failed requests
    /// leave it alone, so they do not put off the next one.
    /// </summary>
    readonly Dictionary<AdPlacement, double> lastRequests = [];
    /// <summary>
    /// The last known state of each placement: false from Inject, then whatever NoteLoaded reports.
    /// </summary>
    readonly Dictionary<AdPlacement, bool> loadedPlacements = [];
    AdPlacementCollection placements = new();
    IdRelations<AdPlacement, float> delayBetweenSettings = [];
    AdsLogHelper log = null!;

    /// <summary>Written in the settings; else one is found when the service is injected.</summary>
    public IAdvertisementBehaviour? Behaviour { get; set; }
    public Type? BehaviourType => Behaviour?.GetType();

    /// <summary>It tries again by itself, and the game starts without it.</summary>
    public override bool IsNecessary => false;

    IAdvertisementBehaviour Source => Behaviour ?? throw new InvalidOperationException("the service is not injected yet");

    /// <summary>
    /// Handlers go straight to the current behaviour. Subscribing before there is one throws, and
    /// handlers would not move along if Behaviour were replaced.
    /// </summary>
    public event Action<OnRequestData> OnRequest { add => Source.OnRequest += value; remove => Source.OnRequest -= value; }
    public event Action OnRequestFinished { add => Source.OnRequestFinished += value; remove => Source.OnRequestFinished -= value; }
    public event Action<Callback> OnFailed { add => Source.OnFailed += value; remove => Source.OnFailed -= value; }
    public event Action<AdsRevenueData> OnRevenue { add => Source.OnRevenue += value; remove => Source.OnRevenue -= value; }

    /// <summary>A new subscriber is told at once how each placement stands.</summary>
    public event LoadedChange OnLoadedChange
    {
        add
        {
            Source.OnLoadedChange += value;
            // Walks a copy, so that a handler may set off NoteLoaded, which writes to the
            // dictionary, during the replay.
            foreach (var (placement, isLoaded) in loadedPlacements.ToArray())
            {
                log.Info($"Loaded {placement.Id}: {isLoaded} (replay for new subscriber)");
                value(placement, isLoaded);
            }
        }
        remove => Source.OnLoadedChange -= value;
    }

    public async Task<Callback<AdsData>> Request(string id)
    {
        if (!placements.TryGetByName(id, out var placement))
        {
            string error = AdvertisementsHelper.PlacementNotFoundText(id);
            log.Error($"Request < {id}: {error}");
            return Callback.Failed.With(error, new AdsData(id, AdsResult.Failed));
        }
        // A placement that was not shown yet, or has no spacing, passes. With a last showing at
        // 100 and a spacing of 30, a request at 129 is refused and one at 130 goes through.
        if (lastRequests.TryGetValue(placement, out double last) && delayBetweenSettings.TryGetValue(placement, out float spacing)
            && environment.Time < last + spacing)
        {
            log.Info($"Request < {id}: skipped, previous show was less than {spacing} s ago");
            return Callback.Success.With(new AdsData(id, AdsResult.Failed, AdsFailedReason.TooOften));
        }

        log.Info($"Request > {id}");
        var result = await Source.Request(placement);
        log.Info($"Request < {id}: {Describe(result)}");
        // Skipped does not leave here: the player saw something, so it starts the spacing just as
        // Finished does.
        if (!result.IsSuccess || result.Data.AdsResult == AdsResult.Failed) return result;
        lastRequests[placement] = environment.Time;
        if (placement.loadAfterShow) Source.PreloadPlacement(placement);
        return result;
    }

    public void RequestAdvertise(string id, Action<Callback<AdsData>>? callback) => Request(id).Then(callback);

    public Task<Callback<AdsData>> Cancel(string id) => placements.TryGetByName(id, out var placement)
        ? Source.Cancel(placement)
        : Callback<AdsData>.Failed(AdvertisementsHelper.PlacementNotFoundText(id)).AsTask();

    /// <summary>
    /// False for an unknown id as well as for a placement that is not loaded.
    /// </summary>
    public bool IsLoaded(string id) => placements.TryGetByName(id, out var placement) && Source.IsLoaded(placement);

    /// <summary>
    /// Ignores an unknown id without a log line, unlike Request.
    /// </summary>
    public void Preload(string id)
    {
        if (placements.TryGetByName(id, out var placement)) Source.PreloadPlacement(placement);
    }

    public void PreloadPlacements(IEnumerable<AdPlacement> wanted)
    {
        foreach (var placement in wanted) Source.PreloadPlacement(placement);
    }

    public void SetPermissionState(string key, bool isAgreement) => Source.SetPermissionState(key, isAgreement);
    /// <summary>
    /// Has an effect only if the behaviour is a composite one; otherwise the call is dropped.
    /// </summary>
    public void SetTarget(CompositeBehaviourIndex index) => (Behaviour as ICompositeBehaviour)?.SetTarget(index);
    public void ShowAdvertisementDebugger() => (Behaviour as IAdvertisementDebugger)?.ShowAdvertisementDebugger();
    /// <summary>
    /// Takes off only the service's own handler; those that others added through the events stay.
    /// </summary>
    public void Dispose() => Behaviour?.OnLoadedChange -= NoteLoaded;

    void NoteLoaded(AdPlacement placement, bool isLoaded)
    {
        log.Info($"Loaded {placement.Id}: {isLoaded}");
        loadedPlacements[placement] = isLoaded;
    }

    /// <summary>
    /// Data left at its default reads as Skipped, because that is 0. For an unsuccessful callback
    /// the result is therefore written only if it is Failed, and the error in any case.
    /// </summary>
    static string Describe(Callback<AdsData> result)
    {
        if (result.IsSuccess) return result.Data.ToString();
        return result.Data.AdsResult == AdsResult.Failed ? $"{result.Data}: {result.Error}" : $"error: {result.Error}";
    }
}

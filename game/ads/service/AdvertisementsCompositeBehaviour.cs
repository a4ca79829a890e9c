/*
 * Keeps a main and an alternative behaviour, of which the active one answers requests,
 * cancellations and questions about loading. Initialize starts both in turn and activates the one
 * that the default index names; SetTarget can switch later, after cancelling what still runs on
 * the old one. For that, each running request is listed with the behaviour it went to.
 * Permissions, properties and settings checks concern each member present. While none is active,
 * Request and Cancel answer with a failed callback.
 */
namespace Services.Advertisements.Common;

/// <summary>Starts two behaviours and sends every request to one of them. Of their events it passes on only the revenue.</summary>
[ReferenceBehaviour("Composite")]
public sealed class AdvertisementsCompositeBehaviour : IAdvertisementBehaviour, ICompositeBehaviour
{
    sealed class AdvertisementRequest(AdPlacement placement, IAdvertisementBehaviour behaviour)
    {
        public AdPlacement Placement => placement;
        public IAdvertisementBehaviour RequestBehaviour => behaviour;
    }

    /// <summary>
    /// Requests still awaited. An entry may be removed by Cancel or SetTarget before Request
    /// removes it itself; the second removal then finds nothing and does no harm.
    /// </summary>
    readonly List<AdvertisementRequest> requests = [];
    IAdvertisementBehaviour? active;
    /// <summary>
    /// Written only by Initialize. GetBehaviourByIndex treats a member whose flag is false as
    /// absent.
    /// </summary>
    bool isMainBehaviourInitialized, isAltBehaviourInitialized;

    public event Action<AdsRevenueData>? OnRevenue;
    public event Action<OnRequestData> OnRequest { add { } remove { } }
    public event Action OnRequestFinished { add { } remove { } }
    public event Action<Callback> OnFailed { add { } remove { } }
    public event LoadedChange OnLoadedChange { add { } remove { } }

    public CompositeBehaviourIndex defaultCompositeBehavioursIndex { get; init; }
    public IAdvertisementBehaviour? MainBehaviour { get; init; }
    public IAdvertisementBehaviour? AltBehaviour { get; init; }

    /// <summary>The one last asked for, which need not be the one in use.</summary>
    public CompositeBehaviourIndex ActiveCompositeBehaviourIndex { get; private set; }

    public string Link => "NotImplemented";

    /// <summary>
    /// OfType drops the nulls, so loops need no check. The main member comes first, which also
    /// orders the table's columns.
    /// </summary>
    IEnumerable<IAdvertisementBehaviour> Members => new[] { MainBehaviour, AltBehaviour }.OfType<IAdvertisementBehaviour>();

    public void Inject(ServicesManager servicesManager, ServiceSettings serviceSettings)
    {
        foreach (var member in Members) member.Inject(servicesManager, serviceSettings);
    }

    /// <summary>Unlike SetTarget, it does not fall back on the other member.</summary>
    public async Task<bool> Initialize()
    {
        // Both are cleared first, so an exception from a member leaves no success of an earlier
        // run behind.
        isMainBehaviourInitialized = isAltBehaviourInitialized = false;
        isMainBehaviourInitialized = MainBehaviour != null && await MainBehaviour.Initialize();
        isAltBehaviourInitialized = AltBehaviour != null && await AltBehaviour.Initialize();
        ActiveCompositeBehaviourIndex = defaultCompositeBehavioursIndex;
        // If the default is Behaviour2 and only the main member has started, nothing becomes
        // active and the result is false, upon which the service tries again later.
        Activate(GetBehaviourByIndex(defaultCompositeBehavioursIndex));
        return active != null;
    }

    public void SetTarget(CompositeBehaviourIndex index)
    {
        ActiveCompositeBehaviourIndex = index;
        // FindAll returns a new list, so entries can be removed from requests inside the loop.
        // This has to precede Activate, while active still means the old member.
        foreach (var request in requests.FindAll(request => request.RequestBehaviour == active))
        {
            _ = request.RequestBehaviour.Cancel(request.Placement);
            requests.Remove(request);
        }
        // Tries the wanted member, then main, then alternative, and otherwise stays with the
        // present one. If Behaviour2 is wanted but did not start, a started main member takes
        // over.
        Activate(GetBehaviourByIndex(index)
            ?? GetBehaviourByIndex(CompositeBehaviourIndex.Behaviour1 | CompositeBehaviourIndex.Behaviour2) ?? active);
    }

    /// <summary>
    /// With both bits set the main member wins, provided it has started; null means that no member
    /// asked for is usable.
    /// </summary>
    public IAdvertisementBehaviour? GetBehaviourByIndex(CompositeBehaviourIndex index)
    {
        if ((index & CompositeBehaviourIndex.Behaviour1) != 0 && isMainBehaviourInitialized) return MainBehaviour;
        return (index & CompositeBehaviourIndex.Behaviour2) != 0 && isAltBehaviourInitialized ? AltBehaviour : null;
    }

    public async Task<Callback<AdsData>> Request(AdPlacement placement)
    {
        if (active == null) return Refusal("Behaviour not found");
        // Notes the behaviour as it is now, since SetTarget may change active while the request is
        // awaited.
        var request = new AdvertisementRequest(placement, active);
        requests.Add(request);
        try { return await active.Request(placement); }
        finally { requests.Remove(request); }
    }

    public async Task<Callback<AdsData>> Cancel(AdPlacement placement)
    {
        if (active == null) return Refusal("Behaviour not found");
        // Matches by placement alone; if it was requested twice, the earlier entry is found.
        if (requests.Find(one => one.Placement == placement) is not { } request) return Refusal("Request don't exists");
        var result = await active.Cancel(placement);
        requests.Remove(request);
        return result;
    }

    public bool IsLoaded(AdPlacement adPlacement) => active?.IsLoaded(adPlacement) == true;

    public void SetPermissionState(string key, bool isAgreement)
    {
        foreach (var member in Members) member.SetPermissionState(key, isAgreement);
    }

    public void PreloadPlacements(IEnumerable<AdPlacement> preloadPlacements)
    {
        // Copied because two members get it: a lazy sequence would otherwise be evaluated by each.
        AdPlacement[] placements = [.. preloadPlacements];
        active?.PreloadPlacements(placements);
        AltBehaviour?.PreloadPlacements(placements);
    }

    public void PreloadPlacement(AdPlacement placement)
    {
        active?.PreloadPlacement(placement);
        AltBehaviour?.PreloadPlacement(placement);
    }

    public bool IsEnoughSettings(ServiceSettings serviceSettings, List<Exception>? exceptions = null)
    {
        bool enough = true;
        foreach (var member in Members)
        {
            List<Exception> own = [];           // a member empties the list that it gets
            // The operator &= does not short-circuit, so later members are still checked, and
            // their exceptions collected, after one has failed.
            enough &= member.IsEnoughSettings(serviceSettings, own);
            exceptions?.AddRange(own);
        }
        return enough;
    }

    public IEnumerable<(string Name, object? Value)> GetProperties() => Members.SelectMany(member => member.GetProperties());

    public bool TryGetTableKey(AdPlacement? placement, out IEnumerable<object?> keys)
    {
        List<object?> all = [];
        // The same list object that is filled below. On false it may already hold the keys of an
        // earlier member.
        keys = all;
        foreach (var member in Members)
        {
            if (!member.TryGetTableKey(placement, out var own)) return false;
            // Titles A, B from main and B, C from the alternative become A, B, C. The inner list
            // completes the filtering before AddRange changes the list that the filter reads.
            all.AddRange([.. own.Where(key => !all.Contains(key))]);
        }
        return true;
    }

    /// <summary>
    /// Moves the revenue handler along with the active member, so revenue from the other is not
    /// passed on. Activating the same member again leaves one subscription, and null leaves none.
    /// </summary>
    void Activate(IAdvertisementBehaviour? member)
    {
        active?.OnRevenue -= HandleRevenue;
        active = member;
        active?.OnRevenue += HandleRevenue;
    }

    void HandleRevenue(AdsRevenueData revenue) => OnRevenue?.Invoke(revenue);

    static Callback<AdsData> Refusal(string why) => Callback<AdsData>.Failed($"[AdvertisementsCompositeBehaviour] {why}");
}

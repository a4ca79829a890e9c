namespace Meta.SeasonEvent;

public abstract class FestivalState : StateBase
{
    public bool wasStartWindowShown { get; set; }
    public bool wasOfferPoiShownToday { get; set; }
}

/// <summary>
/// The season, as one of the two festivals sees it. Only the account's services may listen to its events: closed windows would stay among
/// the listeners.
/// </summary>
public abstract class FestivalModule(FestivalState state, SeasonEventModule season, GameResource resource, Scope account)
    : IStart, IDailyResettable
{
    public event Action? OnResourceChanged;

    /// <summary>The start window has been shown.</summary>
    public event Action? OnStarted;

    /// <summary>Any season or schedule has begun or ended, also the other festival's. True: all that was gathered goes.</summary>
    public event Action<bool>? OnDataCleared;

    /// <summary>Each one that the player holds is a point in the pass.</summary>
    public GameResource Resource => resource;
    public bool WasStartWindowShown => state.wasStartWindowShown;
    public bool ShouldShowOfferPoi => !state.wasOfferPoiShownToday;

    /// <summary>The current schedule is this festival's, even if it rests.</summary>
    public bool WasStarted => Content is { } content && IsOwn(content);

    /// <summary>It has started, and has time left.</summary>
    public bool IsOn => WasStarted && !season.IsCurrentEventInCooldown;
    public ByRealShopData? OldRealShopData => Content?.oldRealShopData;
    public DateTime StartTime => season.GetCurrentEventStartTime();

    protected SeasonEventConfigBase? Content => season.CurrentContent;

    public TimeSpan GetTimeUntilReset() => season.GetTimeUntilReset();
    public IReadOnlyList<ResourceRewardData> GetSampleRewards() => Content?.Rewards ?? [];
    public (ByAdShopData? Free, IReadOnlyList<ByRealShopData> Offers) GetOffers() => (Content?.FreeOffer, Content?.Offers ?? []);

    public void MarkStartWindowWasShown()
    {
        state.wasStartWindowShown = true;
        state.SetChanged();
        OnStarted?.Invoke();
    }

    public void MarkOfferWindowWasShown()
    {
        state.wasOfferPoiShownToday = true;
        state.SetChanged();
    }

    public void Reset()
    {
        state.wasOfferPoiShownToday = false;
        state.SetChanged();
    }

    void IStart.Start()
    {
        season.OnSeasonEventChanged += ClearData;
        account.Listen<GameResourceCountChanged>(e => { if (e.Resource.Id == resource.Id) OnResourceChanged?.Invoke(); });
    }

    protected abstract bool IsOwn(SeasonEventConfigBase content);

    void ClearData(bool withClear)
    {
        if (withClear)
        {
            state.wasStartWindowShown = state.wasOfferPoiShownToday = false;
            state.SetChanged();
        }
        OnDataCleared?.Invoke(withClear);
    }
}

namespace UI;

/// <summary>
/// The button that pays with an advertisement, and beside it, for those who have one, with a ticket. It keeps its placement's daily limit
/// by itself: `ad.Setup("revive", _ => Rise())` is all that its owner has to do.
/// </summary>
public sealed partial class AdvertisementContainer : Element
{
    [Inject] readonly AdvertisementManager ads = null!;
    [Inject] readonly AdvertisementResource ticket = null!;
    [Inject] readonly AdsLimitModule limits = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly ResettableModule resets = null!;

    Action<AdShowResultData>? adShown;
    string? ownersCounter;
    bool inGame;

    /// <summary>Shows how many are left today.</summary>
    public bool ShouldUseCounterView { get; init; } = true;

    /// <summary>Shows the time until tomorrow when none is left.</summary>
    public bool ShouldUseTimerView { get; init; } = true;

    /// <summary>For narrow places: the ticket's button takes the other's place.</summary>
    public bool WithAdsButtonOff { get; init; }

    public string Placement { get; private set; } = "";

    /// <summary>As the owner has set it. The buttons are also off when the day's limit is reached.</summary>
    public bool IsInteractable { get; private set; } = true;

    /// <summary>
    /// `onAdShown` gives the reward, even if the window has gone meanwhile. `inGame`: afterwards the fight waits for a touch.
    /// </summary>
    public void Setup(string placementType, Action<AdShowResultData>? onAdShown, bool inGame = false)
    {
        if (Placement != placementType) ownersCounter = null;       // a list's cell stands for something else now
        Placement = placementType;
        adShown = onAdShown;
        this.inGame = inGame;
        UpdateState();
    }

    /// <summary>Hears each press of either button, whatever comes of it.</summary>
    public void AddListener(Action onClick)
    {
        AdsButton.Clicked += onClick;
        ResButton.Clicked += onClick;
    }

    public void SetInteractable(bool isInteractable)
    {
        IsInteractable = isInteractable;
        SetInteractableWithoutUpdateState(isInteractable);
        UpdateState();
    }

    /// <summary>Lasts until the next refresh.</summary>
    public void SetInteractableWithoutUpdateState(bool usable) => AdsButton.Interactable = ResButton.Interactable = usable;

    public void SetActive(bool isActive)
    {
        Active = isActive;
        if (isActive) UpdateState();
    }

    /// <summary>Shows a count of the owner's own in place of the day's, until the day's limit is reached.</summary>
    public void SetCounter(string counterData)
    {
        ownersCounter = counterData;
        UpdateState();
    }

    public void UpdateState()
    {
        if (ads != null && Alive) Refresh();         // a list's cell is set up before it has services
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(Handle);
        Listen<NoAdsChangedEvent>(_ => RefreshSoon());
        Listen<AdFlowChangedEvent>(_ => RefreshSoon());
        Listen<DayResetEvent>(_ => RefreshSoon());
    }

    void Handle(GameResourceCountChanged change)
    {
        if (change.Resource == ticket) RefreshSoon();
    }

    protected override void Refresh()
    {
        bool limited = limits.GetLimitData(Placement, out int watched, out int limit), usedUp = limited && watched >= limit;
        bool ticketShown = !ads.HasNoAd && IsInteractable && !usedUp && resources.Count(ticket) > 0;
        ShowButtons(ticketShown, spared: ads.HasNoAd);
        if (ticketShown) ShowTickets(resources.Count(ticket));

        if (ownersCounter != null && !usedUp) ShowCounter(ownersCounter);
        else ShowCounter(ShouldUseCounterView && limited ? Fraction(Math.Max(0, limit - watched), limit) : null);

        bool waits = ShouldUseTimerView && usedUp;
        ShowTimer(waits ? resets.GetTimeUntilReset(limits) : null);
        RefreshEvery = waits ? 0.25f : 0;
        SetInteractableWithoutUpdateState(IsInteractable && !usedUp && !ads.IsBusy);
    }

    async void Press(bool isResPay)
    {
        // A cell of a list may stand for something else by the time the break is over.
        var placement = Placement;
        var reward = adShown;
        if (!limits.IsLimitReached(placement)) await ads.ShowRewardedAD(placement, isResPay, inGame, give: Give);

        void Give()
        {
            limits.MarkAdWatched(placement);
            UpdateState();
            reward?.Invoke(new(isResPay, ads.HasNoAd));
        }
    }
}

/*
 * Acts out a spin whose outcome is already drawn and paid, and then has the prize handed over. A
 * window calls Setup first, since Refresh and both buttons read the module, and then passes a
 * ReelSpin to Spin. While IsRolling is set the info and gift buttons are hidden, and SetRolling
 * also tells the window through Changed.
 */
namespace UI.Roulettes;

/// <summary>Three reels with their odds, their gift and their spin: all that the windows of such machines share.</summary>
public sealed class SlotMachine : Element
{
    const float SecondsWithoutMatch = 0.85f;
    /// <summary>
    /// One for each reel, rising so that the reels stop one after another.
    /// </summary>
    static readonly float[] fakeScrollDurations = [0.9f, 1.4f, 1.9f];

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly Random random = null!;

    readonly HeroRouletteCarousel[] carousels = [.. Enumerable.Range(0, HeroRouletteReward.Reels).Select(_ => new HeroRouletteCarousel())];
    readonly HeroRouletteWinPanel winPanel = new();
    readonly Button chispsButton, infoButton;
    IReelsModule module = null!;
    string name = "";

    public SlotMachine(OfferColor color, string rulesKey)
    {
        this.Size(Full, 700).With(
            new OfferStage(700, color),
            Row(gap: 20).At(Center, 0, -10).With(carousels),
            Icon("page_next", 84).At(Left, -6, -10),
            Icon("page_back", 84).At(Right, -6, -10),
            infoButton = HelpButton().At(TopLeft, 20, 20),
            chispsButton = Button(Tone.Green, "reels_gift", "brass_token").High(100).At(TopRight, 20, 20),
            winPanel);
        infoButton.Clicked = () => windows.ShowOdds(rulesKey, module.GetOdds());
        chispsButton.Clicked = () => module.TryClaimFreeTickets();
    }

    public bool IsRolling { get; private set; }

    /// <summary>Called when what its window shows may be out of date.</summary>
    public Action? Changed { get; set; }

    /// <summary>`name`: the machine's name in analytics.</summary>
    public void Setup(IReelsModule module, string name)
    {
        this.module = module;
        this.name = name;
    }

    public async void Spin(ReelSpin spin)
    {
        SetRolling(true);
        List<string> icons = [.. spin.Outcome.IconsToDisplay];
        // An outcome lists its icons in any order, so the shuffle varies which reel gets which.
        // The match below is read from this same shuffled list, which keeps the lit panes in line
        // with the reels.
        icons.Shuffle(random);
        using (windows.Block())
            await Task.WhenAll(carousels.Select((reel, i) => reel.AnimateRollAsync(icons[i], fakeScrollDurations[i])));
        analytics.TrackSpin(name);
        var (matchingIcon, matchCount) = icons.FindMostFrequentElements().First();
        // Icons A, B, A have a count of 2 and light the first and last pane; three different icons
        // have a count of 1 and get only a short pause.
        if (matchCount == 1) await Wait(SecondsWithoutMatch);
        else await winPanel.Show([.. icons.Select(icon => icon == matchingIcon)]);
        SetRolling(false);
        // The prize has been held since it was drawn. If it was already given because the window
        // closed, this gives nothing more.
        module.ClaimRewards(spin);
    }

    protected override void Awake()
    {
        // Passes the present value back in: the state stays as it is, but a refresh is scheduled
        // and the window hears of it.
        Listen<ReelsChangedEvent>(_ => SetRolling(IsRolling));
        Listen<GameResourceCountChanged>(_ => SetRolling(IsRolling));
    }

    protected override void Refresh()
    {
        infoButton.Active = !IsRolling;
        chispsButton.Active = !IsRolling && !module.WasFreeTicketsGiven;
        // The reels start at places 0, 2 and 4. A reel ignores this call while it gets the same
        // list instance, so a refresh doesn't move it; a new instance would send it back to its
        // start.
        foreach (var (i, reel) in carousels.Index()) reel.Setup(module.GetAllIconsToDisplay(), start: 2 * i);
    }

    void SetRolling(bool rolling)
    {
        IsRolling = rolling;
        RefreshSoon();
        Changed?.Invoke();
    }
}

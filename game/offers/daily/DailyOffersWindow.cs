/*
 * The window of the daily board and the hub button that opens it. Refresh draws missing offers,
 * then shows the slots, the count of days and the milestone bar from the module's state. Events
 * for a changed board, a new period or claimed rewards only ask for another refresh, so all
 * updates take the same path.
 */
namespace UI.DailyOffers;

/// <summary>The Specials Board: today's slots above the bar of the period.</summary>
public sealed class DailyOffersWindow : PanelWindow
{
    const int MostMilestonesInSight = 5;
    const float MilestoneSpacing = 170;

    [Inject] readonly DailyOffersModule module = null!;
    [Inject] readonly DailyOfferConfig config = null!;
    [Inject] readonly ResettableModule resets = null!;
    [Inject] readonly Random random = null!;
    readonly PageBanner banner = new(OfferColor.Green, "specials_text");
    readonly Rows<Slot, DailyResettableSlot> slots = new();
    readonly ProgressBarWithProgressRewards progressBar = new(120);
    readonly Element barPlace = Stack().Wide(Full);
    readonly CountdownView refreshTime = new("specials_new_in"), periodTime = new("resets_in", Skin.Small);
    readonly Text firstBuyCountText = Label().Aligned(Align.Left);

    public DailyOffersWindow() => Frame("specials_title", width: 1020).Column(gap: 20).With(
        refreshTime,
        banner,
        slots.Grid(3, gap: 18),
        Well().Wide(Full).Pad(24).Column(gap: 16).With(Row(gap: 12).Wide(Full).With(firstBuyCountText.Wide(Full), periodTime), barPlace));

    protected override void Awake()
    {
        int milestones = module.GetProgressRewardsCount();
        // Up to five milestones fit without scrolling. Six make the bar 6 * 170 = 1020 wide and
        // put it in a scroll.
        barPlace.With(milestones > MostMilestonesInSight ? progressBar.InScroll(milestones * MilestoneSpacing) : progressBar);
        refreshTime.TimeLeft = resets.GetTimeUntilDayReset;
        periodTime.TimeLeft = module.GetTimeToRefresh;
        Listen<DailyBoardChanged>(_ => RefreshSoon());
        Listen<OnPeriodUpdated>(_ => RefreshSoon());
        Listen<RewardsClaimedEvent>(_ => RefreshSoon());
    }

    /// <summary>
    /// Drawn by weight at each showing and not saved, so the picture can change between visits.
    /// </summary>
    protected override void OnShow() => banner.Art = config.bgSprites.RandomElementByWeight(random)?.sprite;

    protected override void Refresh()
    {
        // Has to come before slots.Show, because a card expects its slot to have a record and an
        // offer. After the daily reset has emptied the board, this call draws the new one.
        module.TryFillSlots();
        slots.Show(config.slots);
        firstBuyCountText.Say("specials_days", module.Points);
        progressBar.Setup(module);
    }
}

public sealed class DailyOffersButton() : HubButton(Tone.Green, "hub_specials", "hub_specials", "Specials_Door")
{
    [Inject] readonly DailyOffersModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// An undrawn board also counts as having something free, so the mark appears on a new day
    /// before the window is opened.
    /// </summary>
    protected override string? Mark => module.HasFreeSlotToClaim || module.CanClaimRewards ? "!" : null;

    protected override void Open() => windows.Show<DailyOffersWindow>();
}

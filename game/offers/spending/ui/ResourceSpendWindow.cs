/*
 * Gives the pages of a spending event their common frame, countdown and tab row, and lets them
 * switch to one another. A derived constructor calls Page, which also builds the tabs; the
 * schedule arrives later through SetParameters, and Awake, OnEnable and OnShow then fill in what
 * depends on it. Each tab carries the same ScheduleIndex over to the page it opens.
 */
namespace UI.ResourceSpend;

/// <summary>A page of a spending event. All have one size, a countdown and tabs. All but the board close when the event is over.</summary>
public abstract class ResourceSpendWindow : PanelWindow
{
    [Inject] protected readonly ResourceSpendModule spending = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ResourceSpendQuestsModule quests = null!;
    [Inject] readonly ResourceSpendOffersModule offers = null!;
    [Inject] readonly ResourceSpendSnakeOffersModule chain = null!;
    [Inject] readonly ResourceSpendBoard board = null!;

    /// <summary>
    /// Kept from MakeTabs so that OnEnable can give it the event's own icon, which is not known at
    /// construction.
    /// </summary>
    Tab? offersTab;

    public int ScheduleIndex { get; private set; }

    protected CountdownView Timer { get; } = new("ends_in");
    protected TabRow Tabs { get; private set; } = null!;
    protected ResourceSpendTemporaryEventConfigBase? Config => spending.ConfigOf(ScheduleIndex);

    /// <summary>Null keeps the title that the layout gave.</summary>
    protected virtual string? TitleKey => null;

    public void SetParameters(int scheduleIndex) => ScheduleIndex = scheduleIndex;

    /// <summary>The frame around a page's parts, 948 wide. One of them should take the room that is left.</summary>
    protected void Page(string titleKey, params ReadOnlySpan<Element?> parts) =>
        Frame(titleKey, width: 1020).High(1640).Column(gap: 18).With(Timer).With(parts).With(Tabs = MakeTabs());

    protected override void Awake()
    {
        Timer.TimeLeft = () => spending.TimeLeft(ScheduleIndex);
        Timer.RanOut = Close;
    }

    protected override void OnEnable()
    {
        if (Config is { } config) offersTab?.Art = config.IconInHud;
    }

    protected override void OnShow()
    {
        if (TitleKey is { } key) Caption.Say(key);
    }

    /// <summary>
    /// Runs inside the constructor, before SetParameters. What depends on the schedule must
    /// therefore stay in lambdas; a value read here directly would belong to schedule 0.
    /// </summary>
    TabRow MakeTabs() => new(
        TabTo<ResourceSpendQuestsWindow>(
            "hub_notes", "spend_tab_quests", config => config.ResourceSpendQuestsConfig, () => quests.ShouldShowPoi(ScheduleIndex)),
        offersTab = TabTo<ResourceSpendOffersWindow>(
            "hub_market", "spend_tab_offers", config => config.ResourceSpendOffersConfig, () => offers.ShouldShowPoi(ScheduleIndex)),
        TabTo<ResourceSpendSnakeOffersWindow>(
            "gift", "spend_tab_chain", config => config.ResourceSpendSnakeOffersConfig, () => chain.ShouldShowPoi(ScheduleIndex)),
        new PageTab("trophy", "spend_tab_board")
        {
            Visible = () => Config is { ResourceSpendLeaderboardType.Length: > 0 },
            Current = () => this is not (ResourceSpendQuestsWindow or ResourceSpendOffersWindow or ResourceSpendSnakeOffersWindow),
            Chosen = OpenBoard,
        });

    /// <summary>
    /// The tab is hidden when `content` finds no such page in the config, so an event may have just
    /// some of the pages. `Current` tests the type of the window that owns this row, as every
    /// window builds its own tabs.
    /// </summary>
    PageTab TabTo<TPage>(string icon, string nameKey, Func<ResourceSpendTemporaryEventConfigBase, object?> content, Func<bool> marked)
        where TPage : ResourceSpendWindow, new()
    {
        return new(icon, nameKey)
        {
            Visible = () => Config is { } config && content(config) != null,
            Current = () => this is TPage,
            Marked = marked,
            Chosen = () => windows.Switch<TPage>(this, page => page.SetParameters(ScheduleIndex)),
        };
    }

    void OpenBoard()
    {
        // A board that cannot be shown yet leaves the player on this page with a hint.
        if (Config is { } config && board.CanShow(config)) board.Show(this);
        else windows.ShowHint(LeaderboardEventsModule.HintLockKey);
    }
}

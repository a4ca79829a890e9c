/*
 * Shows one day's tasks of the run that is on, with the bar of points and the time left. Quest
 * events and taps on a tab only ask for a refresh; Refresh then reads the module anew, so the
 * window keeps no quest state but two day numbers. The tabs read both: a tap moves currentDay,
 * while today follows the module alone. The two sealed windows differ in title, page row and
 * closing on a tap beside.
 */
namespace UI.Quests;

/// <summary>
/// The tasks of one day of a run, below the bar of its points. It opens on the day last looked at, until a new day comes.
/// </summary>
public abstract class SevenDaysWindowBase : PanelWindow
{
    [Inject] readonly SevenDaysEventQuestModule module = null!;

    readonly PointsTrackView track = new("week_points");
    readonly TaskListView<EventTaskElementView> list = new();
    readonly CountdownView timer = new("ends_in", Skin.Small);
    /// <summary>
    /// Both count from 0. No day equals -1, so the first Refresh opens on the current one.
    /// </summary>
    int today = -1, currentDay;

    protected SevenDaysWindowBase(string titleKey, TabRow? pages = null) =>
        Frame(titleKey, CalendarWindowForOldies.FrameWidth)
            .High(pages == null ? 1330 : CalendarWindowForOldies.FrameHeight).Column(gap: 20).With(
            timer,
            track,
            new TabRow([.. Enumerable.Range(0, SevenDaysEventQuestConfig.MostDays).Select(day => new DayTab(this, day))]),
            list,
            pages);

    protected override bool StaysWhenClosed => true;

    protected override void Awake()
    {
        timer.TimeLeft = module.GetTimeUntilEventEnded;
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementClaimedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementUpdatedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        if (module.CurrentDay is not { } day)
        {
            Close();
            return;
        }
        // Moves the player only when the day changes: with today at 2, a look back at day 0
        // outlasts every refresh until day 3 comes.
        if (day != today) today = currentDay = day;
        module.MarkWasNewDayShown(currentDay);
        track.Show(module);
        list.Show(module.GetDayQuests(currentDay));
    }

    /// <summary>The days to come are locked, although their tasks count already.</summary>
    sealed class DayTab : Tab
    {
        readonly SevenDaysWindowBase window;
        readonly int day;

        public DayTab(SevenDaysWindowBase window, int day) : base(null, null)
        {
            (this.window, this.day) = (window, day);
            Caption.Say("week_day", day + 1);
        }

        /// <summary>
        /// The constructor makes MostDays tabs whatever the run's length, so a run of 5 days leaves
        /// tabs 5 and 6 unavailable.
        /// </summary>
        protected internal override bool Available => day < window.module.DayCount;
        protected override bool IsCurrent => window.currentDay == day;
        protected override bool IsLocked => day > window.today;
        protected override bool ShouldShowPoi => window.module.HasCompletedQuests(day) || window.module.HasNewDayWasNotShown(day);

        protected override void Open()
        {
            window.currentDay = day;
            window.RefreshSoon();
        }
    }
}

public sealed class SevenDaysEventQuestWindow : SevenDaysWindowBase
{
    public SevenDaysEventQuestWindow() : base("week_first_title") => CloseOnTapBeside();
}

public sealed class SevenDaysEventQuestWindowForOldies() : SevenDaysWindowBase("week_second_title", SecondWeekPages.Tabs());

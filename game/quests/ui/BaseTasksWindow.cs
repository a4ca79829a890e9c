/*
 * Builds the frame that the quest windows share: title, head, task list and four tabs. A subclass
 * fills Head in its constructor and supplies rows through GetRows, which Refresh passes to the
 * list. Awake asks for a refresh when a quest or achievement is claimed, completed or updated, or
 * the VIP card changes. Each tab asks the helper whether its own quest type needs a mark.
 */
namespace UI.Quests;

/// <summary>One page of the fridge. All four have the same size and tabs, and so look like one window.</summary>
public abstract class BaseTasksWindow<TRow> : PanelWindow where TRow : TaskElementView, new()
{
    readonly TaskListView<TRow> list = new();

    protected BaseTasksWindow(string titleKey)
    {
        // Head is placed while still empty: its initializer runs before this constructor, and the
        // subclass's constructor body fills it afterwards.
        Frame(titleKey, width: 1020).High(1740).Column(gap: 20).With(
            Head,
            list,
            new TabRow(
                new QuestsTab<DailyQuestsWindow>(QuestType.Daily, "hub_notes", "quests_daily"),
                new QuestsTab<WeeklyQuestsWindow>(QuestType.Weekly, "quest_week", "quests_weekly"),
                new QuestsTab<AchievementsWindow>(QuestType.Achievements, "scout_badge", "quests_badges"),
                new SeasonTab()));
        CloseOnTapBeside();
    }

    /// <summary>Above the list.</summary>
    protected Element Head { get; } = Column(gap: 20).Wide(Full);

    protected abstract IReadOnlyList<IProgressableData> GetRows();

    protected override void Awake()
    {
        Listen<QuestOrAchievementClaimedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementUpdatedEvent>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
    }

    protected override void Refresh() => list.Show(GetRows());
}

class QuestsTab<TWindow>(QuestType type, string icon, string nameKey) : WindowTab<TWindow>(icon, nameKey) where TWindow : Window, new()
{
    [Inject] readonly QuestsAndAchievementsHelper helper = null!;

    protected override bool ShouldShowPoi => helper.ShouldShowPoi(type);
}

sealed class SeasonTab() : QuestsTab<SeasonTasksWindow>(QuestType.Season, "ticket_paid", "quests_season")
{
    [Inject] readonly SeasonTasksModule season = null!;

    /// <summary>
    /// Without a season this tab has nothing to lead to.
    /// </summary>
    protected internal override bool Available => season.HasSeason;
}

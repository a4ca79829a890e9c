/*
 * Shows the daily and weekly quests with a points bar, chests along it and a countdown to the
 * reset. The subclasses differ only in title and Module, from which rows, points and chests are
 * read. Awake builds the chests once, and each Refresh moves the bar, refreshes the chests and
 * animates the counter if the points changed. A chest asks the module about its state and claims
 * through it.
 */
namespace UI.Quests;

/// <summary>A list whose claims fill a bar with chests, and the season ticket above it.</summary>
public abstract class DailyWeeklyQuestsWindow : BaseTasksWindow<TaskElementView>
{
    const float CounterScale = 1.2f, CounterScaleDuration = 0.8f, CounterAnimationDuration = 0.3f;

    [Inject] readonly ResettableModule resets = null!;

    readonly QuestBattlePassPanel questBattlePassPanel = new();
    readonly MilestoneBar bar = new(DailyWeeklyRewardPoint.ChestSize);
    readonly CountdownView refreshTimer = new("resets_in", Skin.Small);
    readonly List<DailyWeeklyRewardPoint> chests = [];
    readonly Text pointsCount;
    Tween? counting;
    /// <summary>
    /// The number the counter shows or is running towards; it starts at 0, like the text set in
    /// Awake.
    /// </summary>
    int shownPoints;

    protected DailyWeeklyQuestsWindow(string titleKey) : base(titleKey) => Head.With(
        refreshTimer,
        questBattlePassPanel,
        Card().Wide(Full).Pad(new(24, 20, 28, 24)).Row(gap: 20).With(
            Column(gap: -8).Wide(110).With(Icon("quest_points", 92), pointsCount = Heading().Colored(Skin.Highlight)),
            bar));

    protected abstract IDailyWeeklyQuestModule Module { get; }

    protected override IReadOnlyList<IProgressableData> GetRows() => Module.GetAllQuests();

    protected override void Awake()
    {
        base.Awake();
        // The module must also implement IResettable, or the cast throws when the time is asked
        // for.
        refreshTimer.TimeLeft = () => resets.GetTimeUntilReset((IResettable)Module);
        pointsCount.Value = "0";
        bar.FillTo(0);
        // A float, so that the division below keeps its fraction: 40 of 100 points puts a chest at
        // 0.4, not at 0.
        float max = Module.TotalProgress.MaxPoints;
        // Two measures are used here: a chest's rank among the rewards picks its art, and its
        // points set its place on the bar. The chests are made here and not in the constructor
        // because Module reads an injected field.
        foreach (var (place, chest) in Module.Config.rewards.Index())
            chests.Add(
                bar.Put(new DailyWeeklyRewardPoint(Module, chest.points, (place + 1f) / Module.Config.rewards.Count), chest.points / max));
    }

    /// <summary>The panel slides in only when the window opens, not when a tab leads here.</summary>
    protected override void Appear()
    {
        base.Appear();
        questBattlePassPanel.ComeFrom(0, -64, 0.6f);
    }

    protected override void Refresh()
    {
        base.Refresh();
        var (points, max) = Module.TotalProgress;
        bar.FillTo((float)points / max);
        foreach (var chest in chests) chest.RefreshSoon();
        // Refreshes come for other reasons too, and unchanged points must not replay the
        // animation.
        if (points == shownPoints) return;
        // Ends a count that is still running, so that two don't write to the same text.
        counting?.Complete();
        counting = pointsCount.DOCounterWithScale(shownPoints, points, CounterScale, CounterScaleDuration, CounterAnimationDuration);
        shownPoints = points;
    }
}

public sealed class DailyQuestsWindow() : DailyWeeklyQuestsWindow("quests_daily_title")
{
    [Inject] readonly DailyQuestsModule daily = null!;

    protected override IDailyWeeklyQuestModule Module => daily;
}

public sealed class WeeklyQuestsWindow() : DailyWeeklyQuestsWindow("quests_weekly_title")
{
    [Inject] readonly WeeklyQuestModule weekly = null!;

    protected override IDailyWeeklyQuestModule Module => weekly;
}

public sealed class DailyWeeklyRewardPoint : RewardPoint
{
    public const float ChestSize = 108;

    readonly IDailyWeeklyQuestModule module;
    readonly Badge poi = new();

    /// <summary>`share`: how far along the chests it is. The later ones look finer.</summary>
    public DailyWeeklyRewardPoint(IDailyWeeklyQuestModule module, int points, float share) : base(ChestSize)
    {
        (this.module, Points) = (module, points);
        Add(poi);
        PointsText.Value = points.ToString();
        // With four rewards the shares are 0.25, 0.5, 0.75 and 1: wood, blue, violet, gold. The
        // last is always gold, as its share is exactly 1. The order of the arms matters, since 1
        // is also above 0.7.
        ChestArt = share switch
        {
            >= 1 => "stage_chest_gold",
            > 0.7f => "stage_chest_violet",
            > 0.3f => "stage_chest_blue",
            _ => "stage_chest_wood",
        };
    }

    /// <summary>
    /// The chest's key in the module: rewards, state and claim are all looked up by this number, so
    /// it must be one the module's config knows.
    /// </summary>
    public int Points { get; }

    protected override (IReadOnlyList<IRewardSetting>? Settings,
        IReadOnlyList<ResourceRewardData> Rewards, RewardSource Source, IWithRewards? Owner)
        GetRewards() => (module.GetRewardsForTooltips(Points), [], RewardSource.Quests, module.Config);

    protected override bool CanGetRewards() => module.CanGetRewards(Points);
    protected override bool IsCollected() => module.IsCollected(Points);

    protected override void Refresh()
    {
        base.Refresh();
        poi.Mark = CanGetRewards() ? "!" : null;
    }

    protected override void TryGetRewards()
    {
        // A refused claim is only logged; the player is told nothing here.
        if (module.TryGetRewards(Points)) SetupBase();
        else Loop.Log.Warn("failed to get rewards");
    }
}

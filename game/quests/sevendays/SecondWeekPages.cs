/*
 * Joins the second week's three windows by one row of tabs. Each tab names the window it belongs
 * to, its icon and its title key, and takes its attention mark from the module behind that page.
 */
namespace UI.Quests;

/// <summary>The second week has three pages: its tasks, a calendar, and the calendar that is bought.</summary>
sealed class SecondWeekPages(SevenDaysEventQuestModule module) : ICalendarHost
{
    public TimeSpan TimeLeft => module.GetTimeUntilEventEnded();

    /// <summary>
    /// Static, so a page can build the row without a host; MakeTabs offers the same row through
    /// ICalendarHost.
    /// </summary>
    public static TabRow Tabs() => new(new SevenDaysTab(), new DailyRewardsTab(), new ThreeDaysOfferTab());

    public Element MakeTabs() => Tabs();
}

public sealed class SevenDaysTab() : WindowTab<SevenDaysEventQuestWindowForOldies>("hub_notes", "tab_week_tasks")
{
    [Inject] readonly SevenDaysEventQuestModule module = null!;

    protected override bool ShouldShowPoi => module.ShouldShowPoi;
}

public sealed class DailyRewardsTab() : WindowTab<DailyRewardsWindowForOldies>("calendar", "tab_week_gifts")
{
    [Inject] readonly DailyRewardsModule module = null!;

    protected override bool ShouldShowPoi => module.ShouldShowPoi;
}

public sealed class ThreeDaysOfferTab() : WindowTab<ThreeDaysOfferWindowForOldies>("shop_crate", "tab_week_offer")
{
    [Inject] readonly ThreeDaysOfferModule module = null!;

    protected override bool ShouldShowPoi => module.ShouldShowPoi;
}

/*
 * Lays out the missions window: tickets and countdown on top, then the bar of chests, the cards,
 * and the row for drawing new missions. The cards and the cleared poster are both built here, and
 * Refresh shows one or the other.
 */
namespace UI.Modes;

partial class MissionHUBWindow
{
    readonly AmountChip tickets, refreshes, passed;
    readonly TooltipButton ticketsTooltip;
    readonly CountdownView timer;
    readonly MilestoneBar progressBar;
    readonly Rows<DisplayedMission, DailyMission> dailyMissions;
    readonly Element clearedState, refreshRow;
    /// <summary>
    /// Shares its place with vipRefresh: Refresh activates exactly one of the two.
    /// </summary>
    readonly AdvertisementContainer refreshAd;
    readonly ClubButton vipRefresh;

    /// <summary>
    /// The rows get a setup for their cards here, so a tap on a card goes to Select, which also
    /// folds the others.
    /// </summary>
    public MissionHUBWindow() => Frame("missions_title", width: 1020).With(
        Row(gap: 20).Wide(Full).With(
            ticketsTooltip = new TooltipButton().With(tickets = new AmountChip("parcel_token")),
            timer = new CountdownView("resets_in"),
            Space(),
            new InfoButton(InfoKeys.Missions)),
        Well().Wide(Full).Pad(new(16, 16, 24, 8)).Row(gap: 16).With(passed = new AmountChip("check"), progressBar = new MilestoneBar(120)),
        dailyMissions = new Rows<DisplayedMission, DailyMission>(card => card.Clicked = () => Select(card)).Wide(Full).Column(gap: 16),
        clearedState = new ModePoster("mode_parcels", "missions_cleared", 0x1F8A6A, 0x7ACB5A, height: 460),
        refreshRow = Row(gap: 24).With(
            refreshes = new AmountChip("reroll"),
            refreshAd = new AdvertisementContainer("missions_refresh") { ShouldUseCounterView = false }.Wide(560),
            vipRefresh = new ClubButton("missions_more").Wide(560)));
}

/*
 * Keeps the missions window in step with MissionsModule. Awake wires the parts and subscribes to
 * the day's reset, club and resource events, which all end in RefreshSoon; Refresh then reads
 * everything anew from the module. It updates the bar first and the cards only while missions are
 * left to play. Which card is open lives in the cards themselves, and the window remembers only
 * the last missions and points it showed.
 */
namespace UI.Modes;

/// <summary>
/// The day's missions: four cards of which one is open, the bar of chests, and the button that draws new missions for an advertisement.
/// </summary>
public sealed partial class MissionHUBWindow : PanelWindow
{
    const float CounterScale = 1.2f, CounterScaleDuration = 0.8f, CounterAnimationDuration = 0.3f;

    [Inject] readonly MissionsModule missions = null!;
    [Inject] readonly MissionMode mode = null!;
    [Inject] readonly MissionsConfig config = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly ResettableModule resets = null!;

    readonly List<MissionRewardPoint> points = [];
    /// <summary>
    /// The missions of the last drawing that was put on the cards, kept to tell a new drawing from
    /// a mere refresh.
    /// </summary>
    List<DisplayedMission> shown = [];
    int previousPoints;

    public IReadOnlyList<DailyMission> Cards => dailyMissions.Cells;

    protected override void Awake()
    {
        timer.TimeLeft = resets.GetTimeUntilDayReset;
        tickets.Sign.Art = config.StartPrice.Res.Icon;
        ticketsTooltip.TooltipDataList = config.StartPrice.Res;
        passed.Text.Value = "0";
        refreshAd.Setup("dailyMissions", _ =>
        {
            // The refresh is used up even if the window was closed during the advertisement. It
            // only empties the display; the next Refresh draws the new missions through
            // UpdateMissionsView.
            missions.RefreshMissions();
            if (Alive) RefreshSoon();
        });
        // Chests stand at even distances, whatever their required counts: of five, the first is at
        // 0.2 and the last at 1, the bar's end.
        foreach (var (index, entry) in config.ProgressRewardsWithIcon.Index())
            points.Add(progressBar.Put(new MissionRewardPoint(entry), (index + 1f) / config.ProgressRewardsWithIcon.Count));
        progressBar.FillTo(0);
        Listen<DayResetEvent>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    /// <summary>
    /// When all is cleared the cards are inactive, so the key does nothing.
    /// </summary>
    protected override void HandleEnterKey() => Cards.FirstOrDefault(card => card.IsSelected && card.ActiveInTree)?.StartButton.Click();

    protected override void Refresh()
    {
        might.TrySaveLaggingMight(EpisodeType.Mission);
        // A player who has only the club's stage left, and no ticket for it, has done all of his.
        bool cleared = missions.WasMissionLimitReached
            || missions.IsUnlockedByMonthlyCardStage && missions.GetMissionTicketRemainCount() == 0;
        tickets.Text.Value = $"{missions.GetMissionTicketRemainCount()}/{missions.GetMissionTicketsCountPerDay()}";
        refreshes.Text.Value = $"{missions.GetRefreshCountRemains()}/{missions.GetRefreshMaxCountPerDay()}";
        refreshRow.Active = dailyMissions.Active = !cleared;
        clearedState.Active = cleared;
        // The club's button replaces the advertisement only when no refresh is left and some club
        // bonus to refreshes is not active. Otherwise the advertisement stays, disabled once the
        // refreshes run out.
        vipRefresh.Active = !missions.CanUseRefresh && missions.HasDisabledRefreshMaxCountPerDayInMonthlyCards;
        refreshAd.SetActive(!vipRefresh.Active);
        refreshAd.SetInteractable(missions.CanUseRefresh);

        UpdateProgressBar();
        if (!cleared) UpdateMissionsView();
    }

    void UpdateProgressBar()
    {
        passed.Text.DOCounterWithScale(
            previousPoints, missions.GetCurrentStage(), CounterScale, CounterScaleDuration, CounterAnimationDuration);
        // Set after the animation has taken the old value, so the next one counts up from here;
        // the first counts from 0.
        previousPoints = missions.GetCurrentStage();
        progressBar.FillTo(missions.GetProgress());
        foreach (var point in points) point.RefreshSoon();
    }

    void UpdateMissionsView()
    {
        // Must come before the missions are read, as it fills a display that a refresh or a passed
        // mission has emptied.
        mode.UpdateDisplay();
        var currentMissions = missions.GetMissionsForDisplay();
        dailyMissions.Show(currentMissions);
        // The list is built anew on each call, but its records compare by value. Equal content
        // leaves open the card that the player chose; a new drawing opens the first, which has the
        // lowest grade.
        if (currentMissions.SequenceEqual(shown)) return;
        shown = currentMissions;
        foreach (var card in Cards) card.UpdateStateInstantly(selected: card == Cards[0]);
        this.PopInTurn(Cards);
    }

    void Select(DailyMission chosen)
    {
        foreach (var card in Cards) card.UpdateState(selected: card == chosen);
    }
}

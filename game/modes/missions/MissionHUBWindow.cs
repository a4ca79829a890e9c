using Data.Episodes;
using Data.GameResources;
using Data.Missions;
using Meta.GameResources;
using Meta.Might;
using Meta.Missions;
using Meta.MonthlyCardSystem;
using Meta.RewardSave;
using Modes;

namespace UI.Modes;

/// <summary>The day's missions: four cards of which one is open, the bar of chests, and the replacement for an advertisement.</summary>
public sealed partial class MissionHUBWindow : PanelWindow
{
    [Inject] readonly MissionsModule missions = null!;
    [Inject] readonly MissionMode mode = null!;
    [Inject] readonly MissionsConfig config = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly ResettableModule resets = null!;

    readonly List<MissionRewardPoint> points = [];
    List<DisplayedMission> shown = [];

    public IReadOnlyList<DailyMission> Cards => dailyMissions.Cells;

    protected override void Awake()
    {
        timer.TimeLeft = resets.GetTimeUntilDayReset;
        tickets.Sign.Art = config.StartPrice.Res.Icon;
        refreshAd.Setup("dailyMissions", _ =>
        {
            missions.RefreshMissions();
            if (Alive) RefreshSoon();
        });
        foreach (var (index, entry) in config.ProgressRewardsWithIcon.Index())
            points.Add(progressBar.Put(new MissionRewardPoint(entry), (index + 1f) / config.ProgressRewardsWithIcon.Count));
        progressBar.FillTo(0);
        Listen<DayResetEvent>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void HandleEnterKey() => Cards.FirstOrDefault(card => card.IsSelected && card.ActiveInTree)?.StartButton.Click();

    protected override void Refresh()
    {
        might.TrySaveLaggingMight(EpisodeType.Mission);
        bool cleared = missions.WasMissionLimitReached;
        tickets.Text.Value = $"{missions.GetMissionTicketRemainCount()}/{missions.GetMissionTicketsCountPerDay()}";
        refreshes.Text.Value = $"{missions.GetRefreshCountRemains()}/{missions.GetRefreshMaxCountPerDay()}";
        refreshRow.Active = dailyMissions.Active = !cleared;
        clearedState.Active = cleared;
        vipRefresh.Active = !missions.CanUseRefresh && missions.HasDisabledRefreshMaxCountPerDayInMonthlyCards;
        refreshAd.SetActive(!vipRefresh.Active);
        refreshAd.SetInteractable(missions.CanUseRefresh);

        progressBar.FillTo(missions.GetProgress());
        foreach (var point in points) point.RefreshSoon();
        if (!cleared) UpdateMissionsView();
    }

    void UpdateMissionsView()
    {
        mode.UpdateDisplay();
        var now = missions.GetMissionsForDisplay();
        dailyMissions.Show(now);
        if (now.SequenceEqual(shown)) return;
        shown = now;
        foreach (var card in Cards) card.UpdateStateInstantly(selected: card == Cards[0]);
        this.PopInTurn(Cards);
    }

    void Select(DailyMission chosen)
    {
        foreach (var card in Cards) card.UpdateState(selected: card == chosen);
    }
}

/// <summary>A chest on the missions' bar.</summary>
public sealed class MissionRewardPoint : RewardPoint
{
    [Inject] readonly MissionsModule missions = null!;

    readonly ProgressReward milestone;
    readonly Picture clubMark;

    public MissionRewardPoint(ProgressRewardWithIcon entry)
    {
        (milestone, ChestArt) = (entry.progressReward, entry.icon);
        PointsText.Value = $"{milestone.requiredCount}";
        this.With(clubMark = Icon("hub_club", 52).At(TopLeft, -14, -10));
    }

    protected override void Refresh()
    {
        base.Refresh();
        clubMark.Active = missions.IsMonthlyCardPoint(milestone.requiredCount);
    }

    protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards() =>
        milestone.reward is { } reward
            ? (null, [reward], missions.ProgressRewardSource, null)
            : ([milestone.rewardSetting!], [], missions.ProgressRewardSource, missions.Config);

    protected override bool CanGetRewards() => missions.CanGetRewards(milestone.requiredCount);
    protected override bool IsCollected() => missions.IsCollected(milestone.requiredCount);

    protected override void TryGetRewards()
    {
        if (missions.TryClaimProgressReward(milestone.requiredCount)) SetupBase();
    }
}

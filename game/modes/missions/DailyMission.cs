namespace UI.Modes;

/// <summary>The card of one mission. The chosen one unfolds, and shows the ways to start it.</summary>
public sealed partial class DailyMission : Button, IShows<DisplayedMission>
{
    const float ResizeDuration = 0.18f;

    [Inject] readonly MissionsModule missions = null!;
    [Inject] readonly MissionMode mode = null!;
    [Inject] readonly MissionsConfig config = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    Tween? resizing;

    public DisplayedMission Mission { get; private set; } = null!;
    public bool IsSelected { get; private set; }

    public void Show(DisplayedMission mission)
    {
        Mission = mission;
        ShowGrade(mission.Grade);
        icon.Art = mission.Mission.Icon;
        nameText.Say(mission.Mission.TitleLocalizationKey);
        descText.Say(mission.Mission.DescLocalizationKey);
        time.Active = mission.Settings.FinishByTimerData != null;
        time.Text.Value = $"{mission.Settings.FinishByTimerData?.LevelDurationSec}";
        rewards.Show(missions.GetPreview(mission));
        price.Show(config.StartPrice);
        ShowMight(mission.Settings.LeastMight);
        ShowButtons();
    }

    public void UpdateStateInstantly(bool selected)
    {
        resizing?.Stop();
        IsSelected = selected;
        details.Active = selected;
        details.Alpha = 1;
        details.Touchable = true;
        prizes.Touchable = selected;            // a folded card opens wherever it is tapped
        Height = selected ? SelectedHeight : DefaultHeight;
    }

    public void UpdateState(bool selected)
    {
        if (selected == IsSelected) return;
        float from = Height;
        UpdateStateInstantly(selected);
        float to = Height;
        Height = from;
        details.Alpha = 0;
        details.Touchable = false;              // the buttons appear under the finger: its second tap must not press one
        resizing = this.Sequence()
            .Append(this.Animate(ResizeDuration, t => Height = float.Lerp(from, to, t), Ease.OutCubic))
            .Append(details.FadeTo(1, 0.1f))
            .Wait(0.15f).Call(() => details.Touchable = true);
    }

    protected override void Awake()
    {
        base.Awake();
        StartButton.Clicked = () => mode.TryStart(Mission);
        adStart.Setup("dailyMission", _ => mode.TryStart(Mission, paidByAd: true));
        sweep.ForMembers = () =>
        {
            if (!mode.TrySweep(Mission)) windows.ShowHint("missions_no_ticket");
        };
    }

    /// <summary>If the player has less might than the mission needs, shows that in place of the grade's name.</summary>
    void ShowMight(int needed)
    {
        power.Active = might.GetCurrentMight().defaultMight < needed;
        powerText.Value = $"{needed}";
        gradeText.Active = !power.Active;
    }

    /// <summary>Without a ticket, a member of the club may start for an advertisement, and everybody else is told of the club.</summary>
    void ShowButtons()
    {
        bool hasPrice = resources.Has(config.StartPrice);
        bool byAd = club.IsCardActive && missions.GetMissionTicketRemainCount() == 0 && !missions.IsUnlockedByMonthlyCardStage;
        adStart.SetActive(byAd);
        sweep.Active = !byAd && Mission.Grade.IsLess(Grade.Epic);
        vipStart.Active = !hasPrice && !club.IsCardActive;
        StartButton.Active = !byAd && !vipStart.Active;
        StartButton.Interactable = hasPrice;
    }
}

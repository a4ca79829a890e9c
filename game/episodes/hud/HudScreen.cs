namespace UI.Battles;

/// <summary>The screen of a battle: experience, stage track, loot, the stick and the weapons' buttons. It opens the chest of a cleared stage.</summary>
public sealed partial class HudScreen : Window
{
    const float DelayAfterNotificationsWindow = 1;
    /// <summary>A beaten boss takes this long to burst and rain glitter, and no chest may cover that.</summary>
    const float BossFall = 2.8f;
    const float BossBarHeight = 124;
    const string NoProgress = "--";

    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ExperienceController experience = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;

    readonly PunchAnimation resPunch = new();
    GameResourceBase resourceToCount = null!;

    protected override Layer Layer => Layer.Hud;

    ILevelScenario Scenario => level.LevelScenario;

    protected override void Awake()
    {
        resourceToCount = (level.Data as IMainResourcesOverrider)?.OverrideMainResource ?? currencies.softCurrency;
        resIcon.Art = resourceToCount.Icon;
        resIcon.Add(resPunch);
        run.OnCollectedResourcesChanged += OnCollected;
        settingsButton.Clicked = HandleBackButton;

        levelRewardProgressBar.Active = Scenario.UpdateProgressBar;
        SetupMaxProgress();
        bulletTimer.TryInit(Scenario);
        progressContainer.Active = Scenario.ShowProgressContainer;
        Scenario.OnProgressChanged += OnProgressChanged;
        if (progress.WholeRunSet is { } set) set.OnLocalFinished += TryClaimRewards;
        else Scenario.OnFinished += TryClaimRewards;
    }

    protected override void OnShow() => UpdateProgress();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        run.OnCollectedResourcesChanged -= OnCollected;     // the run outlives the scene
    }

    protected override void HandleBackButton()
    {
        if (player.IsAlive) windows.Show<InGamePauseWindow>();
    }

    protected override void Refresh() => resourcesCount.Value = run.GetCollectedResourceCount(resourceToCount).Prettify();

    protected override void Update(float dt)
    {
        expBar.SetProgress(experience.NormalizedProgressToNextLevel, experience.CurrentLevel);
        var mover = player.Mover;
        moveBar.Active = !mover.IsMoveBarLocked;
        if (moveBar.Active) moveBar.SetFillAmount(mover.MoveBarValue, mover.MoveBarMaxReached);
    }

    /// <summary>Brings the stage track back after a boss, where there is one to bring back.</summary>
    public bool TryShowProgressBar()
    {
        if (Scenario is BossLevelScenario && run.Entry.finishScenarioData != null || !run.Mode.ShowsTrackAfterBoss) return false;
        MakeRoomForBoss(false);
        UpdateProgress();
        return true;
    }

    public void HideProgressBar() => MakeRoomForBoss(true);

    /// <summary>The track goes; the countdown or the score steps down, below the boss's bar.</summary>
    void MakeRoomForBoss(bool room)
    {
        levelRewardProgressBar.Alpha = room ? 0 : 1;
        progressChip.At(Right, 24, room ? -BossBarHeight : 0);
    }

    void OnCollected(GameResourceBase resource)
    {
        if (resource != resourceToCount) return;
        RefreshSoon();
        resPunch.Play();
    }

    void OnProgressChanged()
    {
        progress.TryUpdateMaxProgress();
        UpdateProgress();
    }

    void UpdateProgress()
    {
        var (passed, count, within) = progress.GetLevelData();
        if (progress.WholeRunSet != null) levelRewardProgressBar.SetupProgressForSetScenario(passed, count);
        else levelRewardProgressBar.Setup(passed, count, within);
        if (bulletTimer.Active) bulletTimer.UpdateTimerText(Scenario.ProgressData.Text);
        progressCompletedText.Value = Scenario.ProgressData.Text;
        progressChip.Active = !bulletTimer.Active && progressCompletedText.Value != NoProgress;
    }

    void SetupMaxProgress()
    {
        var (passed, count, _) = progress.GetLevelData();
        if (progress.WholeRunSet != null) levelRewardProgressBar.SetupMaxProgressForSetScenario(count, progress.GetMaxProgress(), passed);
        else levelRewardProgressBar.SetupMaxProgress(count, progress.GetMaxProgress(), passed, showStageNumber: run.levelsOrderConfig == null);
    }

    async void TryClaimRewards()
    {
        int index = progress.GetCurrentStageIndex();
        if (!Scenario.UpdateProgressBar || index < 0) return;
        OnProgressChanged();
        if (progress.CanClaimRewards(index))
        {
            progress.IsChestComing = true;
            await WaitGame(Scenario is BossLevelScenario ? BossFall : DelayAfterNotificationsWindow);
            progress.IsChestComing = false;
            await windows.Show<StageCompleteWindow>(w => w.SetParameters(index)).DisplayTask;
        }
        else await NextFrame();     // a set moves on to its next entry first
        SetupMaxProgress();
    }
}

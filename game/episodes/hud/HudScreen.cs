namespace UI.Battles;

/// <summary>
/// The screen of a battle: experience, stage track, loot, the stick and the weapons' buttons. It opens the chest of a cleared stage.
/// </summary>
public sealed partial class HudScreen : Window
{
    const float DelayAfterNotificationsWindow = 1;
    /// <summary>A beaten boss takes this long to burst and rain glitter, and no chest may cover that.</summary>
    const float BossDeathDuration = 2.8f;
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

    public bool HasCountdownRing => bulletTimer.Active;

    /// <summary>
    /// Where the weapons' buttons begin, counted from the middle of the screen: an arrow beyond would be hidden. 0 without any.
    /// </summary>
    public Vector2 WeaponsCorner
    {
        get
        {
            var highest = UltimateWeaponButton.IsShown ? UltimateWeaponButton : SpecialWeaponButton;
            if (!highest.IsShown) return default;
            var at = highest.CanvasPosition - Canvas.Whole / 2;
            var reach = highest.Size / 2 + new Vector2(PromptsContainer.IndicatorBounds.Right);
            return new(at.X - MathF.CopySign(reach.X, at.X), at.Y + reach.Y);
        }
    }

    protected override void Awake()
    {
        resourceToCount = (level.Data as IMainResourcesOverrider)?.OverrideMainResource ?? currencies.softCurrency;
        resIcon.Art = resourceToCount.Icon;
        resIcon.Add(resPunch);
        Listen<GameResourceCountChanged>(OnCollected);
        settingsButton.Clicked = HandleBackButton;

        // The track of a single stage without a chest would be empty.
        levelRewardProgressBar.Active = progress.ShowsTrack && progress.Track is { Count: > 1 } or { HasChests: true };
        levelRewardProgressBar.ShowMarks(progress.Track);
        bulletTimer.TryInit(Scenario);
        progressContainer.Active = Scenario.ShowProgressContainer;
        Scenario.OnProgressChanged += OnProgressChanged;
        progress.OnStageCleared(TryClaimRewards);
    }

    protected override void OnShow() => UpdateProgress();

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
        if (!progress.ShowsTrackAfterBoss) return false;
        MakeRoomForBoss(false);
        UpdateProgress();
        return true;
    }

    public void HideProgressBar() => MakeRoomForBoss(true);

    /// <summary>Hides the track, and moves the countdown or the score down, below the boss's bar.</summary>
    void MakeRoomForBoss(bool room)
    {
        levelRewardProgressBar.Alpha = room ? 0 : 1;
        progressChip.At(Right, 24, room ? -BossBarHeight : 0);
    }

    void OnCollected(GameResourceCountChanged change)
    {
        if (change.Diff <= 0 || change.Resource != resourceToCount) return;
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
        levelRewardProgressBar.ShowProgress(progress.Track);
        if (bulletTimer.Active) bulletTimer.UpdateTimerText(Scenario.ProgressData.Text);
        progressCompletedText.Value = Scenario.ProgressData.Text;
        progressChip.Active = !bulletTimer.Active && progressCompletedText.Value != NoProgress;
    }

    async void TryClaimRewards()
    {
        int index = progress.GetCurrentStageIndex();
        if (!progress.ShowsTrack || index < 0) return;
        OnProgressChanged();
        if (progress.CanClaimRewards(index))
        {
            progress.IsChestComing = true;
            await WaitGame(Scenario is BossLevelScenario ? BossDeathDuration : DelayAfterNotificationsWindow);
            await windows.Show<StageCompleteWindow>(w => w.SetParameters(index)).DisplayTask;
            progress.IsChestComing = false;
        }
        else await NextFrame();     // a set moves on to its next entry first
        levelRewardProgressBar.ShowMarks(progress.Track);
    }
}

/*
 * Lets the player pick a difficulty for one boss and start the fight, with the score rewards shown
 * on a bar. SetParameters must supply the boss before the window is shown, since OnShow and
 * Refresh read it unchecked. The arrows change only the local difficulty, which reaches the mode
 * when start is clicked.
 */
namespace UI.BossRush;

/// <summary>One boss: the agenda, the rewards along the record, and the choice of the difficulty.</summary>
public sealed partial class BossRushWindow : PanelWindow
{
    [Inject] readonly BossRushModule module = null!;
    [Inject] readonly BossRushMode mode = null!;

    readonly List<BossRushRewardPoint> points = [];
    BossConfig boss = null!;
    int difficulty = 1;

    public void SetParameters(BossConfig bossConfig) => boss = bossConfig;

    protected override void Awake()
    {
        RefreshEvery = 1;
        start.Clicked = () => mode.TryStart(boss, difficulty);
        less.Clicked = () => SetupDifficulty(-1);
        more.Clicked = () => SetupDifficulty(1);
        restTimer.TimeLeft = () => module.TimeToNext;
        Listen<WasBossRushUpdated>(_ => Close());
    }

    protected override void OnShow()
    {
        // A change of 0 just clamps the difficulty to this boss's range, so that the next line
        // saves a valid one.
        SetupDifficulty(0);
        module.SaveBossRushSettings(boss, difficulty);
        banner.Show(boss, module.GetRecord(boss), isLocked: false);
        properties.Show(boss.BossRushProperties);
        UpdateProgressBar();
    }

    protected override void HandleEnterKey()
    {
        if (start.Active) start.Click();
    }

    protected override void Refresh()
    {
        start.Active = difficultyRow.Active = !module.IsResting;
        restTimer.Active = module.IsResting && module.TimeToNext > TimeSpan.Zero;
        less.Interactable = difficulty > 1;
        more.Interactable = difficulty < boss.DifficultySettings.Count;
        difficultyText.Value = $"{difficulty * 100}%";
        bestScore.Say("boss_rush_up_to", boss.Score(percent: 100, difficulty));
    }

    void SetupDifficulty(int change)
    {
        // Needs at least one difficulty setting: Math.Clamp throws if the maximum is below 1.
        difficulty = Math.Clamp(difficulty + change, 1, boss.DifficultySettings.Count);
        RefreshSoon();
    }

    void UpdateProgressBar()
    {
        foreach (var old in points) old.Destroy();
        points.Clear();
        int last = module.GetProgressRewardsCount() - 1;
        // Chests are spaced evenly by index, not by score: of five, the second stands at 1/4 =
        // 0.25. A lone chest goes to the end, which avoids 0/0.
        foreach (var (index, score) in module.RequiredPoints.Index())
            points.Add(bar.Put(new BossRushRewardPoint(score, module), last == 0 ? 1 : (float)index / last));
        bar.FillTo(0);
        bar.FillTo(module.GetProgress());
    }
}

namespace Levels;

/// <summary>
/// A battle that is won with its last boss, whoever else is left. Its progress is the damage done to all bosses together.
/// </summary>
public sealed class BossLevelScenario : BattleLevelScenario
{
    [Inject] readonly UiWindowsManager ui = null!;

    /// <summary>The health that each boss has left. A single running sum might not end at exactly 0, and the bar would stay.</summary>
    readonly List<double> left = [];

    BossHealth bossHealth = null!;
    double maxHealth;

    double CurrentHealth => left.Sum();

    public override bool ShouldActivateSpecialPointsWhenTimeOut => true;
    public override bool UpdateProgressBar => battleRunData.Entry.finishScenarioData == null;
    public override float Progress => maxHealth > 0 ? (float)Math.Clamp(1 - CurrentHealth / maxHealth, 0, 1) : 0;

    public override bool ShowProgressContainer =>
        battleRunData.Entry.finishScenarioData != null
        || !IsTutorial && (battleRunData.starsCount == 0 || battleRunData.Mode.ShowsTrack(battleRunData));

    protected override void Begin(BaseLevelData data)
    {
        var level = (BossLevelData)data;
        bossHealth = ui.Show<BossHealth>();
        Life.Listen<BossSpawnedEvent>(AddBoss);
        Life.Listen<EnemyKilledEvent>(Handle);
        Life.Listen<WasCurrentScoreUpdated>(e => ShowProgress($"{e.Score}"));
        BeginWaves(level, level.BossOverrideAI);
    }

    protected override void ShowFinalProgress()
    {
        if (TimerRule is { WhenTimerOutShould: TimeOutCondition.Lose }) base.ShowFinalProgress();
    }

    async void AddBoss(BossSpawnedEvent spawned)
    {
        var health = spawned.Boss.Health!;
        await Life.NextFrame();         // by then the boss's boosters have changed its health
        int number = left.Count;
        left.Add(health.CurrentValue);
        maxHealth += health.MaxValue;
        var (shields, maxShields) = Shields();
        bossHealth = ui.Show<BossHealth>(rewriteIfAlreadyShown: false);       // it may have closed after earlier bosses
        bossHealth.AddBoss(spawned.Boss, CurrentHealth, maxHealth, shields, maxShields);
        health.OnValueChanged += (now, _, _) => OnBossHealthChanged(Math.Max(now, 0));
        health.OnDied += () => OnBossHealthChanged(0);
        health.OnShieldsChanged += (_, _, _, _) => OnBossShieldsChanged();
        health.OnShieldsRemoved += OnBossShieldsChanged;

        void OnBossHealthChanged(double now)
        {
            left[number] = now;
            if (Life.Alive) bossHealth.OnHealthChanged(CurrentHealth, maxHealth);
        }
    }

    void OnBossShieldsChanged()
    {
        var (shields, maxShields) = Shields();
        if (Life.Alive) bossHealth.OnShieldsChanged(shields, maxShields);
    }

    (double Current, double Max) Shields() =>
        (enemies.GetAvailableBosses.Sum(boss => boss.Health!.ShieldsValue),
            enemies.GetAvailableBosses.Sum(boss => boss.Health!.ShieldsMaxValue));

    async void Handle(EnemyKilledEvent killed)
    {
        if (killed.EnemyUnit.Tag != EnemyTag.Boss) return;
        await Life.NextFrame();
        // GetAvailableBosses does not have a boss that is still appearing, so this looks among all enemies.
        if (!enemies.GetAvailableEnemies.Any(enemy => enemy.Template.Tag == EnemyTag.Boss && !enemy.IsBeaten)) ForceFinish();
    }
}

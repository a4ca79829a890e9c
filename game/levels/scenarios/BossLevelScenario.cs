namespace Levels;

/// <summary>
/// A battle that is won with its last boss, whoever else is left. Its progress is the damage done to all bosses together.
/// </summary>
public sealed class BossLevelScenario : BattleLevelScenario
{
    [Inject] readonly UiWindowsManager ui = null!;

    /// <summary>The health that each boss has left. A single running sum might not end at exactly 0, and the bar would stay.</summary>
    readonly List<double> healthLeft = [];

    BossHealth bossHealth = null!;
    double maxHealth;

    double CurrentHealth => healthLeft.Sum();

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
        Owner.Listen<BossSpawnedEvent>(AddBoss);
        Owner.Listen<EnemyKilledEvent>(Handle);
        Owner.Listen<WasCurrentScoreUpdated>(e => ShowProgress($"{e.Score}"));
        BeginWaves(level, level.BossOverrideAI);
    }

    protected override void ShowFinalProgress()
    {
        if (TimerRule is { WhenTimerOutShould: TimeOutCondition.Lose }) base.ShowFinalProgress();
    }

    async void AddBoss(BossSpawnedEvent spawned)
    {
        var health = spawned.Boss.Health!;
        await Owner.NextFrame();         // by then the boss's boosters have changed its health
        int number = healthLeft.Count;
        healthLeft.Add(health.CurrentValue);
        maxHealth += health.MaxValue;
        var (shields, maxShields) = Shields();
        bossHealth = ui.Show<BossHealth>(rewriteIfAlreadyShown: false);       // it may have closed after earlier bosses
        bossHealth.AddBoss(spawned.Boss, CurrentHealth, maxHealth, shields, maxShields);
        health.OnValueChanged += (current, _, _) => OnBossHealthChanged(Math.Max(current, 0));
        health.OnDied += () => OnBossHealthChanged(0);
        health.OnShieldsChanged += (_, _, _, _) => OnBossShieldsChanged();
        health.OnShieldsRemoved += OnBossShieldsChanged;

        void OnBossHealthChanged(double current)
        {
            healthLeft[number] = current;
            if (Owner.Alive) bossHealth.OnHealthChanged(CurrentHealth, maxHealth);
        }
    }

    void OnBossShieldsChanged()
    {
        var (shields, maxShields) = Shields();
        if (Owner.Alive) bossHealth.OnShieldsChanged(shields, maxShields);
    }

    (double Current, double Max) Shields() =>
        (enemies.GetAvailableBosses.Sum(boss => boss.Health!.ShieldsValue),
            enemies.GetAvailableBosses.Sum(boss => boss.Health!.ShieldsMaxValue));

    async void Handle(EnemyKilledEvent killed)
    {
        if (killed.EnemyUnit.Tag != EnemyTag.Boss) return;
        await Owner.NextFrame();
        // GetAvailableBosses does not have a boss that is still appearing, so this looks among all enemies.
        if (!enemies.GetAvailableEnemies.Any(enemy => enemy.Template.Tag == EnemyTag.Boss && !enemy.IsBeaten)) ForceFinish();
    }
}

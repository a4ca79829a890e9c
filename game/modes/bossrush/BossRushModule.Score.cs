namespace Meta.BossShop;

/// <summary>How a fight went. The record includes it.</summary>
public readonly record struct BossScore(int DamagePct, int Difficulty, int Record, int Score);

// The score of the fight that is on: the share of all its bosses' health that is gone.
partial class BossRushModule
{
    CoreStatistic? statistic;

    /// <summary>Chooses the boss, and begins to count afresh.</summary>
    public void SaveBossRushSettings(BossConfig boss, int difficulty)
    {
        statistic = new(boss, difficulty);
        CurrentBossConfig = boss;
    }

    public void ClearCoreStatistic() => statistic = null;

    public int GetCurrentScore() => statistic?.Score ?? 0;

    public BossScore GetScoreStatisticWithSaveRecord()
    {
        if (statistic is not { Boss: var boss, Score: var score }) return default;
        if (score > GetRecord(boss))
        {
            State.bossDataList.TryAdd(boss.Id, new());
            State.bossDataList[boss.Id].recordPoints = score;
            State.SetChanged();
        }
        return new(statistic.Percent, statistic.Difficulty, GetRecord(boss), score);
    }

    async void Handle(BossSpawnedEvent spawned)
    {
        if (statistic is not { } fight || spawned.Boss.Scope.Get<BattleRunData>().Entry.bossId != fight.Boss.Id) return;
        var health = spawned.Boss.Health!;
        await account.NextFrame();          // by then the boss's boosters have changed its health
        int number = fight.HealthLeft.Count;
        fight.HealthLeft.Add(0);
        fight.MaxHealth += health.MaxValue;
        SetHealthLeft(health.CurrentValue);
        health.OnValueChanged += (current, _, _) => SetHealthLeft(Math.Max(current, 0));
        health.OnDied += () => SetHealthLeft(0);

        void SetHealthLeft(double current)
        {
            int before = fight.Score;
            fight.HealthLeft[number] = current;
            if (fight.Score != before) account.Publish(new WasCurrentScoreUpdated(fight.Score));
        }
    }

    sealed record CoreStatistic(BossConfig Boss, int Difficulty)
    {
        /// <summary>The health that each of its bosses has left.</summary>
        public List<double> HealthLeft { get; } = [];
        public double MaxHealth { get; set; }
        public int Percent => MaxHealth > 0 ? Math.Clamp((int)Math.Ceiling((1 - HealthLeft.Sum() / MaxHealth) * 100), 0, 100) : 0;
        public int Score => Boss.Score(Percent, Difficulty);
    }
}

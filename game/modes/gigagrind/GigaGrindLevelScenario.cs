namespace Modes;

/// <summary>A battle whose enemies carry the run's special drops, and which may get one surprise guest.</summary>
public sealed class GigaGrindLevelScenario : BattleLevelScenario
{
    [Inject] readonly GigaGrindConfig config = null!;
    [Inject] readonly GigaGrindRewardsByGrade rewardsByGrade = null!;
    [Inject] readonly GigaGrindTemporaryBoostersModule temporaryBoosters = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly SpawnPointManager points = null!;
    [Inject] readonly EnemyFactory factory = null!;
    [Inject] readonly Random random = null!;

    bool randomChecks;

    GigaGrindPlan Plan => GigaGrindMode.Plan(battleRunData);
    GigaGrindBattleRunData Grind => GigaGrindMode.Grind(battleRunData);

    protected override void Begin(BaseLevelData data)
    {
        if (GigaGrindMode.CurrentStage(battleRunData) > 0)
            foreach (var effect in temporaryBoosters.GetExpiredEffects()) playerFinder.P.EffectsHolder.Remove(effect);
        base.Begin(data);
    }

    protected override void SetupUnitSpawner(FSMDataObject? bossOverrideAI)
    {
        base.SetupUnitSpawner(bossOverrideAI);
        Spawner.OnEnemySpawned += OnEnemySpawn;
    }

    protected override EnemyBoosterRule CreateBoosterRule(BattleLevelData data) =>
        new(battleRunData, quickBuffs, Plan.LevelingData.OverrideStageBoosters, []);

    /// <summary>What chance gave to nobody falls at the hero's feet in the end: the window has promised it.</summary>
    protected override void OnGoalReached()
    {
        base.OnGoalReached();
        if (!Level.IsLastScenario) return;
        while (Pending().TryDequeue(out var reward)) Level.Publish(new ResourceDropEvent(reward.Drop, playerFinder.P.Position));
    }

    /// <summary>The run's special drops are drawn when they are first needed: by then the hero has her boosters.</summary>
    Queue<GigaGrindRewardsByGrade.Pair> Pending()
    {
        var grind = Grind;
        if (grind.Rewards != null) return grind.Rewards;
        grind.Rewards = [];
        var extra = locks.IsUnlocked(config.PassRewardsLock) ? Plan.LevelingData.PassRewards : [];
        foreach (var monster in Plan.LevelingData.Rewards.Concat(extra))
        {
            var (fewest, most) = monster.CountFor(playerFinder.P.EffectsHolder);
            for (int left = random.Next(fewest, most + 1); left > 0; left--) grind.Rewards.Enqueue(rewardsByGrade[monster.Grade]);
        }
        grind.StagesRewardsCount = grind.Rewards.Count / Math.Max(1, Plan.TotalStages) + 1;
        return grind.Rewards;
    }

    void OnEnemySpawn(Enemy enemy)
    {
        if (Pending() is { Count: > 0 } rewards && random.Happens(Grind.StagesRewardsCount / (float)WavesTotalStrength))
        {
            var reward = rewards.Dequeue();
            enemy.OverrideDropData(reward.Drop, reward.Vfx);
        }
        if (randomChecks) return;
        randomChecks = true;
        var leveling = Plan.LevelingData;
        if (!random.Happens(leveling.RandomEnemyProbability)
            || leveling.RandomEnemies?.Enemies.RandomElementByWeight(random) is not { } guest) return;
        if (points.RandomPointInRadius(guest.Enemy.Tag) is { } point) factory.Spawn(guest.Enemy, point.Position, point);
    }
}

using Battle;
using Data.LevelData;
using Meta.Locks;
using Modes;

namespace Levels;

/// <summary>A battle whose enemies carry the run's special drops, and which may get one surprise guest.</summary>
public sealed class GigaGrindLevelScenario : BattleLevelScenario
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly SpawnPointManager points = null!;
    [Inject] readonly EnemyFactory factory = null!;
    [Inject] readonly Random random = null!;

    bool randomChecks;

    GigaGrindBattleRunData Grind => GigaGrindMode.Grind(battleRunData);

    /// <summary>Draws the special drops, once for the whole run. The hero's boosters must be in place.</summary>
    public void Setup()
    {
        var grind = Grind;
        if (grind.Rewards != null) return;
        var leveling = grind.LevelingData;
        grind.Rewards = new(leveling.Rewards.Concat(locks.IsUnlocked(grind.PassRewardsLock) ? leveling.PassRewards : []).SelectMany(monster =>
            Enumerable.Repeat(grind.RewardsByGrade.First(r => r.Grade == monster.Grade), random.Next(Boosted(monster.Min), Boosted(monster.Max) + 1) + 1)));
        grind.StagesRewardsCount = (grind.TotalStages > 0 ? grind.Rewards.Count / grind.TotalStages : 0) + 1;
    }

    int Boosted(double count)
    {
        playerFinder.P.EffectsHolder.ProcessParam(ParamType.GigaGrindRewards, ref count);
        return (int)count;
    }

    protected override void SetupUnitSpawner(FSMDataObject? bossOverrideAI)
    {
        base.SetupUnitSpawner(bossOverrideAI);
        Spawner.OnEnemySpawned += OnEnemySpawn;
    }

    protected override EnemyBoosterRule CreateBoosterRule(BattleLevelData data) =>
        new(battleRunData, quickBuffs, Grind.LevelingData.OverrideStageBoosters, []);

    void OnEnemySpawn(Enemy enemy)
    {
        Setup();
        if (Grind.Rewards is { Count: > 0 } rewards && random.Happens(Grind.StagesRewardsCount / (float)WavesTotalStrength))
        {
            var reward = rewards.Dequeue();
            enemy.OverrideDropData(reward.Drop, reward.Vfx);
        }
        if (randomChecks) return;
        randomChecks = true;
        var leveling = Grind.LevelingData;
        if (!random.Happens(leveling.RandomEnemyProbability) || leveling.RandomEnemies.RandomElementByWeight(random) is not { } guest) return;
        if (points.RandomPointInRadius(guest.Enemy.Tag) is { } point) factory.Spawn(guest.Enemy, point.Position, point);
    }
}

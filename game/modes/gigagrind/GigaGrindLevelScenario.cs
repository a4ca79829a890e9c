/*
 * Adds the giga grind's rules to an ordinary battle. Begin drops expired temporary boosters,
 * SetupUnitSpawner hooks into the spawner, and each spawn then may take a drop from the queue that
 * the mode keeps for the whole run. The first spawn also rolls for the guest.
 */
namespace Modes;

/// <summary>A battle whose enemies carry the run's special drops, and which may get one surprise guest.</summary>
public sealed class GigaGrindLevelScenario : BattleLevelScenario
{
    [Inject] readonly GigaGrindMode mode = null!;
    [Inject] readonly GigaGrindTemporaryBoostersModule temporaryBoosters = null!;
    [Inject] readonly SpawnPointManager points = null!;
    [Inject] readonly EnemyFactory factory = null!;
    [Inject] readonly Random random = null!;

    bool wasGuestRolled;

    GigaGrindPlan Plan => GigaGrindMode.Plan(battleRunData);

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

    void OnEnemySpawn(Enemy enemy)
    {
        // DropsLeft must come first, as it also sets StagesRewardsCount. A count of 3 against a
        // total strength of 12 gives each spawn a chance of 1 in 4.
        if (mode.DropsLeft(Level) is { Count: > 0 } rewards
            && random.Happens(GigaGrindMode.GetRunData(battleRunData).StagesRewardsCount / (float)WavesTotalStrength))
        {
            var reward = rewards.Dequeue();
            enemy.OverrideDropData(reward.Drop, reward.Vfx);
        }
        if (wasGuestRolled) return;
        // Set before the roll, so a failed roll is not repeated and a spawned guest cannot bring
        // another.
        wasGuestRolled = true;
        var leveling = Plan.LevelingData;
        if (!random.Happens(leveling.RandomEnemyProbability)
            || leveling.RandomEnemies?.Enemies.RandomElementByWeight(random) is not { } guest) return;
        if (points.RandomPointInRadius(guest.Enemy.Tag) is { } point) factory.Spawn(guest.Enemy, point.Position, point);
    }
}

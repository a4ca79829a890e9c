/*
 * Two routes lead to KillAllEnemies: the scenario's OnFinished, and a watch that Handle starts
 * with the last wave. The watch runs Check at once and then whenever the enemy count changes, so a
 * moving camera alone does not trigger it.
 */
namespace Levels;

/// <summary>
/// Removes the last few enemies that sit still out of sight, so that nobody has to search for them, and the others when the stage is won.
/// </summary>
public sealed class AutoKillManager
{
    readonly EnemiesContainer container;
    readonly BattleGlobals globals;
    readonly View view;

    public AutoKillManager(Scope scope, EnemiesContainer container, BattleGlobals globals, View view, Level level)
    {
        (this.container, this.globals, this.view) = (container, globals, view);
        scope.Listen<SpawnNewWaveEvent>(Handle);
        level.LevelScenario.OnFinished += KillAllEnemies;
    }

    public void KillAllEnemies()
    {
        var enemies = container.GetAvailableEnemies;
        // One kill may shorten the list by more than one, so the index is tested again: if the
        // kill at 4 leaves two enemies, 3 and 2 are passed over.
        for (int i = enemies.Count - 1; i >= 0; i--)
            if (i < enemies.Count && !enemies[i].KillNotRequiredForLevelCompletion) enemies[i].AutoKill(silently: false);
    }

    void Handle(SpawnNewWaveEvent wave)
    {
        if (wave.Current != wave.Total) return;
        // Removed first, so that a repeated event still leaves a single subscription.
        container.OnEnemyCountChanged -= Check;
        container.OnEnemyCountChanged += Check;
        Check(container.EnemiesCount);
    }

    void Check(int count)
    {
        if (count > globals.AutoKillSwarmsAndRangedCount || !container.GetAvailableEnemies.All(SitsOutOfSight)) return;
        // The watch ends before the kills, whose changes of the count would call Check again.
        container.OnEnemyCountChanged -= Check;
        KillAllEnemies();
    }

    bool SitsOutOfSight(Enemy enemy) =>
        enemy.Template is { Tag: EnemyTag.Swarm or EnemyTag.Ranged or EnemyTag.Turret or EnemyTag.Drone, enemyData.MoveSpeed: 0 }
        && !CameraUtils.IsVisibleByCamera(enemy, view, globals.autoKillScreenSizeCheckModifier);
}

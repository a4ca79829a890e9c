namespace Levels;

/// <summary>When only a few enemies are left, arrows at the edge of the screen point to them.</summary>
sealed class TargetIndicatorsSwitch(BattleRunData run, EnemiesContainer enemies) : IStart
{
    bool shown;

    public void Start()
    {
        if (run.levelsOrderConfig?.enemiesCountToShowTargets is { } threshold)
            enemies.OnEnemyCountChanged += count => CheckIfShouldShowTargets(count < threshold);
    }

    void CheckIfShouldShowTargets(bool show)
    {
        if (!show && !shown) return;
        shown = show;
        foreach (var enemy in enemies.GetAvailableEnemies) enemy.Get<TargetWithIndicator>()!.IsAmongTheLast = show;
    }
}

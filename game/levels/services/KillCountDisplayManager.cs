using Battle;
using UI.Battles;

namespace Levels;

/// <summary>For testers: counts who came and who went. Only in development builds, started with `--kill-count 1`.</summary>
public sealed class KillCountDisplayManager(UiWindowsManager windows, EnemiesContainer container, StartOptions options) : IStart
{
    KillCounterPanel? panel;
    int killedCount, spawnedEnemiesCount, autoKillsCount;

    public void AddAutoKill(Enemy enemy) => panel?.UpdateAutoKillText(++autoKillsCount, enemy.Name);

    void IStart.Start()
    {
        if (options.Get("kill-count", 0) == 0) return;
        panel = windows.Show<KillCounterPanel>();
        container.OnEnemyRemoved += (_, _) => panel.UpdateText(++killedCount, spawnedEnemiesCount);
        container.OnEnemySpawned += () => panel.UpdateText(killedCount, ++spawnedEnemiesCount);
        panel.UpdateText(0, 0);
    }
}

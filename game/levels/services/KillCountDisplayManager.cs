/*
 * Keeps its totals whether or not the panel is open, and passes each change on to the panel if
 * there is one. Start hooks up the container and the switch; automatic kills come in through
 * AddAutoKill and have their own counter.
 */
namespace Levels;

/// <summary>Counts for testers how many enemies have come and gone. The console's switch shows the panel.</summary>
public sealed class KillCountDisplayManager(
    UiWindowsManager windows, EnemiesContainer container, CheatsVariables cheats) : IStart, IDisposable
{
    KillCounterPanel? panel;
    int killedCount, spawnedEnemiesCount, autoKillsCount;
    string lastAutoKill = "";

    public void AddAutoKill(Enemy enemy)
    {
        autoKillsCount++;
        lastAutoKill = enemy.Name;
        panel?.UpdateAutoKillText(autoKillsCount, lastAutoKill);
    }

    void IStart.Start()
    {
        container.OnEnemyRemoved += (_, _) => Count(ref killedCount);
        container.OnEnemySpawned += () => Count(ref spawnedEnemiesCount);
        cheats.KillCountDisplayEnabled.Changed += Switch;
        // Changed tells only of later changes, so the present value is applied by hand.
        Switch(cheats.KillCountDisplayEnabled.Value);
    }

    public void Dispose() => cheats.KillCountDisplayEnabled.Changed -= Switch;

    void Count(ref int counter)
    {
        counter++;
        panel?.UpdateText(killedCount, spawnedEnemiesCount);
    }

    void Switch(bool on)
    {
        // The old panel goes first, so that switching on twice leaves one. The new one gets the
        // totals so far.
        panel?.Close();
        panel = on ? windows.Show<KillCounterPanel>() : null;
        panel?.UpdateText(killedCount, spawnedEnemiesCount);
        panel?.UpdateAutoKillText(autoKillsCount, lastAutoKill);
    }
}

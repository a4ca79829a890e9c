namespace Cheats;

/// <summary>For whoever wonders why a Grumble does what it does: writes the states and boosters of all into the log.</summary>
sealed class EnemyCheats(EnemiesContainer enemies) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Enemies")
        .Action("Print States", () => ForAll(enemy => enemy.PrintCurrFSMData()))
        .Action("Print Boosters", () => ForAll(enemy => enemy.PrintBoostersTags()));

    void ForAll(Action<Enemy> print)
    {
        foreach (var enemy in enemies.GetAllAvailableEnemies) print(enemy);
    }
}

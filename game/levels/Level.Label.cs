namespace Levels;

// How reports name the battle that is being played.
partial class Level : IReportedLevel
{
    [Inject] readonly PreferencesProvider preferences = null!;

    /// <summary>How many stages were ever begun on this machine.</summary>
    public int BattleNumber
    {
        get => preferences.Read(nameof(BattleNumber), 0);
        set => preferences.Write(nameof(BattleNumber), value);
    }

    public string GetCurrentLevel() => run.Mode.Label(run, this);
}

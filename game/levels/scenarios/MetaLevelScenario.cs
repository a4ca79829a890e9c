namespace Levels;

/// <summary>A place where nothing is to be won: it counts as finished from the start.</summary>
public sealed class MetaLevelScenario : ILevelScenario
{
    public bool ShowProgressContainer => false;
    public bool UpdateProgressBar => false;
    public StageState State => StageState.Won;
    public bool ShowExitArrow => false;

    public event Action? OnProgressChanged { add { } remove { } }
    public event Action? OnFinished { add { } remove { } }

    public void Start(Level level, BaseLevelData data, bool isSubScenario) { }
    public void ForceFinish() { }
    public void Dispose() { }
}

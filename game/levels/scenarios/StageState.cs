namespace Levels;

/// <summary>How far a stage has come.</summary>
public enum StageState
{
    Running,

    /// <summary>The time is up, which decides nothing here: the fight goes on.</summary>
    Overtime,

    /// <summary>The time is up, and the run is lost unless it is revived.</summary>
    TimedOut,

    /// <summary>The goal was reached while the hero was down. It counts as soon as she stands again.</summary>
    Winning,

    Won,
}

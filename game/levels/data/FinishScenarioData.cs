namespace Data.LevelData;

public enum StartCondition { WhenFirstWaveSpawned = 0, WhenLevelLoaded = 1 }

public enum TimeOutCondition { None = 0, Lose = 1, Win = 2 }

/// <summary>A rule by which a run ends, beside its levels' own goals.</summary>
public abstract class FinishScenarioData : Definition;

/// <summary>One countdown over all levels of a run.</summary>
public sealed class FinishByTimerData : FinishScenarioData
{
    public SerializedTime LevelDurationSec { get; init; }
    /// <summary>From here on the time is shown in the critical colour.</summary>
    public SerializedTime CriticalTime { get; init; }
    /// <summary>A revive after a time-out gives the critical time times this.</summary>
    public float MultiplierOnCritTimeAfterRevive { get; init; } = 1;
    /// <summary>As RRGGBB.</summary>
    public uint CriticalTextColor { get; init; } = 0xFFFFFF;
    /// <summary>When the last level is won, the countdown goes on, from the critical time if more was left.</summary>
    public bool ShouldStartFromCriticalTimeWhenWon { get; init; }
    public TimeOutCondition WhenTimerOutShould { get; init; }
    public StartCondition StartCondition { get; init; } = StartCondition.WhenLevelLoaded;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if ((TimeSpan)LevelDurationSec <= TimeSpan.Zero) fault("a countdown needs its \"LevelDurationSec\"");
    }
}

namespace Battle;

public sealed class PeriodicTriggerData : TriggerStateData
{
    public float period;
    /// <summary>It passes at once while no period is running.</summary>
    public bool firstEnterThenPeriod;
    /// <summary>The next period begins with the pass, not when it is next asked.</summary>
    public bool globalTimer;
    public bool resetTimeOnPreviousStateEnter;
}

/// <summary>Passes once in a period. When the period is over, it stays open until it is really taken, however often it is asked.</summary>
public sealed class PeriodicTriggerState(PeriodicTriggerData data, MainLoop loop) : TriggerBaseState<PeriodicTriggerData>(data)
{
    double? previousTime;

    protected override bool TriggerCondition(FSMEntity previous) =>
        previousTime == null && Data.firstEnterThenPeriod || loop.GameTime - (previousTime ??= loop.GameTime) >= Data.period;

    public override void OnExit() => previousTime = Data.globalTimer ? loop.GameTime : null;
    public override void OnPreviousStateEnter(FSMEntity previous) { if (Data.resetTimeOnPreviousStateEnter) previousTime = null; }
}

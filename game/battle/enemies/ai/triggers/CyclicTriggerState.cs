namespace Battle;

public sealed class CyclicTriggerData : TriggerStateData
{
    public int maxCycleCount = 1;
    /// <summary>A later visit may run the loop as often again.</summary>
    public bool shouldResetAfterExitFromCycle;
}

/// <summary>Lets a loop of the graph run a number of times.</summary>
public sealed class CyclicTriggerState(CyclicTriggerData data) : TriggerBaseState<CyclicTriggerData>(data)
{
    int passedCycleCount;

    protected override bool TriggerCondition(FSMEntity previous) => passedCycleCount < Data.maxCycleCount;
    public override void OnExit() => passedCycleCount++;
    public override void OnCanNotExit() { if (Data.shouldResetAfterExitFromCycle) passedCycleCount = 0; }
}

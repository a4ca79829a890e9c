namespace Util;

/// <summary>A pass-through node with a condition and a priority.</summary>
public abstract class TriggerBaseState : FSMStateThroughTransition, IFSMOrdered
{
    public abstract int Order { get; }

    /// <summary>For states that hold on until their work is done: this trigger ends them earlier.</summary>
    public abstract bool ShouldInterruptPreviousState { get; }

    /// <summary>It may be asked several times in a step, and must then give the same answer.</summary>
    protected abstract bool TriggerCondition(FSMEntity previous);
}

/// <summary>A trigger that fires as often as its data allows.</summary>
public abstract class TriggerBaseState<T>(T data) : TriggerBaseState where T : TriggerStateData
{
    int passCount;

    protected T Data => data;
    public override int Order => data.order;
    public override bool ShouldInterruptPreviousState => data.shouldInterruptPreviousState;

    public sealed override bool CanEnter(FSMEntity previous) =>
        (data.maxPassCount <= 0 || passCount < data.maxPassCount) && TriggerCondition(previous);

    public sealed override FSMEntity EnterAndGetNext(FSMEntity previous)
    {
        passCount++;
        return Chosen;
    }
}

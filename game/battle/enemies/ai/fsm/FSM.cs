namespace Util;

/// <summary>
/// A state machine: it rests in one state, and takes at most one link a step. A link through triggers and other pass-through nodes is taken
/// only when all of them and the state at their end accept, so the machine never leaves a state without arriving in another.
/// </summary>
public sealed class FSM(FSMState start)
{
    const int LongestChain = 17;

    bool stopped;

    public FSMState CurrentState { get; private set; } = start;

    public void Update()
    {
        if (stopped) return;
        var state = CurrentState;
        state.OnUpdate();
        foreach (var link in state.Next)
        {
            if (stopped) return;
            if (!state.CanExit(link)) continue;
            if (!link.CanEnter(state)) (link as FSMStateThroughTransition)?.OnCanNotExit();
            else if (LeadsToState(link, state, 0))
            {
                Take(link);
                return;
            }
        }
    }

    /// <summary>Leaves the current state for good. A node may call this itself, in the middle of a step.</summary>
    public void Stop()
    {
        if (stopped) return;
        stopped = true;
        CurrentState.OnExit(null);
    }

    /// <summary>For an `entity` that has accepted. The first two nodes of a chain get the old state as `previous`.</summary>
    bool LeadsToState(FSMEntity entity, FSMEntity previous, int passed)
    {
        if (entity is FSMState) return true;
        if (entity is not FSMStateThroughTransition node) throw new InvalidOperationException($"Unknown FSMEntity type {entity}");
        if (passed == LongestChain)
            throw new InvalidOperationException($"Infinity loop detected current state: {CurrentState}, next: {node}");
        if (node.Next.IsEmpty) throw new InvalidOperationException($"{node} leads nowhere");
        if (passed > 0) previous = node;
        foreach (var candidate in node.GetCandidates())
            if (candidate.CanEnter(previous) && LeadsToState(candidate, previous, passed + 1))
            {
                node.Chosen = candidate;
                return true;
            }
        return false;
    }

    void Take(FSMEntity link)
    {
        FSMEntity previous = CurrentState, entity = link;
        CurrentState.OnExit(link);
        while (entity is FSMStateThroughTransition node)
        {
            entity = node.EnterAndGetNext(previous);
            node.OnExit();
            if (node != link) previous = node;
        }
        if (stopped) return;
        CurrentState = (FSMState)entity;
        CurrentState.OnEnter(previous);
    }
}

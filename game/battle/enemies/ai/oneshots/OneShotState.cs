namespace Battle;

/// <summary>A node that does one thing on the way from one state to the next.</summary>
public abstract class OneShotState : FSMStateThroughTransition
{
    protected abstract void Act();

    public sealed override FSMEntity EnterAndGetNext(FSMEntity previous)
    {
        Act();
        return Chosen;
    }
}

public sealed class RandomNextStateData : ThroughStateData
{
    public override bool ChoosesAmongLinks => true;
}

/// <summary>Goes on with any of its links that is open, each as likely as the others.</summary>
public sealed class RandomNextState(Random random) : FSMStateThroughTransition
{
    FSMEntity[]? order;

    protected internal override ReadOnlySpan<FSMEntity> GetCandidates()
    {
        random.Shuffle(order ??= Next.ToArray());
        return order;
    }
}

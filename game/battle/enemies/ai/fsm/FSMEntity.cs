namespace Util;

/// <summary>A node of a running behaviour graph. Each machine has nodes of its own.</summary>
public abstract class FSMEntity
{
    internal FSMEntity[] Links = [];

    /// <summary>Its outgoing links, in the order in which they are tried.</summary>
    public ReadOnlySpan<FSMEntity> Next => Links;

    /// <summary>Must change nothing: after a yes, the node may still not be entered.</summary>
    public virtual bool CanEnter(FSMEntity previous) => true;

    /// <summary>A state that links to this node was entered.</summary>
    public virtual void OnPreviousStateEnter(FSMEntity previous) { }

    public override string ToString() => GetType().Name;
}

/// <summary>A node that the machine rests in.</summary>
public abstract class FSMState : FSMEntity
{
    public virtual void OnEnter(FSMEntity previous)
    {
        foreach (var link in Links) link.OnPreviousStateEnter(this);
    }

    public virtual bool CanExit(FSMEntity next) => true;

    /// <summary>`next` is null when the machine is stopped.</summary>
    public virtual void OnExit(FSMEntity? next) { }
    public virtual void OnUpdate() { }
}

/// <summary>Where a new machine starts; it links to the entry nodes.</summary>
public sealed class FSMEntryPointState : FSMState;

/// <summary>A node that acts in the middle of a transition and hands on at once.</summary>
public abstract class FSMStateThroughTransition : FSMEntity
{
    /// <summary>The link that the machine has found open, before it began the transition.</summary>
    protected internal FSMEntity Chosen { get; internal set; } = null!;

    /// <summary>The links it may hand on to, the preferred one first.</summary>
    protected internal virtual ReadOnlySpan<FSMEntity> GetCandidates() => Next[..1];

    public virtual FSMEntity EnterAndGetNext(FSMEntity previous) => Chosen;

    /// <summary>It has handed on.</summary>
    public virtual void OnExit() { }

    /// <summary>The previous state could have been left, but this node refused.</summary>
    public virtual void OnCanNotExit() { }
}

/// <summary>Among the links of a node, those of a higher order are tried first.</summary>
public interface IFSMOrdered { int Order { get; } }

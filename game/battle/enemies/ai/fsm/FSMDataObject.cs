namespace Util;

/// <summary>A behaviour graph as it is written, shared by all machines that are built from it.</summary>
public sealed class FSMDataObject : Definition
{
    public List<FSMNodeLinkData> Nodes = [];

    internal IEnumerable<string> Clips => Nodes.SelectMany(node => node.Data.Clips).OfType<string>();
    internal IEnumerable<string> Warnings => Nodes.SelectMany(node => node.Data.Warnings).OfType<string>();

    protected override void Check(Action<string> fault)
    {
        var ids = new HashSet<int>();
        foreach (var node in Nodes)
            if (!ids.Add(node.Id)) fault($"{Label} has two nodes with the id {node.Id}");
        if (Nodes.Count > 0 && !Nodes.Exists(node => node.IsEntry)) fault($"no node of {Label} is its entry");
        foreach (var node in Nodes)
        {
            foreach (int to in node.Connections)
                if (!ids.Contains(to)) fault($"node {node.Id} of {Label} links to {to}, which does not exist");
            if (node.Data is not ThroughStateData through) continue;
            if (node.Connections.Count == 0) fault($"node {node.Id} of {Label} leads nowhere");
            else if (node.Connections.Count > 1 && !through.ChoosesAmongLinks)
                fault($"node {node.Id} of {Label} can follow only one of its links");
            if (node.LeadsToItself(NextThroughNodes)) fault($"node {node.Id} of {Label} hands on in a circle, without a state to rest in");
        }
    }

    IEnumerable<FSMNodeLinkData> NextThroughNodes(FSMNodeLinkData node) =>
        Nodes.Where(next => next.Data is ThroughStateData && node.Connections.Contains(next.Id));

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var node in Nodes)
            if (!EnemyAIStatesResolver.Knows(node.Data)) fault($"{node.Data.GetType().Name} has no row in {nameof(EnemyAIStatesResolver)}");
        var reached = Nodes.Where(node => node.IsEntry).ToList();
        for (int i = 0; i < reached.Count; i++)
            reached.AddRange(Nodes.Where(node => reached[i].Connections.Contains(node.Id)).Except(reached).ToArray());
        foreach (var node in Nodes.Except(reached)) fault($"nothing leads to node {node.Id} of {Label}");
        // With shouldAttackForwardAfter, an enemy that has prepared its attack strikes even without a target.
        bool attacksWithoutTarget = Nodes.Exists(node => node.Data is PreparingAttackAIStateData { shouldAttackForwardAfter: true });
        foreach (var node in Nodes)
            if (!attacksWithoutTarget && node is { Data: AttackAIStateData, Connections: [var only] }
                && Nodes.Find(next => next.Id == only)?.Data is RunAwayAIStateData { delayType: RunAwayAIStateData.DelayType.Weapon })
                fault($"node {node.Id} of {Label} never ends if its target gets away: it waits for its weapon to reload");
    }
}

/// <summary>One node of a graph, and where it leads.</summary>
public sealed class FSMNodeLinkData
{
    public required int Id;
    public required FSMStateData Data;
    public List<int> Connections = [];
    public bool IsEntry;
}

/// <summary>The kind of a node, and its settings.</summary>
public abstract class FSMStateData : Definition
{
    /// <summary>The clips of the enemy's model that this node plays.</summary>
    internal virtual IEnumerable<string?> Clips => [];
    /// <summary>The enemy's attachments that announce this node's blows.</summary>
    internal virtual IEnumerable<string?> Warnings => [];

    /// <summary>Checks that a scene with this mind has everything that the node names.</summary>
    internal virtual void CheckAgainst(SceneCheck scene, string mind) { }
}

/// <summary>The data of a node that the machine never rests in. It hands on by its one link, unless it ChoosesAmongLinks.</summary>
public abstract class ThroughStateData : FSMStateData
{
    public virtual bool ChoosesAmongLinks => false;
}

/// <summary>What all triggers can be told.</summary>
public abstract class TriggerStateData : ThroughStateData
{
    /// <summary>Higher is tried first.</summary>
    public int order;
    /// <summary>How often it may fire in one machine; 0 is without limit.</summary>
    public int maxPassCount = 1;
    public bool shouldInterruptPreviousState;
}

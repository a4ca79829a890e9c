namespace Util;

/// <summary>Knows which node a kind of data stands for.</summary>
public interface IFSMStateResolver<in T>
{
    /// <summary>A new node for this owner.</summary>
    FSMEntity Resolve(T owner, FSMStateData data);
}

/// <summary>Makes a machine of its own for each owner.</summary>
public sealed class FSMFactory<T>(IFSMStateResolver<T> resolver)
{
    public FSM Create(T owner, FSMDataObject graph) => new(FSMEntryPointResolver<T>.Resolve(owner, graph, resolver));
}

/// <summary>Turns a written graph into linked nodes. All ordering is settled here, so that a step has nothing to sort.</summary>
public static class FSMEntryPointResolver<T>
{
    public static FSMEntryPointState Resolve(T owner, FSMDataObject graph, IFSMStateResolver<T> resolver)
    {
        var nodes = graph.Nodes.ToDictionary(node => node.Id, node => resolver.Resolve(owner, node.Data));
        foreach (var node in graph.Nodes)
            nodes[node.Id].Links =
            [
                .. node.Connections.Select(id => nodes[id])
                    .OrderBy(link => link is not FSMStateThroughTransition)
                    .ThenByDescending(link => (link as IFSMOrdered)?.Order ?? 0),
            ];
        return new() { Links = [.. graph.Nodes.Where(node => node.IsEntry).Select(node => nodes[node.Id])] };
    }
}

namespace Util;

/// <summary>Plain objects that are used again, one pool for each class. Nodes have the ObjectPool.</summary>
public class ClassPoolManager : IDisposable
{
    const int MostKept = 10_000;

    readonly Dictionary<Type, Stack<object>> pools = [];

    public T Get<T>() where T : class, new() => PoolOf(typeof(T)).TryPop(out var kept) ? (T)kept : new();

    /// <summary>At most once for each Get.</summary>
    public void Release(object element)
    {
        if (PoolOf(element.GetType()) is { Count: < MostKept } pool) pool.Push(element);
    }

    public void Clear<T>() => pools.Remove(typeof(T));
    public void Clear() => pools.Clear();
    public void Dispose() => Clear();

    Stack<object> PoolOf(Type type) => pools.TryGetValue(type, out var pool) ? pool : pools[type] = new(10);
}

/// <summary>One for each scene.</summary>
public sealed class ScopedClassPoolManager(Scope scope) : ClassPoolManager, IStart
{
    void IStart.Start() => scope.Listen<LowMemory>(_ => Clear());
}

namespace Data.Locks;

/// <summary>Open while the game's server is a host that others may share.</summary>
public sealed class ByHostLock : Lock;

sealed class ByHostLockEvaluator(ServerLink server) : LockEvaluator<ByHostLock>
{
    protected override bool IsOpen(ByHostLock condition) => server.Host != null;
}

namespace Data.Locks;

/// <summary>Open for a player whose last upload before this start is at least `TimePast` old: one who comes back.</summary>
public sealed class ByLastSaveDateTimePastLock : Lock
{
    public required SerializedTime TimePast { get; init; }
}

sealed class ByLastSaveDateTimePastLockEvaluator(ServerManager server, ITimeProvider time) : LockEvaluator<ByLastSaveDateTimePastLock>
{
    protected override bool IsOpen(ByLastSaveDateTimePastLock condition) =>
        server.GetCachedUserInfo() is { LastSaveDate: var saved } && saved != default && time.GetTime() - saved >= condition.TimePast;
}

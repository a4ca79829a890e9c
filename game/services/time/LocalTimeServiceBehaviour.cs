namespace Services;

/// <summary>This machine's time.</summary>
public class LocalTimeServiceBehaviour : ITimeServiceBehaviour
{
    public virtual long GetMillisFromEpoch() => Utils.ToEpochTime(System.TimeProvider.System.GetUtcNow().UtcDateTime);
    public virtual Task<bool> Initialize() => Task.FromResult(true);
}

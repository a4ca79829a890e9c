/*
 * Reads this machine's clock in UTC and needs no preparation; subclasses may override both.
 */
namespace Services;

public class LocalTimeServiceBehaviour : ITimeServiceBehaviour
{
    public virtual long GetMillisFromEpoch() => Utils.ToEpochTime(System.TimeProvider.System.GetUtcNow().UtcDateTime);
    public virtual Task<bool> Initialize() => Task.FromResult(true);
}

namespace Data.Locks;

/// <summary>Open while a button may still show an advertisement today.</summary>
public sealed class ByAdNotExceedLimitLock : Lock
{
    public required string placement { get; init; }
}

sealed class ByAdNotExceedLimitLockEvaluator(AdsLimitModule limits) : LockEvaluator<ByAdNotExceedLimitLock>
{
    protected override bool IsOpen(ByAdNotExceedLimitLock condition) => !limits.IsLimitReached(condition.placement);
}

/// <summary>Open for those who are spared advertisements, or, with `noAdsEnable` off, for all others.</summary>
public sealed class ByNoAdsLock : Lock
{
    public bool noAdsEnable { get; init; }
}

sealed class ByNoAdsLockEvaluator(NoAdsPerk perk) : LockEvaluator<ByNoAdsLock>
{
    protected override bool IsOpen(ByNoAdsLock condition) => perk.IsActive == condition.noAdsEnable;
}

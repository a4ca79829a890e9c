namespace Data.Locks;

/// <summary>Open for players who have bought in the store, or for those who have not.</summary>
public sealed class ByIsPayerStatusLock : Lock
{
    public bool isPayer { get; init; }
}

/// <summary>Open `daysPastCount` days after the last purchase through ShopModule or, if there was none, after the first start.</summary>
public sealed class ByNoPurchaseDaysPastLock : Lock
{
    public int daysPastCount { get; init; }
}

/// <summary>Open for members of the Biscuit Club.</summary>
public sealed class ByVipCardActiveLock : Lock;

sealed class ByIsPayerStatusLockEvaluator(ShopModule shop) : LockEvaluator<ByIsPayerStatusLock>
{
    protected override bool IsOpen(ByIsPayerStatusLock condition) => shop.AnyRealPurchase == condition.isPayer;
}

sealed class ByNoPurchaseDaysPastLockEvaluator(ShopModule shop, ITimeProvider time) : LockEvaluator<ByNoPurchaseDaysPastLock>
{
    protected override bool IsOpen(ByNoPurchaseDaysPastLock condition)
    {
        var since = shop.LastPurchaseDate.IsSet ? shop.LastPurchaseDate : time.GetFirstStartGameTime();
        return since.Since(time) > TimeSpan.FromDays(condition.daysPastCount);
    }
}

sealed class ByVipCardActiveLockEvaluator(VipCardModule club) : LockEvaluator<ByVipCardActiveLock>
{
    protected override bool IsOpen(ByVipCardActiveLock condition) => club.IsCardActive;
}

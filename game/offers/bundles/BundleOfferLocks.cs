/*
 * Lets other content depend on the state of a bundle offer. Each lock only names the offer, and
 * its evaluator looks up the answer: the shop knows about purchases, the bundle module about
 * offers that are over or running.
 */
namespace Data.Locks;

public sealed class ByBundleOfferBoughtLock : Lock
{
    public required BundleOfferBase BundleOffer { get; init; }
}

/// <summary>Open when a plain offer is over, bought or not.</summary>
public sealed class ByBundleOfferShownLock : Lock
{
    public required BundleOfferBase BundleOffer { get; init; }
}

/// <summary>
/// Open only while the module reports the offer in progress, so unlike the bought lock it can close
/// again.
/// </summary>
public sealed class ByBundleOfferActiveLock : Lock
{
    public required BundleOfferBase BundleOffer { get; init; }
}

sealed class ByBundleOfferBoughtLockEvaluator(ShopModule shop) : LockEvaluator<ByBundleOfferBoughtLock>
{
    protected override bool IsOpen(ByBundleOfferBoughtLock condition) => shop.PurchaseCount(condition.BundleOffer) > 0;
}

sealed class ByBundleOfferShownLockEvaluator(BundleOffersModule bundles) : LockEvaluator<ByBundleOfferShownLock>
{
    protected override bool IsOpen(ByBundleOfferShownLock condition) => bundles.IsShown(condition.BundleOffer);
}

sealed class ByBundleOfferActiveLockEvaluator(BundleOffersModule bundles) : LockEvaluator<ByBundleOfferActiveLock>
{
    protected override bool IsOpen(ByBundleOfferActiveLock condition) => bundles.IsInProgress(condition.BundleOffer);
}

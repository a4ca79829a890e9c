/*
 * Gives offer tests the bundle module, a lookup of bundles by id, and a bundle whose lock is
 * forced open.
 */
using Tests.Game.Shop;

namespace Tests.Game.Offers;

public abstract class OfferTest : Customer
{
    protected BundleOffersModule Bundles => Game.Get<BundleOffersModule>();

    protected BundleOfferBase Bundle(string id) => Def<BundleOfferBase>(id);

    protected BundleOfferBase Unlock(string id)
    {
        Game.Get<LocksResolver>().ForceOpen(Bundle(id).@lock!);
        return Bundle(id);
    }
}

/*
 * Looks through the VipPassOffers by priority and puts the first one that runs on sale, with its
 * time left. Item is null while none runs, and BeginIfDue starts those that may be shown.
 */
namespace Meta.BundleOffersSystem;

/// <summary>While a VipPassOffer runs, the club's window sells that in the place of its card.</summary>
sealed class VipPassSale(BundleOffersModule bundles, VIPCardConfig card, GlobalBundleOffersConfig config)
    : IVipSale, IPurchaseHandler<VipPassOffer>
{
    readonly VipPassOffer[] offers = [.. config.ByPriority.OfType<VipPassOffer>()];

    public ByRealShopData? Item
    {
        get
        {
            foreach (var offer in offers)
                if (bundles.IsInProgress(offer)) return offer;
            return null;
        }
    }

    public TimeSpan TimeLeft => Item is VipPassOffer offer ? bundles.TimeLeft(offer) : TimeSpan.Zero;

    public void BeginIfDue()
    {
        // A running offer passes CanShow too, but OnShowedBundle keeps its first start time, so
        // repeated calls do not extend it.
        foreach (var offer in offers)
            if (!bundles.IsShown(offer) && bundles.CanShow(offer, includeAlreadyShownBundles: true, hudOnTop: true))
                bundles.OnShowedBundle(offer);
    }

    public ByRealShopData IncludedItem(VipPassOffer item) => card;
    public void Handle(VipPassOffer item, Purchase purchase) { }
}

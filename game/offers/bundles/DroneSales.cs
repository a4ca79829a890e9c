/*
 * Ties each subscription drone to the store ids of the offers that reward it, in a table built
 * once at construction. Tick polls the store against that table and corrects which drones are
 * active, while PaidFor reads the same table to tell how long a payment still lasts. Sells and
 * Offer both rest on OfferOf, so a drone without a plain or subscription offer is not for sale and
 * opens no window.
 */
namespace UI.BundleOffers;

/// <summary>
/// Opens the drones' offers for the shop's shelf. At the dock, it also takes a drone away when its subscription has expired, and gives it
/// back if the subscription runs after all: a wrong clock may have ended it.
/// </summary>
sealed class DroneSales(
    DefinitionsProvider definitions, DroneModule drones, GameResourcesModule resources, IStoreManager store,
    BundleOffersDisplayManager display, UiWindowsManager windows, ITimeProvider time)
    : IDroneSeller, ITick
{
    const float LookEvery = 1;

    sealed record SubscriptionProducts(BaseDronePersistentBuffItem Drone, Grade Grade, string[] InAppIds);

    readonly DroneBundleOffer[] plainOffers = [.. definitions.GetAllOf<DroneBundleOffer>()];
    readonly SubscriptionDroneBundleOffer[] subscriptionOffers = [.. definitions.GetAllOf<SubscriptionDroneBundleOffer>()];
    readonly SubscriptionProducts[] subscriptions =
        [.. definitions.GetAllOf<BySubscriptionDronePersistentBuffItem>().Select(drone => ProductsOf(drone, definitions))];
    float untilLook;

    public bool Sells(BaseDronePersistentBuffItem drone) => !drones.IsDroneActive(drone) && OfferOf(drone) != null;

    /// <summary>
    /// The latest expiry wins: with 3 and 20 days left on two products, it returns 20 days. The
    /// cast to a nullable makes Max return null, not throw, when no product is subscribed.
    /// </summary>
    public TimeSpan? PaidFor(BaseDronePersistentBuffItem drone) => subscriptions.Where(sold => sold.Drone == drone)
        .SelectMany(sold => sold.InAppIds).Select(store.GetSubscriptionInfo).Where(info => info.IsSubscribed)
        .Max(info => (TimeSpan?)(info.ExpireDate - time.GetTime()));

    public void Offer(BaseDronePersistentBuffItem drone, Owner asker)
    {
        if (OfferOf(drone) is not { } offer) return;
        Ref<Window> window = offer is DroneBundleOffer plain
            ? windows.Show<DroneBundleOfferWindow>(plain, shown => shown.SetParameters(plain, isNotBundleOffer: true))
            : display.ShowWindow(offer);
        asker.EndToken.Register(() => window.Get?.Close());
    }

    public void Tick(float dt)
    {
        // The subtraction comes first, so time also counts while the store starts up, and the
        // first look follows as soon as it is ready.
        if ((untilLook -= dt) > 0 || !store.IsInitialized) return;
        untilLook = LookEvery;
        foreach (var (drone, grade, inAppIds) in subscriptions)
        {
            // Null leaves the drone alone, so one obtained without a subscription is not taken
            // away. False with an active drone removes it, and true with an inactive one adds it.
            if (IsSubscribed(inAppIds) is not { } runs || runs == drones.IsDroneActive(drone)) continue;
            if (runs) resources.Add(drone, 1, grade);
            else drones.TakeAway(drone);
        }
    }

    static SubscriptionProducts ProductsOf(BaseDronePersistentBuffItem drone, DefinitionsProvider definitions)
    {
        var offers = definitions.GetAllOf<BundleOfferBase>().Where(offer => DroneRewardOf(offer) != null).ToArray();
        var grade = offers.Select(DroneRewardOf).FirstOrDefault()?.grade ?? default;
        // A SubscriptionDroneBundleOffer adds three ids here: weekly, monthly and yearly.
        return new(drone, grade, [.. offers.SelectMany(offer => offer.GetProducts()).Select(product => product.InAppId)]);

        ResourceRewardData? DroneRewardOf(BundleOfferBase offer) => offer.GetRewards()?.FirstOrDefault(reward => reward.resource == drone);
    }

    /// <summary>Null if the player never had such a subscription.</summary>
    bool? IsSubscribed(string[] inAppIds)
    {
        bool? runs = null;
        foreach (string id in inAppIds)
        {
            var info = store.GetSubscriptionInfo(id);
            if (info.IsSubscribed) return true;
            // There is no early return here, because an expired weekly id must not hide a yearly
            // one that still runs.
            if (info.IsExpired) runs = false;
        }
        return runs;
    }

    BundleOfferBase? OfferOf(BaseDronePersistentBuffItem drone)
    {
        foreach (var offer in plainOffers)
            if (offer.drone.resource == drone) return offer;
        foreach (var offer in subscriptionOffers)
            if (offer.drone.resource == drone) return offer;
        return null;
    }
}

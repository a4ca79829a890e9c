namespace UI.BundleOffers;

/// <summary>Lets the shop's shelf open the drones' offers, and takes a drone back at the dock when its subscription has lapsed.</summary>
sealed class DroneSales(
    DefinitionsProvider definitions, DroneModule drones, IStoreManager store, BundleOffersDisplayManager display, UiWindowsManager windows)
    : IDroneSeller, ITick
{
    const float LookEvery = 1;

    sealed record Subscribed(BaseDronePersistentBuffItem Drone, string[] InAppIds);

    readonly DroneBundleOffer[] plainOffers = [.. definitions.GetAllOf<DroneBundleOffer>()];
    readonly SubscriptionDroneBundleOffer[] subscriptionOffers = [.. definitions.GetAllOf<SubscriptionDroneBundleOffer>()];
    readonly Subscribed[] subscribed =
        [.. definitions.GetAllOf<BySubscriptionDronePersistentBuffItem>().Select(drone => ProductsOf(drone, definitions))];
    float lookIn;

    public bool Sells(BaseDronePersistentBuffItem drone) => !drones.IsDroneActive(drone) && OfferOf(drone) != null;

    public void Offer(BaseDronePersistentBuffItem drone, Owner asker)
    {
        if (OfferOf(drone) is not { } offer) return;
        Ref<Window> window = offer is DroneBundleOffer plain
            ? windows.Show<DroneBundleOfferWindow>(plain, shown => shown.SetParameters(plain, isNotBundleOffer: true))
            : display.ShowWindow(offer);
        asker.Ended.Register(() => window.Get?.Close());
    }

    public void Tick(float dt)
    {
        if ((lookIn -= dt) > 0 || !store.IsInitialized) return;
        lookIn = LookEvery;
        foreach (var (drone, inAppIds) in subscribed)
            if (drones.IsDroneActive(drone) && HasLapsed(inAppIds)) drones.TakeAway(drone);
    }

    static Subscribed ProductsOf(BaseDronePersistentBuffItem drone, DefinitionsProvider definitions)
    {
        var offers = definitions.GetAllOf<BundleOfferBase>()
            .Where(offer => offer.GetRewards()?.Any(reward => reward.resource == drone) == true);
        return new(drone, [.. offers.SelectMany(offer => offer.GetProducts()).Select(product => product.InAppId)]);
    }

    bool HasLapsed(string[] inAppIds)
    {
        bool anyExpired = false;
        foreach (string id in inAppIds)
        {
            var info = store.GetSubscriptionInfo(id);
            if (info.IsSubscribed) return false;
            anyExpired |= info.IsExpired;
        }
        return anyExpired;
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

/*
 * Decides which adaptive bundle offers are being watched for their moment. Start, shown or removed
 * offers and a timer in Tick all lead to TryAddOrRemoveListeners, which fills or empties
 * activeListeners, keyed by offer id. Tick then updates the listeners held there. The callback
 * given to each one passes its offer's id to the module as ready to show.
 */
namespace Meta.BundleOffersSystem;

/// <summary>Keeps a listener for each `TBundleOffer` whose lock is open and whose cooldown is over, while there is room for more.</summary>
public abstract class BaseBundleOfferListenerCreator<TBundleOffer>(
    Scope scope, BundleOffersModule module, GlobalBundleOffersConfig config, BundleOfferListenerFactory factory, IStoreManager store)
    : IStart, ITick, IDisposable where TBundleOffer : IBundleOffer
{
    /// <summary>Locks and cooldowns need not be asked in every frame.</summary>
    const float LookEvery = 0.25f;

    /// <summary>
    /// Built once, with the instance, in the order of config.ByPriority, so listeners are also
    /// added in that order. IsServed runs here, so an unsuitable offer class throws during
    /// construction.
    /// </summary>
    readonly AdaptiveBundleOfferBase[] bundles = [.. config.ByPriority.OfType<AdaptiveBundleOfferBase>().Where(IsServed)];
    readonly Dictionary<string, IBundleOfferListener> activeListeners = [];
    float untilLook;

    public void Start()
    {
        scope.Listen<OnBundleShowed>(shown => OnShowedBundle(shown.Offer));
        scope.Listen<OnBundleRemoved>(_ => TryAddOrRemoveListeners());
        TryAddOrRemoveListeners();

        // The dock asks for its one sale in its first frame: what is timely from the start must be ready by then.
        Tick(0);
    }

    public void Tick(float dt)
    {
        // Until the store is initialized neither the timer nor the listeners advance, though Start
        // may already have added listeners.
        if (!store.IsInitialized) return;
        // After a look 0.25 s remain: with frames of 0.1 s the third brings it to -0.05 and looks
        // again. The overshoot is not carried over.
        if ((untilLook -= dt) <= 0) TryAddOrRemoveListeners();
        foreach (var listener in activeListeners.Values) listener.Update();
    }

    public void Dispose()
    {
        DropListeners();
        GC.SuppressFinalize(this);
    }

    static bool IsServed(AdaptiveBundleOfferBase offer)
    {
        var type = offer.GetType();
        // An offer marked for another creator is just left out. One that has no marker interface
        // beyond IBundleOffer is an error, as no creator could claim it.
        if (type.GetInterfaces().Any(marker => marker != typeof(IBundleOffer) && marker.IsAssignableTo(typeof(IBundleOffer))))
            return offer is TBundleOffer;
        throw new InvalidOperationException(
            $"Class {type.FullName} doesn't implement any suitable interface that would extend {typeof(IBundleOffer).FullName}");
    }

    void OnShowedBundle(BundleOfferBase offer)
    {
        // The old listener has to go first: the look that follows skips ids still in the
        // dictionary.
        if (activeListeners.Remove(offer.Id, out var listener)) listener.Dispose();
        TryAddOrRemoveListeners();
    }

    void TryAddOrRemoveListeners()
    {
        untilLook = LookEvery;
        // At the limit, say 3 active offers of 3, even the waiting listeners are dropped. Below
        // it, all offers whose cooldown is over get one, not just as many as there are free
        // places.
        if (module.GetActiveBundleOffersCount() >= config.maxOffersCount)
        {
            DropListeners();
            return;
        }
        foreach (var offer in bundles)
            if (!activeListeners.ContainsKey(offer.Id) && module.IsCooldownComplete(offer)) AddListener(offer);
    }

    void AddListener(AdaptiveBundleOfferBase offer)
    {
        activeListeners[offer.Id] = factory.Create(offer, () => module.AddReadyToShowAdaptiveBundle(offer.Id));
        module.RemoveShowedDuringThisSession(offer.Id);
    }

    void DropListeners()
    {
        foreach (var listener in activeListeners.Values) listener.Dispose();
        activeListeners.Clear();
    }
}

public sealed class MetaBundleOfferListenerCreator(
    Scope hub, BundleOffersModule module, GlobalBundleOffersConfig config, BundleOfferListenerFactory factory, IStoreManager store)
    : BaseBundleOfferListenerCreator<IMetaBundleOffer>(hub, module, config, factory, store);

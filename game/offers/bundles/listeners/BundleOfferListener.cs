namespace Meta.BundleOffersSystem;

public interface IBundleOfferListener : IDisposable
{
    /// <summary>Called in every frame, so it must not allocate anything.</summary>
    void Update();
}

/// <summary>Watches for what makes an adaptive offer timely, and reports it one time.</summary>
public abstract class BundleOfferListener<TBundle>(TBundle bundle, Action? onReady)
    : IBundleOfferListener where TBundle : AdaptiveBundleOfferBase
{
    public bool IsReady { get; private set; }

    protected TBundle Bundle => bundle;
    protected IDisposable? Subscription { get; init; }

    public virtual void Update() { }

    public void Dispose()
    {
        Subscription?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void MarkAsReadyToShow()
    {
        if (IsReady) return;
        IsReady = true;
        onReady?.Invoke();
    }

    /// <summary>Lets it report again, because the reason for the offer has passed before it was shown.</summary>
    protected void MarkAsNotReady() => IsReady = false;
}

/// <summary>Knows which listener belongs to which class of offer.</summary>
public sealed class BundleOfferListenerFactory(Scope hub)
{
    public IBundleOfferListener Create(AdaptiveBundleOfferBase bundle, Action? onReady)
    {
        var events = hub.Get<EventBroker>();
        IBundleOfferListener listener = bundle switch
        {
            AccountTreeUpgradeNotEnoughBundleOffer offer => new AccountTreeUpgradeNotEnoughBundleOfferListener(offer, onReady, events),
            ItemUpgradeNotEnoughBundleOffer offer => new ItemUpgradeNotEnoughBundleOfferListener(offer, onReady, events),
            ResourcesSpentWhileInShopBundleOffer offer => new ResourcesSpentWhileInShopBundleOfferListener(offer, onReady, events),
            ItemMergeBundleOffer offer => new ItemMergeBundleOfferListener(offer, onReady, events),
            SubscriptionDroneBundleOffer offer => new SubscriptionDroneBundleOfferListener(offer, onReady),
            FrameBundleOffer offer => new FrameOfferBundleOfferListener(offer, onReady),
            TemporaryEventBundleOffer offer => new TemporaryEventBundleOfferListener(offer, onReady),
            _ => throw new ArgumentOutOfRangeException(nameof(bundle), bundle, "no listener serves its class"),
        };
        hub.Inject(listener);
        return listener;
    }
}

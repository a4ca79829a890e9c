/*
 * Decides which gifts can be offered and hands each out once. Start reads the remote switches, and
 * every availability check then combines the saved set of accepted ids, those switches with the
 * current time, and the gift's locks. Taking a gift arrives as a purchase in Handle, which records
 * the id, publishes the event and gives the rewards.
 */
namespace Meta.GiftOffers.Core;

public sealed class GiftOffersState : StateBase
{
    public HashSet<string> acceptedGiftOffers { get; set; } = [];
}

public readonly record struct OnGiftOfferAccepted(GiftOfferBase Gift);

/// <summary>Presents that are offered at the dock until they are taken.</summary>
public sealed class GiftOffersModule(
    GiftOffersState state, GlobalGiftOffersConfig config, IRemoteConfigProvider remote,
    OfferRewards grants, LocksResolver locks, ITimeProvider time,
    EventBroker events, Log log) : MetaModuleBase<GiftOffersState>(state), IPurchaseHandler<GiftOfferBase>, IStart
{
    /// <summary>
    /// Equal priorities keep the order of the config, because OrderBy is stable.
    /// </summary>
    readonly GiftOfferBase[] giftOffers = [.. config.GiftOffers.OrderBy(gift => gift.GiftPriority)];
    readonly RemoteOfferSwitches switches = new();

    public bool IsHasAvailableGiftOffers
    {
        get
        {
            foreach (var gift in giftOffers)
                if (IsGiftAvailable(gift)) return true;
            return false;
        }
    }

    public void Start() => UpdateRemoteConfigData();

    /// <summary>
    /// Replaces all earlier switches, so it can be called again when the remote value changes.
    /// </summary>
    public void UpdateRemoteConfigData() =>
        switches.Read(remote.GetValue(config.RemoteConfigKey), giftOffers.Select(gift => gift.RemoteConfigOfferId), log);

    public bool IsGiftAccepted(GiftOfferBase gift) => State.acceptedGiftOffers.Contains(gift.Id);

    /// <summary>
    /// A gift without an id finds no entry and so counts as off.
    /// </summary>
    public bool IsRemoteConfigOfferAvailable(GiftOfferBase gift) =>
        switches.StatusOf(gift.RemoteConfigOfferId, time.GetTime()) == RemoteOfferStatus.On;

    /// <summary>
    /// An accepted gift is out at once, and the remote switch matters only to gifts that ask for
    /// it. After that one open lock is enough: with two locks, the second open, the loop returns
    /// true on its second pass.
    /// </summary>
    public bool IsGiftAvailable(GiftOfferBase gift)
    {
        if (IsGiftAccepted(gift) || (gift.IsRemoteConfigControlled && !IsRemoteConfigOfferAvailable(gift))) return false;
        for (int i = 0; i < gift.ShowConditions.Count; i++)
            if (locks.IsUnlocked(gift.ShowConditions[i])) return true;
        // Reached when no lock was open: true only if there were no locks at all.
        return gift.ShowConditions.Count == 0;
    }

    public List<GiftOfferBase> GetAvailableBundleOffers() => [.. giftOffers.Where(IsGiftAvailable)];

    public bool CanSell(GiftOfferBase item) => !IsGiftAccepted(item);

    public void Handle(GiftOfferBase item, Purchase purchase)
    {
        // Add returns false for an id already in the set, so a repeated purchase of the same gift
        // stops below without giving anything twice.
        purchase.GrantsOwnRewards = State.acceptedGiftOffers.Add(item.Id);
        if (!purchase.GrantsOwnRewards) return;
        State.SetChanged();
        events.Publish(new OnGiftOfferAccepted(item));
        if (item.RewardDatas.Count == 0) log.Error($"Rewards for {item.Id} not found");
        grants.Give(item.RewardDatas, RewardSource.GiftOffer);
    }
}

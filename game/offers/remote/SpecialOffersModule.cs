/*
 * Keeps the special offers: which are switched on, which were shown since the start and which were
 * bought. Start reads the remote switches; windows then ask for available offers, report a showing
 * through ProcessOfferShown, and a purchase ends in Handle. Received ids are saved in the state,
 * while the list of shown offers lives only in memory. What makes an offer available is worked out
 * in the other part of the class.
 */
namespace Meta.SpecialOffers.Core;

public sealed class SpecialOffersState : StateBase
{
    public HashSet<string> ReceivedOffers { get; set; } = [];
}

public readonly record struct OnOfferRecived(DefaultSpecialOffer Offer);

public readonly record struct OnOfferShown(DefaultSpecialOffer Offer);

/// <summary>
/// Offers that the remote configuration switches on. One that was not bought is offered again after the next start of the game.
/// </summary>
public sealed partial class SpecialOffersModule(
    SpecialOffersState state, GlobalSpecialOffersConfig config, IRemoteConfigProvider remote, OfferRewards grants, LocksResolver locks,
    ITimeProvider time, SavesManager saves, RandomStreams streams, EventBroker events, Log log)
    : MetaModuleBase<SpecialOffersState>(state), IPurchaseHandler<DefaultSpecialOffer>, IStart
{
    /// <summary>
    /// Sorted once, so the first available offer is also the one with the lowest Priority.
    /// </summary>
    readonly DefaultSpecialOffer[] offers = [.. config.Offers.OrderBy(offer => offer.Priority)];
    readonly List<DefaultSpecialOffer> offersShownInSession = [];
    readonly RemoteOfferSwitches switches = new();
    readonly Random random = streams["SpecialOffers"];

    public IReadOnlyList<DefaultSpecialOffer> OffersShownInSession => offersShownInSession;

    /// <summary>
    /// Stops at the first available offer, so those after it are neither checked nor logged by this
    /// call.
    /// </summary>
    public bool IsHasAvailableOffers
    {
        get
        {
            foreach (var offer in offers)
                if (IsOfferAvailableToShow(offer)) return true;
            return false;
        }
    }

    public void Start() => UpdateRemoteConfigData();

    public void UpdateRemoteConfigData()
    {
        var value = remote.GetValue(config.RemoteConfigKey);
        if (value.IsValid) log.Info($"[SpecialOffersModule] Remote config '{value.Key}': {value.GetString()}");
        else log.Warn($"[SpecialOffersModule] Remote config '{value.Key}' is not available, special offers disabled");
        // Runs for an invalid value too: Read then clears the old entries and adds none, which
        // turns the offers off.
        switches.Read(value, offers.Select(offer => offer.ConfigOfferId), log);
    }

    public bool IsOfferReceived(DefaultSpecialOffer offer) => State.ReceivedOffers.Contains(offer.Id);

    public List<DefaultSpecialOffer> GetAvailableOffers(bool includeReceived = false) =>
        [.. offers.Where(offer => IsOfferAvailableToShow(offer, includeReceived))];

    public void ProcessOfferShown(DefaultSpecialOffer offer)
    {
        // An offer that is not in the config leaves no trace, neither in the list nor as an event.
        if (!offers.Contains(offer)) return;
        // A second showing adds nothing to the list but still publishes the event below.
        if (!offersShownInSession.Contains(offer)) offersShownInSession.Add(offer);
        events.Publish(new OnOfferShown(offer));
    }

    /// <summary>
    /// Only an earlier receipt blocks the sale; locks and remote dates are not looked at here.
    /// </summary>
    public bool CanSell(DefaultSpecialOffer item) => !IsOfferReceived(item);

    /// <summary>RewardDatas and RandomRewards are not scaled, because the window has shown fixed numbers.</summary>
    public void Handle(DefaultSpecialOffer item, Purchase purchase)
    {
        // The receipt is recorded before the rewards are given, and its event closes the offer's
        // window.
        ReceiveOffer(item);
        grants.Give([.. item.RewardDatas, .. Draw(item.RandomRewards)], RewardSource.SpecialOffer);
        // Saving comes after both the receipt and the rewards, so that one save holds them
        // together. Handle does not wait for it.
        _ = saves.Save(sendToServer: true);
    }

    void ReceiveOffer(DefaultSpecialOffer offer)
    {
        State.ReceivedOffers.Add(offer.Id);
        State.SetChanged();
        events.Publish(new OnOfferRecived(offer));
    }

    /// <summary>
    /// Each group makes Amount separate draws from its list, so the same entry can come up again:
    /// groups of 2 and 1 make three draws. A draw without an entry, or with a count of 0, adds
    /// nothing, and an Amount of 0 draws nothing.
    /// </summary>
    List<ResourceRewardData> Draw(IReadOnlyList<SpecialOfferRandomRewards> groups)
    {
        List<ResourceRewardData> drawn = [];
        foreach (var group in groups)
            for (int i = 0; i < group.Amount; i++)
                if (group.Set.list.RandomElementByWeight(random) is { resCount: > 0 } entry)
                    drawn.AddReward(new(entry.resource, entry.resCount, entry.grade));
        return drawn;
    }
}

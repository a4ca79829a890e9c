/*
 * Pays prices from the player's resources and turns a shortage into an exchange offer. When a
 * valid price cannot be paid, the finder looks for a deal, which goes out on the message bus as a
 * ResourceExchangeRequest. The offer itself moves no resources: only a later TryExchange takes the
 * deal's price and adds its reward.
 */
namespace Meta.GameResources;

/// <summary>As a condition it is true only when the price was paid.</summary>
public readonly record struct SpendResult(SpendResult.Status Value)
{
    public enum Status { False = 0, True = 1, FalseCanExchange = 2 }

    public static readonly SpendResult False = new(Status.False), True = new(Status.True), FalseCanExchange = new(Status.FalseCanExchange);

    /// <summary>
    /// FalseCanExchange converts to false too: an offer was sent, but nothing was paid.
    /// </summary>
    public static implicit operator bool(SpendResult result) => result.Value == Status.True;
}

public readonly record struct ResourceExchangeRequest(ExchangeDeal deal, bool isEnough);

/// <summary>Pays from GameResourcesModule, and offers an exchange to a player who has too little.</summary>
public sealed class GameResourcesModuleWithExchange(
    ResourceExchangeDealFinder finder, GlobalMessageBus bus, GameResourcesModule resources, SavesManager saves, EventBroker events)
{
    public const string Source = "ResourceExchange";

    public bool Has(IPriceData price) => resources.Has(price);
    public bool Has(IPriceElement element) => resources.Has(element);
    public int Count(GameResourceBase resource) => resources.Count(resource);

    public SpendResult TrySpend(IPriceElement element, string source) => TrySpend(new PriceData(element.Res, element.Count), source);

    /// <summary>Opens the exchange window when the player is short. He has to start the purchase again after the exchange.</summary>
    public SpendResult TrySpend(IPriceData price, string source) =>
        resources.TrySpend(price, source) ? SpendResult.True : price.IsValid
            && TryShowExchangeDeal(price) ? SpendResult.FalseCanExchange : SpendResult.False;

    public bool CanExchangeDeal(IPriceElement element) => finder.TryFindClosestDeal(element, out _, out _);

    /// <summary>
    /// Any stops at the first resource that yields a deal, so one call sends at most one offer.
    /// Resources the player has enough of yield none. A total beyond uint is clamped.
    /// </summary>
    public bool TryShowExchangeDeal(IPriceData price) =>
        price.Price.Any(
            element => TryShowExchangeDeal(new PriceData.PriceElement(element.Res, uint.CreateSaturating(price.Total(element.Res)))));

    public bool TryShowExchangeDeal(IPriceElement element)
    {
        if (!finder.TryFindClosestDeal(element, out var deal, out bool isEnough)) return false;
        // Sent even when isEnough is false, so true means offered, not affordable.
        bus.PushMessage(new ResourceExchangeRequest(deal, isEnough));
        return true;
    }

    public bool TryExchange(ExchangeDeal deal)
    {
        using var step = saves.InOneStep();
        // Spends through the inner module, so a failed payment here opens no further offer.
        if (!resources.TrySpend(deal.price, Source)) return false;
        var reward = deal.reward.ToRewardData();
        // Set before publishing, so that the event's reward carries the Guid.
        reward.Guid = resources.Add(reward);
        events.Publish(new RewardsClaimedEvent(reward, Source));
        return true;
    }
}

namespace Data.GameResources;

/// <summary>
/// What can be bought on the spot when the player is short of it. Of several deals he is offered the first that he can
/// pay, or else the last.
/// </summary>
public sealed class ResourceExchangeConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<ExchangeDeal> deals { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        foreach (var deal in deals)
            if (deal.reward.resCount < 1 || deal.price.count < 1) fault($"the deal for {deal.reward.resource} gives or costs nothing");
    }
}

public sealed class ExchangeDeal
{
    public required ExchangeReward reward { get; init; }
    public required PriceData.PriceElement price { get; init; }

    public static ExchangeDeal operator *(ExchangeDeal deal, int factor) => new()
    {
        reward = new() { resource = deal.reward.resource, resCount = int.CreateSaturating((long)deal.reward.resCount * factor) },
        price = deal.price * factor,
    };

    public sealed class ExchangeReward
    {
        public required GameResource resource { get; init; }
        public required int resCount { get; init; }

        public ResourceRewardData ToRewardData() => new(resource, resCount);
    }
}

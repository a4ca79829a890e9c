namespace Data.SpecialOffers;

/// <summary>An offer of the store that the remote configuration switches on. It is bought one time.</summary>
public sealed class DefaultSpecialOffer : ByRealShopData, IWithOwnGoods, IUIOverridePrefabName
{
    public required string ConfigOfferId { get; init; }
    /// <summary>All must be open.</summary>
    public IReadOnlyList<Lock> ShowConditions { get; init; } = [];
    /// <summary>The lowest comes first.</summary>
    public int Priority { get; init; }
    /// <summary>In percent; only shown.</summary>
    public float Discount { get; init; }
    public IReadOnlyList<ResourceRewardData> RewardDatas { get; init; } = [];
    public IReadOnlyList<SpecialOfferRandomRewards> RandomRewards { get; init; } = [];
    public string? OverridePrefabName { get; init; }
    public SpecialOfferVisual Visual { get; init; } = new();

    /// <summary>What is wrong with the definition, so that it is never offered; null if nothing is.</summary>
    public string? Flaw => Discount >= 100 ? "a discount of 100 % or more" : GivesNothing ? "no rewards" : null;

    bool GivesNothing => RewardDatas.Count + RandomRewards.Count + rewards.Count == 0 && reward is null;

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.SpecialOffer;
}

/// <summary>Rewards that are drawn from a set's list at the purchase.</summary>
public sealed class SpecialOfferRandomRewards
{
    public required RewardsSet Set { get; init; }
    public int Amount { get; init; } = 1;
}

/// <summary>What the window shows. It is not tied to what is given.</summary>
public sealed class SpecialOfferVisual
{
    public string HeaderText { get; init; } = "";
    public bool IsHeaderTextLocalized { get; init; }
    [Names(Asset.Text)] public string? HeaderKey => IsHeaderTextLocalized ? HeaderText : null;
    public IReadOnlyList<OfferRewardVisual> Rewards { get; init; } = [];
}

public sealed class OfferRewardVisual
{
    [Names(Asset.Picture)] public required string Icon { get; init; }
    public int Amount { get; init; }
    /// <summary>The grade whose colours its cell has.</summary>
    public Grade Background { get; init; } = Grade.Rare;
}

public sealed class GlobalSpecialOffersConfig : Definition, IDefinitionSingle
{
    public required string RemoteConfigKey { get; init; }
    public IReadOnlyList<DefaultSpecialOffer> Offers { get; init; } = [];
    /// <summary>Until the window's close button works.</summary>
    public float MinShowSeconds { get; init; } = 3;
}

namespace Data.MetaOffers;

/// <summary>A small reward for an advertisement.</summary>
public sealed class MetaOffer : Definition, IRandomByWeight, ILocalizableItem
{
    /// <summary>Its name in analytics.</summary>
    public required string defId { get; init; }
    [Names(Asset.Picture)] public required string iconImage { get; init; }
    public int weight { get; init; } = 1;
    /// <summary>All are given, but the window shows only the first.</summary>
    public required IReadOnlyList<ResourceRewardData> offerRewards { get; init; }
    public Lock? displayLock { get; init; }
    /// <summary>The advertisement triples the reward. Without it, the player gets the plain one.</summary>
    public bool shouldShownWithx3 { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
    int IRandomByWeight.Weight => weight;

    protected override void Check(Action<string> fault)
    {
        if (offerRewards.Count == 0) fault("it gives nothing");
    }
}

/// <summary>What the bottle at the dock may hold.</summary>
public sealed class MetaOffersConfig : Definition, IDefinitionSingle
{
    public Lock? startLock { get; init; }
    [Names(Asset.Picture)] public required string iconToDisplay { get; init; }
    /// <summary>Time from one opened bottle to the next.</summary>
    public SerializedTime displayDelay { get; init; }
    public int maxDisplayCountPerDay { get; init; }
    public IReadOnlyList<MetaOffer> metaOffers { get; init; } = [];
    /// <summary>How long a bottle that was not opened comes back with the same offer.</summary>
    public SerializedTime displayTime { get; init; }
}

/// <summary>The offer for a player who lacks only the coins for an upgrade.</summary>
public sealed class NoResourceOfferConfig : Definition, IDefinitionSingle
{
    public Lock? startLock { get; init; }
    public required MetaOffer offerToShow { get; init; }
    /// <summary>In one visit to the dock.</summary>
    public int availableDisplayCountPerMeta { get; init; }
    public SerializedTime displayDelay { get; init; }
}

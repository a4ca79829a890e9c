namespace Meta.Shop;

/// <summary>What a player gets, in crystals, for an order of the store that can no longer be delivered.</summary>
public sealed class PaidBackConfig : Definition, IDefinitionSingle
{
    public required int CountPerDollar { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }
}

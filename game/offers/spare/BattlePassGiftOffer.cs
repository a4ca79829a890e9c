namespace Data.GiftOffers;

/// <summary>A gift like any other, which notes the pass that it is about.</summary>
public sealed class BattlePassGiftOffer : GiftOfferBase
{
    public BattlePassType BattlePassType { get; init; }
    public BattlePassPlaceType BattlePassPlaceType { get; init; }
}

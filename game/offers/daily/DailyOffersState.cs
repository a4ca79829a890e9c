namespace Meta.DailyOffers;

public sealed class DailyOffersState : StateBase
{
    public int periodsCount { get; set; }
    /// <summary>Boards of this period on which something was bought in the store.</summary>
    public int firstBuyCount { get; set; }
    public List<int> receivedRewards { get; set; } = [];
    /// <summary>Today's board, by the slot's id; empty until it is first looked at.</summary>
    public Dictionary<string, PossibleOfferData> newSlots { get; set; } = [];
}

public sealed class PossibleOfferData
{
    public bool wasBought { get; set; }
    public string? possibleOfferId { get; set; }
    [Within(0, DailyOffersModule.OverlayCount - 1)] public int overlayId { get; set; }
    public bool isFree { get; set; }
}

public readonly record struct OnPeriodUpdated;

/// <summary>A slot was bought, or the board was wiped for a new day.</summary>
public readonly record struct DailyBoardChanged;

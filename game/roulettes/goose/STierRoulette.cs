/*
 * Defines the Golden Goose board with its ticket prices, and gives the player the starting
 * tickets. The price tier follows from how many cells are claimed, and the module marks the offer
 * while the player can afford a roll.
 */
namespace Roulettes;

public sealed class STierRouletteTicketPrice
{
    /// <summary>It is on offer until more cells than this are claimed.</summary>
    public required int SpunCountInclusive { get; init; }
    public required ByRealShopData ByRealShopData { get; init; }
}

/// <summary>A board that is never reset, and whose tickets grow dearer as it empties.</summary>
public sealed class STierRoulette : PaidRoulette, IDefinitionSingle
{
    public required IReadOnlyList<STierRouletteTicketPrice> STierRouletteTicketPrices { get; init; }
    public required ResourceRewardData FreeTicketsAtStart { get; init; }

    /// <summary>
    /// Takes the first tier that reaches the count, so tiers must be listed in rising order. With
    /// tiers at 3 and 6, a count of 3 gives the first, 4 the second, and 9 falls back to the last.
    /// </summary>
    public ByRealShopData GetByRealShopData(int spunCount) =>
        (STierRouletteTicketPrices.FirstOrDefault(tier => tier.SpunCountInclusive >= spunCount)
            ?? STierRouletteTicketPrices[^1]).ByRealShopData;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (STierRouletteTicketPrices.Count == 0) fault("no tickets are on sale");
    }
}

public sealed class STierPaidRouletteModule(STierPaidRouletteState state, SpinServices services, STierRoulette roulette)
    : RouletteModuleBase<STierPaidRouletteState>(state, services), IBundleOfferMark, IStart
{
    public bool ShouldShowPoi(BundleOfferBase offer) =>
        offer is STierRouletteBundleOffer && roulette.AffordableRolls(Services.Resources) > 0;

    void IStart.Start()
    {
        // Starting happens again and again, but the gift is given once; tickets and flag are saved
        // in one step.
        if (State.wasFreeTicketsGiven) return;
        using var step = Services.Saves.InOneStep();
        Services.Resources.Add(roulette.FreeTicketsAtStart);
        State.wasFreeTicketsGiven = true;
        State.SetChanged();
    }
}

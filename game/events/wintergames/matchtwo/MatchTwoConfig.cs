/*
 * Defines the data that the pairs game runs on, chiefly the refill price, the pieces with their
 * targets and rewards, and the points by group size. The module draws pieces from Snows by weight,
 * scores a cleared group through GetPointsForMergeCount and divides points by RequiredCountToBuy
 * to find full targets. Check reports entries that would upset these steps.
 */
namespace Meta.NewYearEvents;

/// <summary>
/// SnowView indexes its tile colours by these numbers; None marks an empty cell.
/// </summary>
public enum SnowType { None = 0, Candy = 1, GoldBomb = 2, Cookie = 3, CatToy = 4, Hat = 5 }

/// <summary>A kind of piece, and what its points are exchanged for.</summary>
public sealed class Snow : IRandomByWeight
{
    public required SnowType SnowType { get; init; }
    public int Weight { get; init; } = 1;
    public required int RequiredCountToBuy { get; init; }
    public required ResourceRewardData RewardForBuy { get; init; }
    [Names(Asset.Picture)] public required string Icon { get; init; }
}

/// <summary>What a group of at least that size scores.</summary>
public sealed class PointsForMergeCount
{
    public required int FloorMergeCount { get; init; }
    public required int Points { get; init; }
}

public sealed class MatchTwoConfig : Definition, IDefinitionSingle
{
    /// <summary>All of its resource is taken from the player when the festival ends.</summary>
    public required PriceData.PriceElement PriceForRefill { get; init; }
    public required IReadOnlyList<Snow> Snows { get; init; }
    public required IReadOnlyList<PointsForMergeCount> PointsForMergeCount { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }

    /// <summary>
    /// Relies on rising sizes: with rows for 2 and 4, a group of 3 gets the points of row 2, and a
    /// single piece gets 0.
    /// </summary>
    public int GetPointsForMergeCount(int size) =>
        PointsForMergeCount.TakeWhile(row => row.FloorMergeCount <= size).LastOrDefault()?.Points ?? 0;

    protected override void Check(Action<string> fault)
    {
        if (PriceForRefill.Res is not ChristmasBoosterResource) fault($"{PriceForRefill.Res.Id} would be taken away at the festival's end");
        // Sorted, the kinds must equal the enum without None, so a missing or doubled kind fails.
        if (!Snows.Select(snow => snow.SnowType).Order().SequenceEqual(Enum.GetValues<SnowType>().Skip(1)))
            fault("each kind must be there once");
        // ClaimableRewards divides by this number.
        if (Snows.Any(snow => snow.RequiredCountToBuy < 1)) fault("a reward must ask for points");
        if (PointsForMergeCount.Zip(PointsForMergeCount.Skip(1)).Any(pair => pair.First.FloorMergeCount >= pair.Second.FloorMergeCount))
            fault("the sizes of the points' table must grow");
    }
}

using static Data.GameResources.PriceData;

namespace Data.Farm;

/// <summary>What can grow on a farm.</summary>
public interface ICrop : IRandomByWeight
{
    string Id { get; }
    SerializedTime GrowingTime { get; }
}

/// <summary>The plots of a farm. Whatever grows on them is called a pumpkin.</summary>
public abstract class FarmConfigBase : Definition
{
    public required int MaxPumpkinCount { get; init; }
    /// <summary>The price of sowing one plot.</summary>
    public required PriceElement PriceElement { get; init; }
    /// <summary>An advertisement can end the wait once no more than this share of it is left.</summary>
    public float MinProgressToClaimByAds { get; init; }
    public IReadOnlyList<PumpkinProgress> PumpkinProgresses { get; init; } = [];
    public abstract IReadOnlyList<ICrop> Crops { get; }

    /// <summary>`progress`: 0 when sown, 1 when ripe.</summary>
    public PumpkinProgress? GetPumpkinProgress(float progress)
    {
        for (int i = 0; i < PumpkinProgresses.Count; i++)
            if (PumpkinProgresses[i].ProgressToShowUntil > progress) return PumpkinProgresses[i];
        return null;
    }

    protected override void Check(Action<string> fault)
    {
        if (!PumpkinProgresses.SequenceEqual(PumpkinProgresses.OrderBy(stage => stage.ProgressToShowUntil)))
            fault("the stages of growth must be in order");
    }

    protected static bool IsEmptyOrRepeats<T>(IReadOnlyList<T> list) => list.Count == 0 || list.Distinct().Count() < list.Count;
}

public sealed class PumpkinProgress
{
    public required float ProgressToShowUntil { get; init; }
    [Names(Asset.Picture)] public required string Icon { get; init; }
}

public sealed class FarmConfig : FarmConfigBase
{
    /// <summary>How many vegetables a row of the basket holds. It names one price for all of them.</summary>
    public const int VegetablesInRow = 3;

    public required IReadOnlyList<Vegetable> Vegetables { get; init; }
    public override IReadOnlyList<ICrop> Crops => Vegetables;
    /// <summary>How long a place stays empty after a visit.</summary>
    public SerializedTime TraderCooldown { get; init; }
    public required Trader FirstTrader { get; init; }
    public required IReadOnlyList<Trader> TradersPool { get; init; }
    public int MaxPlaceCount { get; init; } = 2;
    public required PriceElement PlacePrice { get; init; }
    public SerializedTime GrowReduceTimeByAds { get; init; }
    public SerializedTime GrowReduceAdsCooldown { get; init; }

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (IsEmptyOrRepeats(Vegetables) || IsEmptyOrRepeats(TradersPool)) fault("it needs vegetables and traders, each once");
        if (TradersPool.Count < MaxPlaceCount) fault("there are more places than traders");
        if (Vegetables.Chunk(VegetablesInRow).Any(row => row.DistinctBy(one => (one.SellCost, one.BuyCost)).Count() > 1))
            fault("the vegetables of a row must cost the same");
    }
}

public sealed class Vegetable : Definition, ICrop
{
    public int Weight { get; init; } = 1;
    public required GameResourceBase Resource { get; init; }
    public required SerializedTime GrowingTime { get; init; }
    /// <summary>What one counts for in the exchange: `SellCost` when the player gives it, `BuyCost` when he gets it.</summary>
    public required int SellCost { get; init; }
    public required int BuyCost { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (SellCost <= 0 || BuyCost <= 0) fault("its costs must be above zero");
    }
}

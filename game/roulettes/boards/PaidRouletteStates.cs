// This namespace hides the class of its name, so only the saved classes lie in it.
namespace Meta.PaidRoulette;

public sealed class RouletteData
{
    public string id { get; set; } = "";
    public HashSet<int> claimedIndices { get; set; } = [];
}

public abstract class PaidRouletteStateBase : StateBase
{
    public List<RouletteData> rouletteDataNewList { get; set; } = [];
}

/// <summary>Of the supply run.</summary>
public sealed class PaidRouletteState : PaidRouletteStateBase
{
    [Within(0)] public int superRoulettePoints { get; set; }
}

public sealed class HalloweenRouletteState : PaidRouletteStateBase;

public sealed class MetaShopRouletteState : PaidRouletteStateBase;

public sealed class MetaRouletteState : PaidRouletteStateBase
{
    [Within(0)] public int freeCountRolled { get; set; }

    /// <summary>The least of all dates until the first period begins.</summary>
    public TimeMark startPeriodTime { get; set; }
    public bool isFirstTime { get; set; }
    public TimeMark lastAdsWatchedDate { get; set; }
}

public sealed class STierPaidRouletteState : PaidRouletteStateBase
{
    public bool wasFreeTicketsGiven { get; set; }
}

// This namespace hides the class PaidRoulette, so it holds only classes whose names are saved.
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

/// <summary>The boards of the supply run.</summary>
public sealed class PaidRouletteState : PaidRouletteStateBase
{
    [Within(0)] public int superRoulettePoints { get; set; }
}

public sealed class HalloweenRouletteState : PaidRouletteStateBase;

public sealed class MetaShopRouletteState : PaidRouletteStateBase;

public sealed class MetaRouletteState : PaidRouletteStateBase
{
    [Within(0)] public int freeCountRolled { get; set; }

    /// <summary>Not set until the first period begins.</summary>
    public TimeMark startPeriodTime { get; set; }
    public bool isFirstTime { get; set; }
    public TimeMark lastAdsWatchedDate { get; set; }
}

public sealed class STierPaidRouletteState : PaidRouletteStateBase
{
    public bool wasFreeTicketsGiven { get; set; }
}

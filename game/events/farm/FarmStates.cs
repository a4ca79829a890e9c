namespace Meta.Farm;

public abstract class FarmStateBase : StateBase
{
    /// <summary>The sown plots, by their place.</summary>
    public Dictionary<int, PumpkinData> pumpkinsData { get; set; } = [];
}

public sealed class PumpkinData
{
    /// <summary>A speed-up moves this into the past.</summary>
    public TimeMark startDate { get; set; }
    public string pumpkinId { get; set; } = "";
}

public sealed class FarmState : FarmStateBase
{
    /// <summary>The traders' places that the player owns.</summary>
    public List<PlaceData> places { get; set; } = [];
    /// <summary>When an advertisement last sped the plots up; not set while the next one may be watched.</summary>
    public TimeMark growReduceAdsCooldownDate { get; set; }
}

public sealed class PlaceData
{
    /// <summary>Not set until the first trader comes.</summary>
    public TimeMark startDate { get; set; }
    /// <summary>It stays while the place rests.</summary>
    public string traderId { get; set; } = "";
    public bool wasFirstTradeBought { get; set; }
    /// <summary>The second and the third trade, each with whether it is bought.</summary>
    public Dictionary<string, bool> tradeIds { get; set; } = [];
}

public sealed class FarmOffersState : StateBase
{
    public int lastClaimedIndex { get; set; } = -1;
}

public sealed class FarmShopState : StateBase
{
    [Within(0)] public int setIndex { get; set; }
    public List<int> claimedIndices { get; set; } = [];
}

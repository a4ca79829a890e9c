namespace Data.LevelData;

/// <summary>A rest between fights. One angel and one shop are drawn, and put on the way points of these names.</summary>
public sealed class PitStopLevelData : BaseLevelData
{
    public string angelWayPointNameToSpawn = "";
    public PitStopAngelData[] angelData = [];
    public string shopWayPointNameToSpawn = "";
    public PitStopShopData[] shopData = [];

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        const int MinCount = 50;
        foreach (var angel in angelData)
            if (!angel.thirdSlot.Any(card => card.maxCountPerSession is < 0 or >= MinCount))
                fault($"a \"thirdSlot\" also stands in for the others: it needs a card that can be taken {MinCount} times");
    }

    internal override void CheckAgainst(SceneCheck scene)
    {
        if (angelData.Length > 0) scene.CheckObject(angelWayPointNameToSpawn, "the angel's way point");
        if (shopData.Length > 0) scene.CheckObject(shopWayPointNameToSpawn, "the shop's way point");
    }
}

/// <summary>Somebody who offers three cards, one out of each list.</summary>
public sealed class PitStopAngelData
{
    public required SceneObject unit;
    public float activateRadius = 1.6f;
    public QuickBuff[] firstSlot = [], secondSlot = [];
    /// <summary>Also stands in where another list has nothing left.</summary>
    public required QuickBuff[] thirdSlot;
}

/// <summary>Somebody who sells boosters.</summary>
public sealed class PitStopShopData
{
    public required SceneObject unit;
    public float activateRadius = 1;
    public BuyableBoosterData[] items = [];
}

public sealed class BuyableBoosterData : Definition, IOldShopData
{
    [Names(Asset.Picture)] public required string icon;
    public required BoosterEffectData booster;
    public required PriceData price;
    /// <summary>How often it can be bought in a run.</summary>
    public int maxBuyCount = 3;
    public Lock? buyLock;
    [Names(Asset.Text)] public string? OpensKey => buyLock?.DescLocalizationKey;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
}

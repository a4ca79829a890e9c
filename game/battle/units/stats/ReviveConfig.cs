namespace Battle;

/// <summary>How often a hero may get up again in a run, and at what price.</summary>
public sealed class ReviveConfig : Definition, IDefinitionSingle
{
    public Lock? showLock;
    public required PriceData.PriceElement reviveCost;
    public int maxRevivesPerSessionAds = 1;
    public int maxRevivesPerSessionRes = 1;
    public float invulnerabilityTimeAfterRevive = 2;
    public float hpPercentAfterRevive = 1;
    public bool isFreeReviveAvailable = true;
}

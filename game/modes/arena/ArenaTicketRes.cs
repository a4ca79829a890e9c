namespace Data.GameResources;

/// <summary>What a battle in the arena costs, and how often a day more can be had.</summary>
public sealed class ArenaTicketRes : GameResource, IDefinitionSingle
{
    public AdRestoreSettings AdSettings { get; init; } = new();
    public BuyPriceRestoreSettings PriceSettings { get; init; } = new();
}

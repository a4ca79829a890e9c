using static Art.Shapes.Tints;

namespace Art.Shapes;

/// <summary>The second place of episode 2.</summary>
sealed class FishMarketArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["market_floor"] = new(FishMarket.Floor),
        ["market_hall"] = new(FishMarket.Hall),
        ["market_arcade"] = new(FishMarket.Arcade),
        ["market_stall"] = new(kit => MarketProps.Stall(kit, Blue)),
        ["market_stall_green"] = new(kit => MarketProps.Stall(kit, FishMarket.Tarp)),
        ["market_counter"] = new(MarketProps.Counter),
        ["market_catch"] = new(MarketProps.Catch),
        ["market_leftovers"] = new(MarketProps.Leftovers),
        ["market_scales"] = new(MarketProps.Scales, MarketProps.ScalesClips),
        ["market_shopper"] = new(MarketProps.Shopper, Gulls.SittingClips),
        ["market_no_gulls"] = new(MarketProps.NoGulls),
    };
}

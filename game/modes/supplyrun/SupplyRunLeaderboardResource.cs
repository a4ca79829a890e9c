namespace Data.GameResources;

/// <summary>What a supply run collects.</summary>
public sealed class SupplyRunLeaderboardResource : GameResource
{
    public bool mustDropAfterSupplyRunLeaderboardReset { get; init; }
}

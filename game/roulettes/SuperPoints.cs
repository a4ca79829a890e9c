namespace Data.GameResources;

/// <summary>Pays for the super board of the supply run's roulette.</summary>
public sealed class SuperRoulettePointsRes : GameResource, IDefinitionSingle;

/// <summary>Pays for the super board of the Halloween roulette; stored like any other resource.</summary>
public sealed class HalloweenSuperRoulettePointsRes : GameResource, IDefinitionSingle;

namespace Data.GameResources;

/// <summary>What the player holds of it is the level of the Halloween pass.</summary>
public sealed class HalloweenResource : GameResource, IEventResource, IDefinitionSingle;

/// <summary>What the player holds of it is the level of the Christmas pass.</summary>
public sealed class ChristmasResource : GameResource, IEventResource, IDefinitionSingle;

/// <summary>Pays for moves in the winter games, and is taken away when the season ends.</summary>
public sealed class ChristmasBoosterResource : GameResource, IEventResource, IDefinitionRoot;

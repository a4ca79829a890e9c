namespace Data.GameResources;

/// <summary>Each one that the player holds is a point in the Halloween pass.</summary>
public sealed class HalloweenResource : GameResource, IEventResource, IDefinitionSingle;

/// <summary>Each one that the player holds is a point in the Christmas pass.</summary>
public sealed class ChristmasResource : GameResource, IEventResource, IDefinitionSingle;

/// <summary>Pays for moves in the winter games, and is taken away when the season ends.</summary>
public sealed class ChristmasBoosterResource : GameResource, IEventResource, IDefinitionRoot;

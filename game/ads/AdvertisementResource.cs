namespace Data.GameResources;

/// <summary>A ticket that is spent instead of watching an advertisement.</summary>
public sealed class AdvertisementResource : GameResource, IDefinitionSingle;

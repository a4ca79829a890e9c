namespace Meta.GameResources;

/// <summary>Published for each box that is opened and each roll that is bought, with the id of the shop item, pack or board.</summary>
public readonly record struct ChestOpenedEvent(string ChestName);

namespace Meta.GameResources;

/// <summary>Once for each box that is opened, and each roll that is bought, with the id of what it came from.</summary>
public readonly record struct ChestOpenedEvent(string ChestName);

namespace Meta.ChestSystem;

/// <summary>Published after `Count` packs were opened at once.</summary>
public readonly record struct PremiumPackOpenedEvent(int Count);

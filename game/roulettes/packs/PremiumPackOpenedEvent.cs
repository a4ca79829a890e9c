namespace Meta.ChestSystem;

/// <summary>After so many packs were opened at once.</summary>
public readonly record struct PremiumPackOpenedEvent(int Count);

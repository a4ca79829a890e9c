namespace Art.Shapes;

/// <summary>The dock's water and square in the festivals. Most starts don't need them.</summary>
sealed class FestiveDeckArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["dock_water_night"] = new(kit => Decks.Harbour(kit, 0x171C52, 0x5A2E86, 0x4A54A8)),
        ["dock_water_ice"] = new(kit => Decks.Harbour(kit, 0x4A8CC8, 0xC8DCF8, 0xD4ECFF)),
        ["dock_square_snow"] = new(kit => Decks.Square(kit, 0x98B4DC, 0xB0C8E8, 0xE8ECFA)),
    };
}

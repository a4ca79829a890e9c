/*
 * Maps names to the builders and clips of the tram and train shapes, and to the portraits taken of
 * them. A portrait knows its shape only by name, so a key renamed in Shapes must be renamed in
 * Pictures too. Both maps are built afresh on each read.
 */
namespace Art.Shapes;

/// <summary>Tram 9 and the Night Train.</summary>
sealed class RailArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["tram"] = new(Tram.Build, Tram.Clips),
        ["tram_street"] = new(Tram.Street, Tram.StreetClips),
        ["tram_drone"] = new(Tram.Drone, Tram.DroneClips),
        ["carriage_floor"] = new(Carriage.Floor),
        ["carriage_walls"] = new(Carriage.Walls),
        ["carriage_front"] = new(Carriage.Front),
        ["carriage_land"] = new(Carriage.Land, Carriage.LandClips),
        ["carriage_seats"] = new(Carriage.Seats),
        ["train_carriage"] = new(kit => Carriage.Outside(kit, 0x4A38C8)),
        ["train_saloon"] = new(kit => Carriage.Outside(kit, 0xB42C50)),
        ["train_engine"] = new(Carriage.Engine),
    };

    /// <summary>
    /// The two tree portraits name shapes that this set doesn't define, so they depend on another
    /// set for "tree" and "lime_tree".
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["tram_icon"] = new Portrait("tram", Turn: -20, Pitch: 12) { Line = 0.5f },
        ["train_carriage_icon"] = FromAbove("train_carriage"),
        ["train_saloon_icon"] = FromAbove("train_saloon"),
        ["train_engine_icon"] = FromAbove("train_engine"),
        ["train_tree_icon"] = new Portrait("tree", Pitch: 45) { Line = 0.6f },
        ["train_lime_tree_icon"] = new Portrait("lime_tree", Pitch: 45) { Line = 0.6f },
    };

    static Portrait FromAbove(string shape) => new(shape, Turn: 0, Pitch: 48) { Line = 0.35f };
}

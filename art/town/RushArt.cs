/*
 * Registers the tram and train shapes, an animated soup bowl, portraits of the rail shapes, and
 * flat icons for medals, errands and agendas. Shapes pairs a builder with its clips, Pictures
 * refers to shapes by name, and Icons holds functions that draw a new kit when called. SoupBowl
 * and Medal do the drawing for their entries, while the other icons are chained in place.
 */
using Art.Pictures;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Shapes;

/// <summary>Tram 9, errands, the Night Train, the Staff Meeting's agenda and the Soup Run.</summary>
sealed class RushArt : ArtSet
{
    /// <summary>
    /// A clip finds its target by part name, so "bowl" in the soup clip must match the part that
    /// SoupBowl opens. Its keys are time, x, y, z: the bowl is 0.14 up at 0.8 seconds, halfway
    /// through the 1.6.
    /// </summary>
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
        ["soup_bowl"] = new(SoupBowl, new() { ["idle"] = Joinery.Rising(1.6f, 1).Move("bowl", (0, 0, 0, 0), (0.8f, 0, 0.14f, 0)) }),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["tram_icon"] = new Portrait("tram", Turn: -20, Pitch: 12) { Line = 0.5f },
        ["train_carriage_icon"] = FromAbove("train_carriage"),
        ["train_saloon_icon"] = FromAbove("train_saloon"),
        ["train_engine_icon"] = FromAbove("train_engine"),
        ["train_tree_icon"] = new Portrait("tree", Pitch: 45) { Line = 0.6f },
        ["train_lime_tree_icon"] = new Portrait("lime_tree", Pitch: 45) { Line = 0.6f },
    };

    /// <summary>
    /// Later parts cover earlier ones, so handles and contents come before the basket in front of
    /// them. A Turn holds for the parts after it until the next Turn, which is why "errand" ends
    /// its tilt with Turn(0) before drawing the upright basket.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["medal_gold"] = () => Medal(Gold),
        ["medal_silver"] = () => Medal(Steel),
        ["medal_bronze"] = () => Medal(Wood),
        ["errand"] = () => new IconKit()
            .Part(Ring(64, 52, 42, 30), Wood, 4).Turn(16, 80, 50).Part(Rect(70, 22, 22, 54, 10), Amber, 5).Turn(0)
            .Part(Disc(46, 54, 19), Gold, 5).Part(Poly(8, 14, 62, 114, 62, 102, 118, 26, 118), Wood, 7)
            .Flat(Rect(28, 86, 72, 5, 2), 0x8C4820).Flat(Rect(32, 101, 64, 5, 2), 0x8C4820).Part(Rect(8, 58, 112, 18, 8), Red, 4),
        ["agenda_minutes"] = () => new IconKit()
            .Part(Rect(20, 16, 88, 104, 10), Wood, 6).Part(Rect(30, 28, 68, 82, 4), White, 2).Part(Rect(44, 8, 40, 24, 7), Steel, 3)
            .Part("M64 44 L88 52 Q88 88 64 100 Q40 88 40 52 Z", Blue, 4),
        ["agenda_biscuit"] = () => new IconKit()
            .Part(Star(64, 64, 58, 14, 0.88f, 5), Amber, 8).Part(Disc(64, 64, 22), Red, -3).Shine(Oval(58, 56, 7, 4, -30))
            .Flat(Disc(30, 62, 4), 0x8C4820).Flat(Disc(98, 66, 4), 0x8C4820)
            .Flat(Disc(66, 30, 4), 0x8C4820).Flat(Disc(62, 98, 4), 0x8C4820),
    };

    /// <summary>
    /// Sharing one pose keeps the three train icons at the same angle and line weight.
    /// </summary>
    static Portrait FromAbove(string shape) => new(shape, Turn: 0, Pitch: 48) { Line = 0.35f };

    /// <summary>
    /// The crossed ribbons go first so that the disc hides their lower ends. The inner disc, 35
    /// against 48, uses the same metal and leaves a rim 13 units wide.
    /// </summary>
    static IconKit Medal(Ramp metal) => new IconKit()
        .Part(Poly(3, 24, 4, 54, 4, 72, 44, 46, 52), Blue, 3).Part(Poly(3, 74, 4, 104, 4, 82, 52, 56, 44), Red, 3)
        .Part(Disc(64, 76, 48), metal, 6).Part(Disc(64, 76, 35), metal, -3);

    static void SoupBowl(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("bowl");
        // The profile is a list of radius and height pairs. It starts and ends at radius 0, so the
        // bowl is closed at both ends, and with the lift of 0.2 its flat top lies at 0.76.
        kit.Lathe(Joinery.Cherry, 14, (0, 0), (0.28f, 0), (0.3f, 0.1f), (0.52f, 0.3f), (0.6f, 0.56f), (0, 0.56f))
            .Fade(Joinery.CherryLight).At(0, 0.2f, 0);
        Fittings.Hoop(kit, Tints.White, 0.58f, 0.07f, 14).At(0, 0.77f, 0).Line(0.6f);
        // At 0.78 the soup sits just above the bowl's closed top at 0.76, which would otherwise
        // cover it.
        Paving.Disc(kit, Joinery.Green, 0.54f, around: 14).Glow(0.3f).At(0, 0.78f, 0).Line(0);
        // The spoon starts at 0.75, a little below the soup's surface, so its lower end looks
        // dipped in.
        Joinery.Rod(kit, Joinery.Chrome, 0.06f, (0.15f, 0.75f, 0), (0.62f, 1.2f, -0.15f));
        Joinery.Puffs(kit, 0xF4F8E8, 0.13f, 0, 0.9f, 0, apart: 0.22f);
    }
}
